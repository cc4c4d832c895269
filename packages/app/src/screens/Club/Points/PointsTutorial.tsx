/*
 * Explains in pictures and text how points are earned, spent and lost, with the rate, the validity
 * and the end date taken from the app's configuration. Whether the customer has seen it is a flag
 * in the client's cache, and the screen has two forms depending on it. On the first visit the back
 * button is hidden and the button at the end is the way out, through `finish`, which sets the
 * flag. Later visits have the back button instead, and neither the final button nor the picture
 * about validity.
 */
import { StyleSheet, View } from 'react-native';
import { client } from '~/client/client';
import { TUTORIAL_POINTS_DONE_QUERY } from '~/client/localState';
import { useCached } from '~/client/useCached';
import { Screen } from '~/components/frame/Screen/Screen';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text, textOf } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { textsIn } from '~/i18n/textsIn';
import { translate, type TextParameters } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { PointsCart } from '~/resources/illustrations/PointsCart';
import { PointsMachine } from '~/resources/illustrations/PointsMachine';
import { PointsQuestion } from '~/resources/illustrations/PointsQuestion';
import { PointsTicket } from '~/resources/illustrations/PointsTicket';
import { PointsVoucher } from '~/resources/illustrations/PointsVoucher';
import type { Picture } from '~/resources/picture';
import { space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';

/**
 * Gives the keys of this screen's texts, not the translations. `Text` translates such a key itself
 * unless it is `raw`; elsewhere the key has to go through `translate`.
 */
const texts = textsIn('screen.points_tutorial');

/** Explains the points. It opens by itself on the first visit to any screen about points. */
export function PointsTutorial() {
  const { back } = useNavigator();
  // An empty cache counts as not done, so in doubt the customer gets the first-visit form.
  const isDone = useCached(TUTORIAL_POINTS_DONE_QUERY)?.tutorialPointsDone ?? false;
  // Without a configuration all three are undefined: the rate is then shown as 0, and the
  // conditions on duration and end date are left out.
  const { rate, duration, end_date: endDate } = useApp().configuration?.points ?? {};
  useGoBack(back, { hideBackButton: !isDone });

  // The flag is set before going back, because the points screen underneath would otherwise still
  // find the tutorial unseen.
  function finish() {
    client.writeQuery({ query: TUTORIAL_POINTS_DONE_QUERY, data: { tutorialPointsDone: true } });
    back();
  }
  // The unit of the duration is translated by itself, with the amount as its count, and then put
  // into the sentence: 6 and MONTH use the key `metrics.MONTH` with count 6, which gives “meses”
  // in Portuguese. Without a scale, years are assumed. An amount of 0 drops the condition, just
  // like a missing one.
  return (
    <Screen
      bgStatusBar="client.primary.backgroundColor"
      ScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <Title>{texts('instructions.title')}</Title>
      <ImageAndText image={PointsCart} text={texts('instructions.description')} />
      <Container bg="client.primary.backgroundColor" style={styles.band}>
        <Text
          fontSize="4xl"
          fontWeight="700"
          textAlign="center"
          color="client.primary.color"
          i18nProps={{ value: rate ?? 0 }}
        >
          {texts('value')}
        </Text>
      </Container>
      <ImageAndText imageAtEnd image={PointsTicket} text={texts('description')} />
      <Title>{texts('works.title')}</Title>
      <ImageAndText image={PointsVoucher} text={texts('works.description')} endText={texts('works.end')} />
      <ImageAndText imageAtEnd image={PointsMachine} text={texts('desc')} />
      {!isDone && <ImageAndText image={PointsQuestion} text={texts('valid.description')} />}

      <Title>{texts('valid.title')}</Title>
      {duration?.amount ? (
        <Condition
          name="info1"
          parameters={{
            value: duration.amount,
            year: translate(texts(`metrics.${duration.scale ?? 'YEAR'}`), { count: duration.amount }),
          }}
        />
      ) : null}
      <Condition name="info2" />
      {endDate ? <Condition name="info3" parameters={{ date: dateHelper.convert(endDate) }} /> : null}
      {!isDone && (
        <Button mx="t4" mt="t5" testID="button" onPress={finish}>
          {texts('button')}
        </Button>
      )}
    </Screen>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text role="heading" fontSize="2xl" fontWeight="700" textAlign="center" mt="t8" mb="t2">
    {children}
  </Text>
);

/**
 * The name is the last part of the key, so `info1` shows `valid.info1`; a new condition needs a
 * text under that name.
 */
const Condition = ({ name, parameters }: { name: string; parameters?: TextParameters }) => (
  <Text textAlign="center" mx="t4" mt="t2" i18nProps={parameters}>
    {texts(`valid.${name}`)}
  </Text>
);

interface ImageAndTextProps {
  image: Picture;
  text: string;
  /** The end of the text, in bold. */
  endText?: string;
  /**
   * Only mirrors the row. The picture stays first in the tree, and as it is hidden from screen
   * readers, they read the same on both sides.
   */
  imageAtEnd?: boolean;
}

/**
 * The picture is renamed with a capital letter because JSX would take a lower-case name for a
 * built-in element. The outer `Text` is raw, since it mixes a text already resolved by `textOf`
 * with a nested bold one that translates its own key.
 */
const ImageAndText = ({ image: Drawing, text, endText, imageAtEnd }: ImageAndTextProps) => (
  <View style={[styles.row, imageAtEnd && styles.reversed]}>
    <View style={styles.image}>
      <Drawing width="100%" height={110} aria-hidden />
    </View>
    <View style={styles.text}>
      <Text raw fontSize="md">
        {textOf(text)}
        {endText && (
          <Text fontSize="md" fontWeight="700">
            {endText}
          </Text>
        )}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { padding: 0, paddingBottom: space.t8 },
  band: { minHeight: 65, justifyContent: 'center', marginVertical: space.t4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.t4,
    paddingHorizontal: space.t4,
    marginTop: space.t4,
  },
  reversed: { flexDirection: 'row-reverse' },
  image: { width: '36%' },
  text: { flex: 1 },
});
