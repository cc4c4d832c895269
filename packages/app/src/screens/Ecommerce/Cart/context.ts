import { createContext, useContext, type RefObject } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { TextInput } from 'react-native';
import type { CartItem } from '~/rules/product';
import type { Position } from '~/platform/position';
import type { DeliveryRegion } from './components/SelectRegionBottomSheet/Region';

/** What the parts of the cart screen share. The cart itself is that of `useCart`. */
export interface CartScreenValue {
  /** The item whose remark or similar choice was opened last, as the cart holds it now. */
  currentItem?: CartItem;
  showMissingItem: boolean;
  onOpenMissingItem: (item: CartItem) => void;
  onCloseMissingItem: () => void;
  showRemarkSheet: boolean;
  onOpenRemarkSheet: (item: CartItem) => void;
  onCloseRemarkSheet: () => void;

  /** What the models are called that the open sheet puts on shopping lists. */
  listedModels: readonly string[];
  showLists: boolean;
  /** For everything in the cart, or for one item. */
  onOpenLists: (item?: CartItem) => void;
  onCloseLists: () => void;

  /** A field watches it by its `control`: typing doesn't draw the screen anew. */
  couponForm: UseFormReturn<{ coupon: string }>;
  couponInputRef: RefObject<TextInput | null>;
  showCouponSheet: boolean;
  onOpenCouponSheet: () => void;
  onCloseCouponSheet: () => void;
  isApplyingCoupon: boolean;
  onApplyCoupon: () => Promise<void>;
  onRemoveCoupon: () => Promise<void>;

  /** False while the cart is loaded anew for the screen that opens, or for another store. */
  isCartFetched: boolean;
  /** Says why the cart can't go on as it is. */
  minValueWarningText?: string;
  loadingMinValueWarningText: boolean;
  onPressAdvanceButton: () => Promise<void>;

  /** Where the chosen address is thought to be, for the customer to confirm. */
  coordinates: Position | null;
  showMapViewSheet: boolean;
  onCloseMapViewSheet: () => void;
  onConfirmMapViewSheet: (point: Position) => Promise<void>;

  /** One of which is the customer's, where the store delivers by regions. */
  regions: readonly DeliveryRegion[];
  showRegionSheet: boolean;
  onCloseRegionSheet: () => void;

  totalizerIsVisible: boolean;
  onChangeTotalizerVisibility: (isVisible: boolean) => void;
  onAddMoreItem: () => void;
  handleShowEmptyCartBottomSheet: () => void;
}

/** Empty outside the cart screen. */
export const CartScreenContext = createContext({} as CartScreenValue);

export const useCartScreen = () => useContext(CartScreenContext);
