import { makeVar } from '@apollo/client';
import { client } from '~/client/client';
import { errorMessage } from '~/client/errorMessage';
import { ADDRESS_QUERY, DELIVERY_TYPE_QUERY } from '~/client/localState';
import { AppError } from '~/utils/AppError';
import type { LiveCart } from './liveCart';
import type { Cart } from '~/rules/product';

export const isSavingDeliveryType = makeVar(false);

/** What the customer has chosen by now. */
const currentChoice = () => ({
  deliveryType: client.readQuery({ query: DELIVERY_TYPE_QUERY })?.deliveryType,
  addressId: client.readQuery({ query: ADDRESS_QUERY })?.address?.id || undefined, // typed before the login, it has no id
});

let runningSaves = 0;

/** Stores the chosen way of delivery and the address in the gateway's cart. Fails with the gateway's reason. */
export async function saveDeliveryType(liveCart: LiveCart) {
  isSavingDeliveryType(++runningSaves > 0);
  try {
    return await liveCart.changeWholeCart(() => {
      const { deliveryType, addressId } = currentChoice();
      // the customer may choose again before the cart is loaded, and `isDeliveryOutdated` compares with this
      liveCart.edit({ deliveryType });
      return liveCart.requests.saveDeliveryType(deliveryType ?? 'PICK_UP', addressId);
    });
  } catch (cause) {
    throw new AppError(errorMessage(cause), { cause });
  } finally {
    isSavingDeliveryType(--runningSaves > 0);
  }
}

/** Whether the customer has chosen another way of delivery, or another address, than the gateway's cart has. */
export function isDeliveryOutdated({ deliveryType: saved, deliveryAddress }: Cart) {
  const { deliveryType, addressId } = currentChoice();
  if (!saved || !deliveryType) return false;
  return saved !== deliveryType || (deliveryType === 'DELIVERY' && addressId !== deliveryAddress?.id);
}

/** Chooses the way of delivery that the gateway's cart has, unless a newer choice is being saved. */
export function adoptDeliveryType({ deliveryType }: Cart) {
  if (deliveryType && !isSavingDeliveryType())
    client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType } });
}
