/*
 * Draws a microphone button in a ring that pulses while the app listens. The same flag starts the
 * pulse and disables the button, so a press can only start listening again once it has ended.
 */
import { StyleSheet } from 'react-native';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { MovingView } from '~/platform/MovingView';
import { makeStyles } from '~/theme/ThemeContext';

interface MicButtonProps {
  /** The app is listening: the ring pulses and the button is disabled. */
  active: boolean;
  onPress: () => void;
}

export function MicButton({ active, onPress }: MicButtonProps) {
  const styles = useStyles();
  // Stops only the pulse. The button is still disabled while listening, and the ring keeps its
  // resting border.
  const isStill = useReducedMotion();
  return (
    <MovingView style={[styles.ring, active && !isStill && pulsing]}>
      <IconButton
        iconName="microphone"
        iconColor="client.secondary.color"
        accessibilityLabel="accessibility.component.search_bar.speak_again"
        testID="retry_voice_regognition"
        disabled={active}
        onPress={onPress}
        style={styles.button}
      />
    </MovingView>
  );
}

/**
 * Starts at the ring's resting width, so the pulse begins without a jump. `alternate` plays it
 * backwards every second time, so shrinking and growing back take two seconds.
 */
const pulsing = {
  animationName: { from: { borderWidth: 12 }, to: { borderWidth: 0 } },
  animationDuration: '1000ms',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

/**
 * The border lies inside the ring's box: 72 - 2 × 12 leaves 48, exactly the button's size, so at
 * rest the button covers the ring's colour. As the border thins, a half-transparent halo appears
 * around it. The appended `80` is the alpha, which needs a colour of six hex digits.
 */
const useStyles = makeStyles(({ colors: { client } }) => ({
  ring: {
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 12,
    borderColor: 'white',
    backgroundColor: `${client.secondary.backgroundColor}80`,
  },
  button: {
    ...StyleSheet.absoluteFill,
    width: 48,
    height: 48,
    margin: 'auto',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: client.secondary.backgroundColor,
  },
}));
