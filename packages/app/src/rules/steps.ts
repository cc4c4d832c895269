import type { CatalogueProduct } from './product';
import { translate } from '~/i18n/translate';

/** The most that a stepper may show, and what it says to a customer who wants more. */
export interface AddToCartLimit {
  quantity: number;
  /** Translated. */
  message: string;
  snackBarType: 'danger' | 'warning';
}

interface Steps {
  /** What the first press of plus gives. */
  firstStep: number;
  nextStep: number;
  /** Stands right behind the quantity. */
  unit?: string;
  limits: AddToCartLimit[];
}

type SteppedProduct = Pick<
  CatalogueProduct,
  'initialWeight' | 'incrementalWeight' | 'stock' | 'limitSaleCart' | 'priorityQuantity'
>;

/** The one way from a product to how its quantity goes up and down. */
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
