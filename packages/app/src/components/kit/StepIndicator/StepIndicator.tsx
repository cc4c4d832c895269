/*
 * Draws a row of numbered circles joined by lines, with an optional label under each, and reports
 * the progress to assistive technology. Positions count from 0 in the code, while the circles and
 * the aria values count from 1. The caller holds the position; nothing here changes it. The
 * caller's other props are spread after the aria values and can replace them, but not the row
 * direction.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { Container, type ContainerProps } from '../Container/Container';
import { Text } from '../Text/Text';

type StepIndicatorProps = ContainerProps & {
  /** Counts from 0. */
  currentPosition: number;
  stepCount: number;
  /** Texts, not keys. */
  labels?: readonly string[];
};

export function StepIndicator({ currentPosition, stepCount, labels, ...props }: StepIndicatorProps) {
  const { gray, client } = useTheme().colors;
  const { backgroundColor, color } = client.secondary;
  // The current step counts as reached. With currentPosition 1 of 3 steps, positions 0 and 1 take
  // the client's colour and position 2 the gray. A line takes the colour of the step it leads to,
  // so both of its halves must ask for the same position.
  const colorAt = (position: number) => (position <= currentPosition ? backgroundColor : gray[400]);

  return (
    <Container
      role="progressbar"
      aria-valuemin={1}
      aria-valuemax={stepCount}
      aria-valuenow={currentPosition + 1}
      aria-valuetext={labels?.[currentPosition]}
      {...props}
      flexDirection="row"
    >
      {Array.from({ length: stepCount }, (_, position) => {
        const isCurrent = position === currentPosition;
        return (
          <View key={position} style={styles.step}>
            <View style={styles.row}>
              {position > 0 && <View style={[styles.before, { backgroundColor: colorAt(position) }]} />}
              {position < stepCount - 1 && (
                <View style={[styles.after, { backgroundColor: colorAt(position + 1) }]} />
              )}
              <View
                style={[styles.circle, isCurrent && styles.current, { backgroundColor: colorAt(position) }]}
              >
                <Text
                  raw
                  allowFontScaling={false}
                  fontSize="md"
                  fontWeight="600"
                  color={position <= currentPosition ? color : 'gray.800'}
                >
                  {position + 1}
                </Text>
              </View>
            </View>
            {labels && (
              <Text
                raw
                maxFontSizeMultiplier={1.3} // larger words would run into the next step
                fontSize="md"
                fontWeight={isCurrent ? '500' : '400'}
                color={isCurrent ? 'gray.800' : 'gray.600'}
                textAlign="center"
              >
                {labels[position]}
              </Text>
            )}
          </View>
        );
      })}
    </Container>
  );
}

/**
 * A line between two circles is made of two halves that meet where their equally wide columns
 * touch. No top is set: the row's justifyContent centres them. They are rendered before the
 * circle, which therefore covers their inner ends.
 */
const line = { position: 'absolute', height: 4 } as const;

const styles = StyleSheet.create({
  step: { flex: 1, alignItems: 'center', gap: space.t1 },
  row: { width: '100%', height: 30, alignItems: 'center', justifyContent: 'center' },
  before: { ...line, left: 0, right: '50%' },
  after: { ...line, left: '50%', right: 0 },
  circle: { width: 25, height: 25, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  current: { width: 30, height: 30 },
});
