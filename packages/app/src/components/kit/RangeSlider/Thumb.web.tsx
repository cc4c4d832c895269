/*
 * Turns a browser's pointer and key events into the callbacks of a slider's thumb. A press stores
 * where the pointer is and calls `onGrab`; each move then hands `onDrag` the whole distance from
 * there, until a release clears it. Keys go to `onMove` with a target that may lie past the
 * limits, so the receiver has to restrict it.
 */
import { useRef, type KeyboardEvent, type PointerEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThumbProps } from './types';

const largeStep = 10;

export function Thumb({ onGrab, onDrag, onMove, style, ...props }: ThumbProps) {
  // Null while nothing is grabbed, so a mouse that merely passes over moves nothing. 0 is a valid
  // position, hence the comparison with null.
  const start = useRef<number>(null);
  const { 'aria-valuenow': value, 'aria-valuemin': min, 'aria-valuemax': max } = props;
  const targets: Partial<Record<string, number>> = {
    ArrowRight: value + 1,
    ArrowUp: value + 1,
    ArrowLeft: value - 1,
    ArrowDown: value - 1,
    PageUp: value + largeStep,
    PageDown: value - largeStep,
    Home: min,
    End: max,
  };
  const grab = ({ currentTarget, pointerId, clientX }: PointerEvent<Element>) => {
    // Keeps the moves and the release coming to the thumb when the pointer leaves it.
    currentTarget.setPointerCapture(pointerId);
    start.current = clientX;
    onGrab();
  };
  const drag = ({ clientX }: PointerEvent<Element>) =>
    start.current !== null && onDrag(clientX - start.current);
  const release = () => (start.current = null);
  return (
    <View
      {...props}
      role="slider"
      tabIndex={0}
      {...({
        onPointerDown: grab,
        onPointerMove: drag,
        onPointerUp: release,
        onPointerCancel: release,
        onKeyDown: (event: KeyboardEvent) => {
          const target = targets[event.key];
          // Other keys, such as Tab, keep their effect in the browser. A target of 0 is valid and
          // passes.
          if (target === undefined) return;
          event.preventDefault();
          onMove(target);
        },
      } as object)}
      style={[style, styles.thumb]}
    />
  );
}

/**
 * Without `touchAction`, the browser could take a finger's drag for scrolling and cancel the
 * pointer.
 */
const styles = StyleSheet.create({ thumb: { cursor: 'grab', touchAction: 'none' } as object });
