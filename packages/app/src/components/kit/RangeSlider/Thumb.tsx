import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { View } from 'react-native';
import type { ThumbProps } from './types';

const steps = [{ name: 'increment' }, { name: 'decrement' }];

/** The library's gesture goes before that of a sheet around it, which would otherwise move with the finger. */
export function Thumb({ onGrab, onDrag, onMove, ...props }: ThumbProps) {
  const value = props['aria-valuenow'];
  const drag = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(onGrab)
    .onUpdate(({ translationX }) => onDrag(translationX));
  return (
    <GestureDetector gesture={drag}>
      <View
        {...props}
        accessible
        role="slider"
        accessibilityActions={steps}
        onAccessibilityAction={({ nativeEvent }) =>
          onMove(value + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
      />
    </GestureDetector>
  );
}
