/*
 * Wraps a gallery page in the providers whose contexts its components read. The list goes to
 * ProviderWrapper together with the page's children, but not before the fonts are ready.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { GraphQLClientProvider } from '~/client/GraphQLClientProvider';
import { BottomSheetProvider } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { ProviderWrapper } from '~/components/kit/ProviderWrapper/ProviderWrapper';
import { SnackBarProvider } from '~/components/kit/SnackBar/SnackBarProvider';
import { AppProvider } from '~/contexts/app/AppProvider';
import { ConnectionProvider } from '~/contexts/connection/ConnectionProvider';
import { ConsumerProvider } from '~/contexts/session/ConsumerProvider';
import { ThemeProvider } from '~/contexts/theme/ThemeProvider';
import { GestureRoot } from '~/platform/GestureRoot';
import { OverlayHost } from '~/platform/overlay';
import { container, InjectionProvider } from '~/services';
import { useFontsReady } from '~/theme/fonts';
import { NavigationContainer } from '~/navigation/navigators';

/**
 * Built once at module level, so every render of WholeApp reuses the same elements. They hold no
 * page content of their own; the children are passed separately to ProviderWrapper. Each needs a
 * distinct key, as React expects of elements in an array.
 */
const providers = [
  <GestureRoot key="gestures" style={StyleSheet.absoluteFill} />,
  <SafeAreaProvider key="safe area" />,
  <ConnectionProvider key="connection" />,
  <GraphQLClientProvider key="client" />,
  <AppProvider key="app" />,
  <InjectionProvider key="services" container={container} />,
  <ThemeProvider key="theme" />,
  <SnackBarProvider key="messages" />,
  <NavigationContainer key="navigation">{null}</NavigationContainer>,
  <OverlayHost key="overlays" />,
  <BottomSheetProvider key="sheets" />,
  <ConsumerProvider key="consumer" />,
];

/** All providers that the app's screens need, connected to the gateway. */
export function WholeApp({ children }: PropsWithChildren) {
  // Until the fonts are ready neither the providers nor the children mount, so their effects and
  // queries can't start earlier.
  if (!useFontsReady()) return null;
  return <ProviderWrapper providers={providers}>{children}</ProviderWrapper>;
}
