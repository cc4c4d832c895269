import { StyleSheet, View } from 'react-native';
import { Card } from '~/components/kit/Card/Card';
import { DashedLine } from '~/components/kit/DashedLine/DashedLine';
import { Text } from '~/components/kit/Text/Text';
import { translate } from '~/i18n/translate';
import { makeStyles } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { circle } from './PixStyles';

/** The text of each step, and the bold words that replace "[bold]" in it. */
const steps = [
  ['steps_1a', 'steps_1b'],
  ['steps_2a', 'steps_2b'],
  ['steps_3a', 'steps_3b'],
  ['steps_4', 'paid'],
].map((keys) => keys.map((key) => `screen.pix.${key}`));

/** Explains how to pay with the code. */
export function PixSteps() {
  const styles = useStyles();
  return (
    <Card mt="t3" pb="t1" role="list">
      {steps.map(([text, bold], index) => {
        const [before, after] = translate(text).split('[bold]');
        return (
          <View key={text} style={row.step} role="listitem">
            <View>
              <View style={[circle, styles.circle]}>
                <Text raw fontWeight="600">
                  {index + 1}
                </Text>
              </View>
              {index < steps.length - 1 && <DashedLine dir="vertical" style={row.line} />}
            </View>
            <View style={row.text}>
              <Text raw my={-space.t1}>
                {`${before} `}
                <Text fontWeight="700">{bold}</Text>
                {after && ` ${after}`}
              </Text>
            </View>
          </View>
        );
      })}
    </Card>
  );
}

const row = StyleSheet.create({
  step: { flexDirection: 'row', gap: space.t3 },
  line: { flex: 1, minHeight: space.t8, alignSelf: 'center' },
  /** Up to two lines are centred beside the circle. The margin separates a longer text from the next step. */
  text: {
    flex: 1,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: circle.height,
    marginBottom: space.t3,
  },
});

const useStyles = makeStyles(({ input }) => ({
  circle: { borderColor: input.borderColor },
}));
