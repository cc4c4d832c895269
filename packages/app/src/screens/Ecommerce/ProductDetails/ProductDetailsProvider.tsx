import { createContext, useContext, type PropsWithChildren } from 'react';
import { isNotFound } from '~/client/graphQLErrors';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useProductCartItem } from '~/contexts/cart/useProductCartItem';
import { useProductDetailsQuery } from '~/graphql/catalogue/productDetails';
import { displayPrices } from '~/rules/displayPrices';

/** How many similar products the page shows. */
export const maxSimilarProducts = 10;

function useProductDetailsValue(id: string) {
  // the id may be another store's: the page shows what the chosen store sells
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const { data, loading, error, refetch } = useProductDetailsQuery({
    variables: { ecommerceProductId: id, records: maxSimilarProducts, storeId: storeId ?? undefined },
    fetchPolicy: 'cache-and-network',
  });
  const product = data?.ecommerceProduct ?? null;
  const { onChangeQuantity, wholeSalePrice, clubSalePrice, ...inCart } = useProductCartItem(product);
  const percentage = inCart.selectedVariant?.percentage;

  return {
    ...inCart,
    loading,
    /** Null while it loads, or if it can't be loaded. */
    product,
    isSoldHere: !isNotFound(error),
    productPrices: product && displayPrices(product, { wholeSalePrice, clubSalePrice }, percentage),
    variants: product?.variants ?? [],
    onQuantityChange: onChangeQuantity,
    tryAgain: () => void refetch().catch(ignore),
  };
}

const ignore = () => {}; // the screen shows the failure

type ProductDetailsValue = ReturnType<typeof useProductDetailsValue>;

const ProductDetailsContext = createContext({} as ProductDetailsValue);

/** Loads a product, together with its quantity in the cart. */
export const ProductDetailsProvider = ({ id, children }: PropsWithChildren<{ id: string }>) => (
  <ProductDetailsContext value={useProductDetailsValue(id)}>{children}</ProductDetailsContext>
);

export const useProductDetails = () => useContext(ProductDetailsContext);
