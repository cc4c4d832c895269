import { inTime } from '~/client/inTime';
import type { RequestContext } from '~/client/requestContext';
import { useCart } from '~/contexts/cart/CartProvider';
import { AppError } from '~/utils/AppError';

type Save = (context: RequestContext) => Promise<string | null | undefined>;

/** Returns a function that saves a step's choice in the cart. It fails unless the gateway answers "success" in time. */
export function useSaveChoice() {
  const { changeCart, whenAtRest } = useCart();
  return (save: Save) =>
    inTime(async (context) => {
      const message = await changeCart(() => save(context));
      if (message !== 'success') throw new AppError(message ?? '');
      await whenAtRest(); // the next step needs the cart's new amounts
    });
}
