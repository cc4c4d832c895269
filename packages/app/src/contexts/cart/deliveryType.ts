import { makeVar } from '@apollo/client';
import { client } from '~/client/client';
import { errorMessage } from '~/client/errorMessage';
import { ADDRESS_QUERY, DELIVERY_TYPE_QUERY } from '~/client/localState';
import { AppError } from '~/utils/AppError';
import type { LiveCart } from './liveCart';
import type { Cart } from '~/rules/product';

export const isSavingDeliveryType = makeVar(false);

/** What the customer chose, at this moment. */
const choice = () => ({
  deliveryType: client.readQuery({ query: DELIVERY_TYPE_QUERY })?.deliveryType,
  addressId: client.readQuery({ query: ADDRESS_QUERY })?.address?.id,
});

let saves = 0;

/** Stores the chosen way of delivery and the address in the gateway's cart. Fails with the gateway's reason. */
export async function saveDeliveryType(liveCart: LiveCart) {
  isSavingDeliveryType(++saves > 0);
  try {
    return await liveCart.changeWholeCart(() => {
      const { deliveryType, addressId } = choice();
      liveCart.edit({ deliveryType }); // what a choice made before the next fetch is compared with
      return liveCart.requests.saveDeliveryType(deliveryType ?? 'PICK_UP', addressId);
    });
  } catch (cause) {
    throw new AppError(errorMessage(cause), { cause });
  } finally {
    isSavingDeliveryType(--saves > 0);
  }
}

/** Whether the cart would go another way, or to another address, than the customer has chosen. */
export function isDeliveryOutdated({ deliveryType: saved, deliveryAddress }: Cart) {
  const { deliveryType, addressId } = choice();
  if (!saved || !deliveryType) return false;
  return saved !== deliveryType || (deliveryType === 'DELIVERY' && addressId !== deliveryAddress?.id);
}

/** The cart's own way of delivery becomes the chosen one, unless the customer has just chosen anew. */
export function adoptDeliveryType({ deliveryType }: Cart) {
  if (deliveryType && !isSavingDeliveryType())
    client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType } });
}
