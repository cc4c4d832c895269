/** Optional properties of a product. */
export interface More {
  /** The sale price. */
  now?: number;
  /** Wholesale prices: from a minimum quantity on. */
  tiers?: [minimum: number, price: number][];
  /** The club's price, and the quantities between which it is valid. */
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
  /** Has the same barcode as the product before it. */
  sharesBarcode?: boolean;
  /** Not delivered, only for customers who pick up their order. */
  pickUpOnly?: boolean;
  /** First quantity and further steps in kilograms, instead of 0.5 and 0.25. */
  weight?: [first: number, step: number];
}

/**
 * The pack "kg" means that it is sold by weight, "un" that it is a single piece. Any other text is shown on the
 * product.
 */
export type Row = [name: string, picture: string, price: number, pack: string, more?: More];

export interface Department {
  name: string;
  picture: string;
  sections: Record<string, Row[]>;
}
