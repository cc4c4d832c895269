import { PRODUCT_DETAILS_QUERY } from '~/graphql/catalogue/productDetails';
import { ProductDetailsScreen } from '~/screens/Ecommerce/ProductDetails/ProductDetails';
import { maxSimilarProducts } from '~/screens/Ecommerce/ProductDetails/ProductDetailsProvider';
import { currency } from '~/utils/currency';
import { idOf } from '../../../../../src/navigation/addressOf';
import { livePage, type Asked } from '../../../../../src/server/storePage';

export default ProductDetailsScreen;

const questionOf = ({ store, params }: Asked) => ({
  query: PRODUCT_DETAILS_QUERY,
  variables: { ecommerceProductId: params.id, records: maxSimilarProducts, storeId: store.id },
});

export const getServerSideProps = livePage({
  name: 'product_details',
  params: ({ params }) => ({ id: idOf(params.product) }),
  subject: questionOf,
  about(asked) {
    const product = asked.client.readQuery(questionOf(asked))?.ecommerceProduct;
    if (!product) return;
    const { name, price, priceWithDiscount, department } = product;
    return {
      title: `${name} - ${asked.store.name}`,
      description: [name, currency(priceWithDiscount || price), department].filter(Boolean).join(', '),
    };
  },
});
