import { useContext, useState } from 'react';
import { CartContext, useCartLine } from './CartContext';
import type { CatalogueProduct, ProductVariant } from '~/rules/product';
import { clubSaving, defaultVariant, specialPrices } from '~/rules/productOffers';

/** Ties a product to its line in the cart. Only a change of this line draws its reader anew. */
export function useProductCartItem(product: CatalogueProduct | null | undefined) {
  const { liveCart, tell } = useContext(CartContext) ?? {};
  const cartItem = useCartLine(product?.id);
  // a screen may go on to another product
  const [choice, setChoice] = useState<{ productId: string; variant: ProductVariant | undefined }>();

  const usual = product ? defaultVariant(product) : undefined;
  const chosen = choice && choice.productId === product?.id ? choice.variant : undefined;
  const selectedVariant = (cartItem ? cartItem.variant : chosen) ?? usual;
  const percentage = selectedVariant?.percentage;
  const held = cartItem?.quantity ?? 0;

  return {
    cartItem,
    selectedVariant,

    /** Takes the quantity that the cart shall hold from now on, with each tap. */
    async onChangeQuantity(quantity: number) {
      if (!product || !liveCart) return;
      if (quantity <= 0) setChoice(undefined);
      try {
        await liveCart.changeLine(
          product,
          { amount: { quantity, variant: selectedVariant } },
          { isTap: true },
        );
      } catch {
        // a line that couldn't be taken out comes back by itself
        if (quantity > 0) tell?.('Ocorreu algum problema ao adicionar este item ao carrinho', 'danger');
      }
    },

    onChangeVariant(variant: ProductVariant) {
      if (!product) return;
      setChoice({ productId: product.id, variant });
      // when it can't be saved, the old one comes back by itself
      if (cartItem) liveCart?.changeLine(product, { amount: { quantity: held, variant } }).catch(() => {});
    },

    hasReachedLimit: Boolean(product?.limitSaleCart) && held >= product!.limitSaleCart!,
    discountApplied: product ? clubSaving(product, held, percentage) : 0,
    ...(product
      ? specialPrices(product, cartItem, selectedVariant)
      : { wholeSalePrice: null, clubSalePrice: null }),
  };
}
