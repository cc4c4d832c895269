import { StyleSheet, View } from 'react-native';
import { FootBar } from '~/components/frame/FootBar/FootBar';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { useCart } from '~/contexts/cart/CartProvider';
import { translate } from '~/i18n/translate';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';

interface CartFooterProps {
  /** Whether the bar shows: callers hide it while the totals on the page itself can be seen. */
  show: boolean;
  total?: number;
  onPress?: () => void;
}

/** A bar at the bottom of the screen with the cart's total and a button to continue. */
export function CartFooter({ show, total, onPress }: CartFooterProps) {
  const { cartData } = useCart();
  if (!total) return null;
  const sum = currency(total);
  return (
    <FootBar show={Boolean(cartData) && show}>
      <Button accessibilityLabel={`${translate(label)} ${sum}`} testID="cart_footer_button" onPress={onPress}>
        <View style={styles.content}>
          <Text fontSize="md" fontWeight="600" colorScheme="SECONDARY" flexShrink={1}>
            {label}
          </Text>
          <Text raw fontSize="md" fontWeight="600" colorScheme="SECONDARY" flexShrink={0} ml="auto">
            {sum}
          </Text>
        </View>
      </Button>
    </FootBar>
  );
}

const label = 'screen.cart.footer_continue';

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.t2,
    width: '100%',
  },
});
