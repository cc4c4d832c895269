import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { useTheme } from '~/theme/ThemeContext';

const blink = 500;

/** Shows where the next digit goes: the invisible text field can't show its own caret. */
export function Cursor() {
  const { colors } = useTheme();
  const isStill = useReducedMotion();
  const [isLit, setLit] = useState(true);
  useEffect(() => {
    if (isStill) return;
    const timer = setInterval(() => setLit((lit) => !lit), blink);
    return () => clearInterval(timer);
  }, [isStill]);
  return (
    <View
      style={{ width: 2, height: 28, backgroundColor: colors.gray[800], opacity: isLit || isStill ? 1 : 0 }}
    />
  );
}
