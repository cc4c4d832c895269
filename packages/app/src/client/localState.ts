import type { TypedDocumentNode } from '@apollo/client';
import { gql } from './gql';

/** The half of the app that was open last. */
export const ScreenOpenTypes = { InPlace: 'in_place', Ecommerce: 'ecommerce' } as const;
export type ScreenOpenTypes = (typeof ScreenOpenTypes)[keyof typeof ScreenOpenTypes];

/** What the customer chose at the end of the tutorial on the first start. */
export const ShopTypes = { InPlace: 'in_place', Ecommerce: 'ecommerce' } as const;
export type ShopTypes = (typeof ShopTypes)[keyof typeof ShopTypes];

const EOfferOrders = {
  RELEVANCE: 'RELEVANCE',
  SMALLER_PRICE: 'SMALLER_PRICE',
  BIGGER_DISCOUNT: 'BIGGER_DISCOUNT',
  ALPHABETICALLY_ASC: 'ALPHABETICALLY_ASC',
  ALPHABETICALLY_DESC: 'ALPHABETICALLY_DESC',
} as const;
type EOfferOrders = keyof typeof EOfferOrders;

export interface DeliveryAddress {
  id: string;
  postalCode: string;
  neighborhood: string | null;
  street: string | null;
  number: string | null;
  complement: string | null;
  city: { id: string; name: string; state: { federativeUnit: string } } | null;
  type: string | null;
  coordinates: { lat: number; lng: number } | null;
  main: boolean | null;
}

export interface TypedCard {
  cardNumber: string;
  holderName: string;
  /** "yyyy-MM-dd" */
  holderBirthDate: string;
  holderDocument: string;
  securityCode: string;
  expiryMonth: number;
  /** Four digits. */
  expiryYear: number;
}

/** Fields that the app keeps in the cache beside the gateway's records, and never sends. */
export interface LocalFields {
  token: string | null;
  refreshToken: string | null;
  chatbot: null;
  chatbotToken: string | null;
  fcmToken: string | null;

  address: DeliveryAddress | null;
  /** What a customer had typed as a guest. It isn't in their record, but the form for a new address begins with it. */
  typedAddress: DeliveryAddress | null;
  deliveryType: 'DELIVERY' | 'PICK_UP' | null;
  /** `store` and `unit` were saved by earlier versions of the app, and are only read. */
  store: { id: string } | null;
  unit: { _id: string } | null;
  screenOpen: ScreenOpenTypes;

  /** When the customer activated each club offer during this run, by offer id. */
  activatedOffers: Record<string, string>;

  tutorialDone: boolean;
  shopType: ShopTypes;
  tutorialPointsDone: boolean;
  tutorialCashbackDone: boolean;
  addressDone: boolean;

  cardResponse: { card: TypedCard; type: 'credit_card' | 'debit_card'; installments: number } | null;
  tokenizedCard: { id: string; installments: number; securityCode: string } | null;
  cartSummaryRemark: string | null;

  /** ISO dates: when the app was first started, and when it last asked for a review. */
  installDate: string;
  lastReviewDate: string;

  /** Newest first, at most five. */
  searchTerms: string[];
  currentScreen: string;
}

type NoVariables = Record<string, never>;
type LocalDocument<Name extends keyof LocalFields> = TypedDocumentNode<Pick<LocalFields, Name>, NoVariables>;

const localField = <Name extends keyof LocalFields>(name: Name): LocalDocument<Name> =>
  gql(`{ ${name} @client }`);

export const TOKEN_QUERY = localField('token');
export const REFRESH_TOKEN_QUERY = localField('refreshToken');
export const CHATBOT_TOKEN_QUERY = localField('chatbotToken');
export const FCM_TOKEN: LocalDocument<'fcmToken'> = gql`
  query @client {
    fcmToken @client
  }
`;

export const TYPED_ADDRESS_QUERY = localField('typedAddress');
export const DELIVERY_TYPE_QUERY = localField('deliveryType');
export const STORE_QUERY = localField('store');
export const UNIT_QUERY = localField('unit');
export const SCREEN_OPEN = localField('screenOpen');
export const CURRENT_SCREEN = localField('currentScreen');
export const RECENT_SEARCHES = localField('searchTerms');

export const ACTIVATED_OFFERS = localField('activatedOffers');

export const TUTORIAL_DONE_QUERY = localField('tutorialDone');
export const TUTORIAL_POINTS_DONE_QUERY = localField('tutorialPointsDone');
export const TUTORIAL_CASHBACK_DONE_QUERY = localField('tutorialCashbackDone');
export const ADDRESS_DONE_QUERY = localField('addressDone');
export const SHOP_TYPE_QUERY = localField('shopType');
export const CART_SUMMARY_REMARK_QUERY = localField('cartSummaryRemark');

export const GET_INSTALL_DATE: LocalDocument<'installDate'> = gql`
  query GetInstallDate {
    installDate @client
  }
`;
export const GET_LAST_REVIEW_DATE: LocalDocument<'lastReviewDate'> = gql`
  query GetLastReviewDate {
    lastReviewDate @client
  }
`;

// The documents below have no @client. Read them from the cache, or watch them with "cache-only"; otherwise they are
// sent to the gateway.

export const ADDRESS_QUERY: LocalDocument<'address'> = gql`
  {
    address {
      id
      postalCode
      neighborhood
      street
      number
      complement
      city {
        id
        name
        state {
          federativeUnit
        }
      }
      type
      coordinates
      main
    }
  }
`;

export const GET_CARD_QUERY: LocalDocument<'cardResponse'> = gql`
  {
    cardResponse {
      card
      type
      installments
    }
  }
`;

export const GET_TOKENIZED_CARD: LocalDocument<'tokenizedCard'> = gql`
  {
    tokenizedCard {
      id
      installments
      securityCode
    }
  }
`;

/** The values of the first start. */
export const initialData = {
  steps: [],
  renderedSteps: [],
  currentUserStep: null,
  dialogMessage: false,
  currentStoreId: '',
  currentStoreIdErp: '',
  search: '',
  filters: [],
  page: 1,
  token: null,
  address: null,
  chatbot: null,
  tutorialDone: false,
  addressDone: false,
  tutorialPointsDone: false,
  tutorialCashbackDone: false,
  unitSelected: false,
  notification: null,
  store: null,
  unit: null,
  deliveryType: null,
  cartSummaryRemark: null,
  cardResponse: null,
  tokenizedCard: null,
};

export const INITIAL_DATA_QUERY: TypedDocumentNode<
  Record<keyof typeof initialData, unknown>,
  NoVariables
> = gql(`{ ${Object.keys(initialData).join(' ')} }`);
