import type { CatalogueProduct } from './product';
import { translate } from '~/i18n/translate';

/** The greatest quantity that a customer can choose, and the message for one who wants more. */
export interface AddToCartLimit {
  quantity: number;
  /** Translated. */
  message: string;
  snackBarType: 'danger' | 'warning';
}

interface Steps {
  /** The quantity after the first press on plus. */
  firstStep: number;
  nextStep: number;
  /** Written directly after the quantity. */
  unit?: string;
  limits: AddToCartLimit[];
}

type SteppedProduct = Pick<
  CatalogueProduct,
  'initialWeight' | 'incrementalWeight' | 'stock' | 'limitSaleCart' | 'priorityQuantity'
>;

/** Says by which steps a product's quantity goes up and down, and how far. */
export function stepsOf(product: SteppedProduct): Steps {
  const { initialWeight, incrementalWeight, stock, limitSaleCart, priorityQuantity } = product;
  return {
    firstStep: priorityQuantity || initialWeight || 1,
    nextStep: incrementalWeight || 1,
    unit: initialWeight ? 'kg' : undefined,
    limits: [
      {
        quantity: stock ?? Infinity,
        message: translate('errors.product_out_of_stock'),
        snackBarType: 'danger',
      },
      {
        quantity: limitSaleCart || Infinity,
        message: translate('errors.product_exceeds_sale_limit', { limit: limitSaleCart }),
        snackBarType: 'danger',
      },
    ],
  };
}
