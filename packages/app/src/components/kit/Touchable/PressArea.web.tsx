import type { KeyboardEvent } from 'react';
import { Pressable, StyleSheet, View, type Insets, type ViewStyle } from 'react-native';
import { duration, touchSize } from '~/theme/tokens';
import './guardClicks.web';
import type { PressAreaProps } from './types';
import { useOneStop } from './useOneStop.web';

/** Browsers have no `hitSlop`: a transparent child that reaches beyond the edges takes its place. */
export function PressArea(all: PressAreaProps) {
  const { dimTo, actsAtOnce: _, series, needsLook, style, hitSlop, children, ...props } = all;
  const option = useOneStop(all);
  return (
    <Pressable
      {...props}
      {...(option && { ref: option })}
      {...((series || needsLook) && { dataSet: { series, needsLook: needsLook || undefined } })}
      {...(props.role !== 'button' && { onKeyDown: props.role === 'link' ? pressOnEnter : pressOnSpace })}
      style={({ pressed }) => [styles.area, style, pressed && { opacity: dimTo }]}
    >
      {hitSlop !== 0 && <View style={hitSlop ? beyond(hitSlop) : styles.reach} />}
      {children}
    </Pressable>
  );
}

const pressOn = (key: string) => (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== key || event.target !== event.currentTarget) return;
  event.preventDefault();
  if (!event.repeat) event.currentTarget.click();
};

/** For check boxes, radio buttons and tabs. React Native Web presses only buttons when the space key is pressed. */
const pressOnSpace = pressOn(' ');
/** For links. React Native Web leaves their Enter key to the browser, which presses only those with an address. */
const pressOnEnter = pressOn('Enter');

function beyond(slop: number | Insets): ViewStyle {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return { position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left };
}

const styles = StyleSheet.create({
  area: {
    transitionProperty: 'opacity',
    transitionDuration: `${duration.press}ms`,
    userSelect: 'none',
    // the browser draws the focus ring itself, and only for the keyboard
    outlineColor: '#1A202C',
    outlineOffset: 2,
  } as ViewStyle,
  reach: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: touchSize,
    height: touchSize,
    minWidth: '100%',
    minHeight: '100%',
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
