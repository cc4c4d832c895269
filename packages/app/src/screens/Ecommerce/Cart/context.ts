import { createContext, useContext, type RefObject } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { TextInput } from 'react-native';
import type { CartItem } from '~/rules/product';
import type { Position } from '~/platform/position';
import type { DeliveryRegion } from './components/SelectRegionBottomSheet/Region';

/** The state that the parts of the cart screen share. The cart itself comes from `useCart`. */
export interface CartScreenValue {
  /** The item for which a sheet was opened last, with its current data. */
  currentItem?: CartItem;
  showMissingItem: boolean;
  onOpenMissingItem: (item: CartItem) => void;
  onCloseMissingItem: () => void;
  showRemarkSheet: boolean;
  onOpenRemarkSheet: (item: CartItem) => void;
  onCloseRemarkSheet: () => void;

  /** The `modelId`s of the products that the customer is putting on shopping lists. */
  listedModels: readonly string[];
  showLists: boolean;
  /** Without an item it is for the whole cart. */
  onOpenLists: (item?: CartItem) => void;
  onCloseLists: () => void;

  /** Only the coupon's sheet watches the form's values, so that typing doesn't redraw the screen. */
  couponForm: UseFormReturn<{ coupon: string }>;
  couponInputRef: RefObject<TextInput | null>;
  showCouponSheet: boolean;
  onOpenCouponSheet: () => void;
  onCloseCouponSheet: () => void;
  isApplyingCoupon: boolean;
  onApplyCoupon: () => Promise<void>;
  onRemoveCoupon: () => Promise<void>;

  /** False while the cart is loaded again because the screen has opened or the store has changed. */
  isCartFetched: boolean;
  /** Says why the checkout can't be opened yet. */
  minValueWarningText?: string;
  loadingMinValueWarningText: boolean;
  /** The store's delivery types couldn't be loaded. */
  lacksDeliveryTypes: boolean;
  onReloadDeliveryTypes: () => void;
  onPressAdvanceButton: () => Promise<void>;

  /** The presumed position of the address, which the customer confirms on the map. */
  coordinates: Position | null;
  showMapViewSheet: boolean;
  onCloseMapViewSheet: () => void;
  onConfirmMapViewSheet: (point: Position) => Promise<void>;

  /** If the store delivers by regions, the customer chooses one of these. */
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
