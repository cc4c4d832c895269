/*
 * Shows a logged-in customer the way to the cart, with a badge and a sum taken from the cart
 * context. A cart that hasn't arrived yet is treated differently from an empty one: the first
 * shows no badge, the second shows 0.
 */
import Link from 'next/link';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { ColorValue } from '~/theme/colors';
import { currency } from '~/utils/currency';
import { usePage } from '../shell/PageContext';

/** Links to the cart and shows its number of items and its total. Guests have no cart. */
export function HeaderCart({ color }: { color: ColorValue }) {
  const { slug } = usePage();
  const { isLoggedIn } = useConsumer();
  const { cartData: cart } = useCart();
  if (!isLoggedIn) return null;
  // A total of 0 hides the sum, both on screen and in the label.
  const total = cart?.cartTotalValue ?? 0;
  const count = cart?.quantityOfItems ?? 0;
  // The label replaces the link's content for screen readers, so it repeats the numbers: the name,
  // then ": 3", then a comma and the sum.
  const name = textOf('component.web_header.header_middle.cart');
  return (
    <Link
      href={`/${slug}/checkout/carrinho`}
      className="cart"
      prefetch={false}
      aria-label={cart ? `${name}: ${count}${total > 0 ? `, ${currency(total)}` : ''}` : name}
    >
      <span>
        <AwesomeIcon icon="cart-shopping" size="xl" color={color} />
        {cart ? <b>{count}</b> : null}
      </span>
      {total > 0 ? <span className="sum">{currency(total)}</span> : null}
    </Link>
  );
}
