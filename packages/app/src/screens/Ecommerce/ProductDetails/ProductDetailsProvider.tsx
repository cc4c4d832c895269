import { createContext, useContext, type PropsWithChildren } from 'react';
import { usePageStoreId } from '~/contexts/selection/pageStore';
import { useProductCartItem } from '~/contexts/cart/useProductCartItem';
import { useProductDetailsQuery } from '~/graphql/catalogue/productDetails';
import { displayPrices } from '~/rules/displayPrices';

/** How many of them the page shows. */
export const similarProducts = 10;

function useProductDetailsValue(id: string) {
  const { data, loading, refetch } = useProductDetailsQuery({
    variables: { ecommerceProductId: id, records: similarProducts, storeId: usePageStoreId() },
    fetchPolicy: 'cache-and-network',
  });
  const product = data?.ecommerceProduct ?? null;
  const { onChangeQuantity, wholeSalePrice, clubSalePrice, ...inCart } = useProductCartItem(product);
  const percentage = inCart.selectedVariant?.percentage;

  return {
    ...inCart,
    loading,
    /** Null while it loads, and when it can't be had. */
    product,
    productPrices: product && displayPrices(product, { wholeSalePrice, clubSalePrice }, percentage),
    variants: product?.variants?.filter((variant) => variant !== null) ?? [],
    onQuantityChange: onChangeQuantity,
    tryAgain: () => void refetch().catch(ignore),
  };
}

const ignore = () => {}; // the screen shows what failed

type ProductDetailsValue = ReturnType<typeof useProductDetailsValue>;

const ProductDetailsContext = createContext({} as ProductDetailsValue);

/** One product of the chosen store, and what the cart holds of it. */
export const ProductDetailsProvider = ({ id, children }: PropsWithChildren<{ id: string }>) => (
  <ProductDetailsContext value={useProductDetailsValue(id)}>{children}</ProductDetailsContext>
);

export const useProductDetails = () => useContext(ProductDetailsContext);
