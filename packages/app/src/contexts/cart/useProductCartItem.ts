import { useContext, useRef, useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { CartContext, useCartLine } from './CartContext';
import type { CatalogueProduct, ProductVariant } from '~/rules/product';
import { clubSaving, defaultVariant, specialPrices } from '~/rules/productOffers';
import { lastMessages } from '~/utils/lastMessages';

/** Connects a product to its line in the cart. The component renders again only when this line changes. */
export function useProductCartItem(product: CatalogueProduct | null | undefined) {
  const { liveCart, latest: latestCart, tell } = useContext(CartContext) ?? {};
  const cartItem = useCartLine(product?.id);
  /** The variant chosen before the product is in the cart. A screen may go on to another product. */
  const [choice, setChoice] = useState<{ productId: string; variant: ProductVariant | undefined }>();

  const [messages] = useState(lastMessages);
  /** Quick taps are saved together, so they all fail with the latest. */
  const latest = useRef(0);

  const usualVariant = product ? defaultVariant(product) : undefined;
  const chosen = choice && choice.productId === product?.id ? choice.variant : undefined;
  const selectedVariant = (cartItem ? cartItem.variant : chosen) ?? usualVariant;
  const percentage = selectedVariant?.percentage;
  const quantityInCart = cartItem?.quantity ?? 0;

  return {
    cartItem,
    selectedVariant,

    /** `quantity` is what the cart shall hold from now on, not how much more. */
    async onChangeQuantity(quantity: number) {
      const cart = liveCart ?? latestCart?.current;
      if (!product || !cart) return;
      messages.hide();
      latest.current = quantity;
      if (quantity <= 0) setChoice(undefined);
      try {
        await cart.changeLine(product, { amount: { quantity, variant: selectedVariant } }, { isTap: true });
      } catch (error) {
        if (latest.current <= 0) return; // a product that couldn't be removed comes back, which says enough
        const isMore = latest.current > (cart.lineOf(product.id)?.quantity ?? 0);
        const failure = isMore
          ? 'Ocorreu algum problema ao adicionar este item ao carrinho'
          : errorMessage(error);
        messages.remember(() => tell?.(failure, 'danger'));
      }
    },

    onChangeVariant(variant: ProductVariant) {
      if (!product) return;
      setChoice({ productId: product.id, variant });
      // if it can't be saved, the old variant comes back
      if (cartItem)
        liveCart?.changeLine(product, { amount: { quantity: quantityInCart, variant } }).catch(() => {});
    },

    hasReachedLimit: Boolean(product?.limitSaleCart) && quantityInCart >= product!.limitSaleCart!,
    discountApplied: product ? clubSaving(product, quantityInCart, percentage) : 0,
    ...(product
      ? specialPrices(product, cartItem, selectedVariant)
      : { wholeSalePrice: null, clubSalePrice: null }),
  };
}
