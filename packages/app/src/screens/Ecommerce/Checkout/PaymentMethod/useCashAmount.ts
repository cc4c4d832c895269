import { useForm } from 'react-hook-form';
import { errorMessage } from '~/client/errorMessage';
import { inTime } from '~/client/inTime';
import { useCart } from '~/contexts/cart/CartProvider';
import { translate } from '~/i18n/translate';
import { roundToCents } from '~/rules/cartTotals';
import { masks } from '~/utils/masks';

/** The amount of cash that the customer will hand over, so that the driver brings the right change. */
export function useCashAmount() {
  const { whenAtRest } = useCart();
  const changeForm = useForm({ defaultValues: { value: '' } });

  /** The field contains a text such as "50,00", whose digits are cents. */
  const cashAmount = () => Number(masks.onlyNumbers(changeForm.getValues('value'))) / 100;

  return {
    changeForm,
    cashAmount,
    /** Returns a message for the customer if the amount can't be accepted. */
    async cashWarning() {
      try {
        const total = (await inTime(whenAtRest))?.checkOutTotalValueWithShipping ?? 0;
        if (cashAmount() < roundToCents(total))
          return translate('screen.checkout.payment_method.smaller_change');
      } catch (error) {
        return errorMessage(error);
      }
    },
  };
}
