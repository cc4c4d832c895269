import { inTime } from '~/client/inTime';
import { useCart } from '~/contexts/cart/CartProvider';
import { AppError } from '~/utils/AppError';

type Save = (context: { until: number }) => Promise<string | null | undefined>;

/** Saves what a step has settled in the cart. Fails unless the gateway answers "success", and in time. */
export function useSaveChoice() {
  const { changeCart, whenAtRest } = useCart();
  return (save: Save) =>
    inTime(async (context) => {
      const message = await changeCart(() => save(context));
      if (message !== 'success') throw new AppError(message ?? '');
      await whenAtRest(); // the next step shows the cart as it is now, and reckons with its amounts
    });
}
