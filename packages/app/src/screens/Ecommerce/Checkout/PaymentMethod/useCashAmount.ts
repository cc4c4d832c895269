import { useForm } from 'react-hook-form';
import { errorMessage } from '~/client/errorMessage';
import { inTime } from '~/client/inTime';
import { useCart } from '~/contexts/cart/CartProvider';
import { translate } from '~/i18n/translate';
import { roundToCents } from '~/rules/cartTotals';
import { masks } from '~/utils/masks';

/** The banknotes with which a customer will pay, so that whoever delivers brings the change. */
export function useCashAmount() {
  const { whenAtRest } = useCart();
  const changeForm = useForm({ defaultValues: { value: '' } });

  /** The field holds the amount as money is written; its digits are cents. */
  const cashAmount = () => Number(masks.onlyNumbers(changeForm.getValues('value'))) / 100;

  return {
    changeForm,
    cashAmount,
    /** What speaks against the amount, in words for the customer. */
    async faultOfCash() {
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
