import { PortalHost } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { BottomSheetProvider } from '../components/BottomSheetProvider/BottomSheetProvider';
import { ProviderWrapper } from '../components/ProviderWrapper/ProviderWrapper';
import { ConsumerProvider } from '../contexts/consumer/ConsumerProvider';
import { DrawerNavigator } from './DrawerNavigator';
import { RouterProvider, useConfig } from './RouterProvider';

const documentTitle = {
  formatter: (options?: Record<string, unknown>) =>
    options?.title ? `${options.title} - Quorvel` : 'Quorvel',
};

function Navigation() {
  const { navigationRef, onChange } = useConfig();
  return (
    <NavigationContainer ref={navigationRef} documentTitle={documentTitle} onStateChange={onChange}>
      <ProviderWrapper
        providers={[<BottomSheetProvider key="sheets" />, <ConsumerProvider key="consumer" />]}
      >
        <DrawerNavigator />
        <PortalHost name="BottomSheetHost" />
      </ProviderWrapper>
    </NavigationContainer>
  );
}

export const AppNavigator = () => (
  <RouterProvider>
    <Navigation />
  </RouterProvider>
);
