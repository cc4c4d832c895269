import { useContext, useState } from 'react';
import { CartContext, useCartLine } from './CartContext';
import type { CatalogueProduct, ProductVariant } from './product';
import { clubSaving, defaultVariant, specialPrices } from './productOffers';
import { unitPrice } from './unitPrice';

/** Ties a product to its line in the cart. Only a change of this line draws its reader anew. */
export function useProductCartItem(product: CatalogueProduct | null | undefined) {
  const cart = useContext(CartContext);
  const cartItem = useCartLine(product?.id);
  // a screen or a recycled card may go on to another product
  const [choice, setChoice] = useState<{ productId: string; variant: ProductVariant | undefined }>();

  const usual = product ? defaultVariant(product) : undefined;
  const chosen = choice && choice.productId === product?.id ? choice.variant : undefined;
  const selectedVariant = (cartItem ? cartItem.variant : chosen) ?? usual;
  const percentage = selectedVariant?.percentage;
  const held = cartItem?.quantity ?? 0;

  return {
    cartItem,
    selectedVariant,

    /** What one unit costs in a cart that holds so many. */
    calculateUnitPrice: (quantity?: number) => unitPrice(product, quantity, percentage),

    /** Takes the quantity that the cart shall hold from now on. */
    async onChangeQuantity(quantity: number) {
      if (!product || !cart?.open || quantity === held) return;
      if (quantity <= 0) setChoice(undefined);
      try {
        await cart.open.change(product, { amount: { quantity, variant: selectedVariant } });
      } catch {
        // a line that couldn't be taken out comes back by itself
        if (quantity > 0) cart.tell('Ocorreu algum problema ao adicionar este item ao carrinho', 'danger');
      }
    },

    onChangeVariant(variant: ProductVariant) {
      if (!product) return;
      setChoice({ productId: product.id, variant });
      if (cartItem) cart?.open?.change(product, { amount: { quantity: held, variant } }).catch(() => {}); // the old one comes back
    },

    hasReachedLimit: Boolean(product?.limitSaleCart) && held >= product!.limitSaleCart!,
    discountApplied: product ? clubSaving(product, held, percentage) : 0,
    ...(product
      ? specialPrices(product, cartItem, selectedVariant)
      : { wholeSalePrice: null, clubSalePrice: null }),
  };
}
