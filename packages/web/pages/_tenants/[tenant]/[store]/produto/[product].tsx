/*
 * Serves a product's page with its details and similar products, and builds the title and
 * description from the same query's result.
 */
import { PRODUCT_DETAILS_QUERY } from '~/graphql/catalogue/productDetails';
import { ProductDetailsScreen } from '~/screens/Ecommerce/ProductDetails/ProductDetails';
import { maxSimilarProducts } from '~/screens/Ecommerce/ProductDetails/ProductDetailsProvider';
import { currency } from '~/utils/currency';
import { idOf } from '../../../../../src/navigation/addressOf';
import { livePage, type PageRequest } from '../../../../../src/server/storePage';

export default ProductDetailsScreen;

/**
 * `about` reads the cache through this too; a different `records` or id there would miss the
 * stored result.
 */
const queryOf = ({ store, params }: PageRequest) => ({
  query: PRODUCT_DETAILS_QUERY,
  variables: { ecommerceProductId: params.id, records: maxSimilarProducts, storeId: store.id },
});

export const getServerSideProps = livePage({
  name: 'product_details',
  params: ({ params }) => ({ id: idOf(params.product) }),
  mainQuery: queryOf,
  about(request) {
    const product = request.client.readQuery(queryOf(request))?.ecommerceProduct;
    if (!product) return;
    const { name, price, priceWithDiscount, department } = product;
    // A discounted price of 0 means no sale, so the normal price is shown. A missing department
    // leaves no stray comma.
    return {
      title: `${name} - ${request.store.name}`,
      description: [name, currency(priceWithDiscount || price), department].filter(Boolean).join(', '),
    };
  },
});
