import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCart } from '~/contexts/cart/CartProvider';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { translate } from '~/i18n/translate';
import { MovingView } from '~/platform/MovingView';
import { makeStyles } from '~/theme/ThemeContext';
import { column } from '~/theme/column';
import { duration, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';

interface CartFooterProps {
  /** While the totals themselves are out of sight. */
  show: boolean;
  total?: number;
  onPress?: () => void;
}

/** A bar with the order's total that slides over the foot of a screen, and leads down to where the order goes on. */
export function CartFooter({ show, total = 0, onPress }: CartFooterProps) {
  const styles = useStyles();
  const isStill = useReducedMotion();
  const insets = useSafeAreaInsets();
  const isShown = Boolean(useCart().cartData) && show;
  const [isDrawn, setDrawn] = useState(isShown);
  const [height, setHeight] = useState(usualHeight);

  if (isShown && !isDrawn) setDrawn(true);
  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setDrawn(false), duration.slide);
    return () => clearTimeout(timer);
  }, [isShown]);

  if (!isDrawn || !total) return null;
  const sum = currency(total);
  return (
    <MovingView
      pointerEvents={isShown ? 'auto' : 'none'}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      // it covers the content's foot in place of moving it
      style={[styles.bar, { marginTop: -height }, !isShown && styles.below, !isStill && moving]}
    >
      <Button
        {...column}
        accessibilityLabel={`${translate(label)} ${sum}`}
        testID="cart_footer_button"
        onPress={onPress}
      >
        <View style={styles.content}>
          <Text fontSize="md" fontWeight="600" colorScheme="SECONDARY" flexShrink={1}>
            {label}
          </Text>
          <Text raw fontSize="md" fontWeight="600" colorScheme="SECONDARY" flexShrink={0}>
            {sum}
          </Text>
        </View>
      </Button>
      <View style={[styles.underneath, { height: insets.bottom }]} />
    </MovingView>
  );
}

const label = 'screen.cart.footer_continue';
const usualHeight = 65;

const moving = {
  animationName: { from: { transform: 'translateY(100%)' } },
  animationDuration: `${duration.slide}ms`,
  transitionProperty: 'transform',
  transitionDuration: `${duration.slide}ms`,
} as const;

const useStyles = makeStyles(({ colors }) => ({
  bar: {
    paddingHorizontal: space.t4,
    paddingVertical: space.t3,
    borderTopWidth: 1,
    borderTopColor: colors.gray[200],
    backgroundColor: '#fff',
  },
  below: { transform: [{ translateY: '100%' }] },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.t2,
    width: '100%',
    justifyContent: 'space-between',
  },
  /** The strip that the phone keeps free for its own gestures. */
  underneath: { position: 'absolute', top: '100%', left: 0, right: 0, backgroundColor: '#fff' },
}));
