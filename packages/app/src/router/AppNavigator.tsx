/*
 * Builds the frame around all screens: the router's configuration outermost, then the navigation
 * container, then the providers, and inside them the drawer beside three components that belong to
 * no single screen. The order matters, because a component can read only the contexts above it.
 * Menus and screens can therefore read the configuration, but the configuration's own hooks cannot
 * use the container or the consumer.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useRef } from 'react';
import { BottomSheetProvider } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { ProductChangesSheet } from '~/components/cart/ProductChangesSheet/ProductChangesSheet';
import { ProviderWrapper } from '~/components/kit/ProviderWrapper/ProviderWrapper';
import { TermsToAccept } from '~/components/account/TermsConditionsBottomSheet/TermsToAccept';
import { UnansweredOrders } from '~/components/order/UnansweredOrders/UnansweredOrders';
import { ConsumerProvider } from '~/contexts/session/ConsumerProvider';
import { NotificationsProvider } from '~/contexts/notifications/NotificationsProvider';
import type { NavigationRef } from '~/contexts/selection/useRedirectToStore';
import { OverlayHost } from '~/platform/overlay';
import { DrawerNavigator } from './DrawerNavigator';
import { RouterProvider } from './RouterProvider';
import { ShopCart } from './ShopCart';
import { useNavigationChanges } from './useNavigationChanges';
import { useTellSessionEnd } from './useTellSessionEnd';

/**
 * A title of nothing but spaces counts as none and gives the app's name alone.
 */
const documentTitle = {
  formatter: (options?: { title?: string }) =>
    options?.title?.trim() ? `${options.title} - Quorvel` : 'Quorvel',
};

/** Providers that open screens, or sheets above them. */
const providers = [
  <OverlayHost key="overlays" />,
  <BottomSheetProvider key="sheets" />,
  <ConsumerProvider key="consumer" />,
  <NotificationsProvider key="notifications" />,
  <ShopCart key="cart" />,
];

export function AppNavigator() {
  const navigation = useRef<NavigationRef>(null);
  // Takes the ref itself, not its value, which is still null during the first render.
  const { onReady, onChange } = useNavigationChanges(navigation);
  // Runs above `RouterProvider` and the listed providers, so it cannot read their contexts.
  useTellSessionEnd();
  return (
    <RouterProvider>
      <NavigationContainer
        ref={navigation}
        documentTitle={documentTitle}
        onReady={onReady}
        onStateChange={onChange}
      >
        <ProviderWrapper providers={providers}>
          <DrawerNavigator />
          <ProductChangesSheet />
          <UnansweredOrders />
          <TermsToAccept />
        </ProviderWrapper>
      </NavigationContainer>
    </RouterProvider>
  );
}
