/** Optional properties of a product. */
export interface More {
  /** The sale price. */
  now?: number;
  /** Wholesale prices: from a minimum quantity on. */
  tiers?: [minimum: number, price: number][];
  /**
   * The club's price, and the quantities between which it is valid. Without a sale price: a product has one percentage
   * for its discount, which can't be true for both.
   */
  club?: [price: number, minimum?: number, maximum?: number];
  /** How the customer can have it cut or chosen. */
  cut?: 'meat' | 'fish' | 'half' | 'ripeness' | 'slices';
  /** Days until the product expires. */
  expires?: number;
  stock?: number;
  /** "none": there is no photo. "lost": its address leads nowhere. */
  photo?: 'none' | 'lost';
  /** The largest quantity in one cart. */
  limit?: number;
  /** The id of the product whose barcode it has as well. */
  sharesBarcodeOf?: number;
  /** Not delivered, only for customers who pick up their order. */
  pickUpOnly?: boolean;
  /** First quantity and further steps in kilograms, instead of 0.5 and 0.25. */
  weight?: [first: number, step: number];
}

/**
 * A product keeps its id, wherever it stands: a new one takes the next number that is free.
 * The pack "kg" means that it is sold by weight, "un" that it is a single piece. Any other text is shown on the
 * product.
 */
export type Row = [id: number, name: string, picture: string, price: number, pack: string, more?: More];

export interface Department {
  name: string;
  picture: string;
  sections: Record<string, Row[]>;
}
