/*
 * Draws a frame with a red line over the camera's picture, and a spinner in place of the line
 * during a lookup. Touches pass through it.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '~/components/kit/Spinner/Spinner';

/** The frame on the camera's picture in which the code has to be. */
export const ScanFrame = ({ isLookingUp }: { isLookingUp: boolean }) => (
  <View style={styles.area}>
    <View style={styles.frame}>
      {isLookingUp ? <Spinner size="large" color="white" /> : <View style={styles.laser} />}
    </View>
  </View>
);

/**
 * In an area 400 wide the frame is 300 by 187.5; from 480 on it stays at 360 by 225.
 */
const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  frame: {
    width: '75%',
    maxWidth: 360,
    aspectRatio: 1.6,
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'white',
    borderRadius: 16,
  },
  laser: { height: 2, marginHorizontal: 12, backgroundColor: 'red' },
});
