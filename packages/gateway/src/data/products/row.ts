/** What sets a product apart from one that simply has a price. */
export interface More {
  /** Its price while it is on sale. */
  now?: number;
  /** Wholesale: from so many units, this price. */
  tiers?: [minimum: number, price: number][];
  /** The club's price, and between which quantities it holds. */
  club?: [price: number, minimum?: number, maximum?: number];
  /** How it can be cut or chosen. */
  cut?: 'meat' | 'fish' | 'half' | 'ripeness' | 'slices';
  /** Days until its expiry date. */
  expires?: number;
  stock?: number;
  /** Nobody has taken one yet, or its address leads nowhere. */
  photo?: 'none' | 'lost';
  /** The most that one cart takes. */
  limit?: number;
  /** Its maker prints the code of the product before it on this one too. */
  sharesBarcode?: boolean;
  /** Can't travel: only for customers who fetch their order. */
  pickUpOnly?: boolean;
  /** First quantity and step in kilograms, in place of half a kilogram and a quarter. */
  weight?: [first: number, step: number];
}

/** The pack "kg" means sold by weight; "un" is a single piece, and any other text is shown on the product. */
export type Row = [name: string, picture: string, price: number, pack: string, more?: More];

export interface Department {
  name: string;
  picture: string;
  sections: Record<string, Row[]>;
}
