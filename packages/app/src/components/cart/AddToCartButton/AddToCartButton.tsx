import { AddToCartButtonComponent } from './AddToCartButtonComponent';
import { AddToCartButtonProvider, type AddToCartButtonProps } from './AddToCartButtonProvider';

/** The quantity stepper. It has three skins: on a card, in a cart row, and in the product's details. */
export const AddToCartButton = (props: AddToCartButtonProps) => (
  <AddToCartButtonProvider {...props}>
    <AddToCartButtonComponent />
  </AddToCartButtonProvider>
);
