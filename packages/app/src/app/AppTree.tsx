/*
 * Builds the root of the app: once the fonts are ready, it nests the providers around the
 * navigator, the offline queue and the layer for animations. These three sit inside the whole
 * chain and can use what it offers, such as the client, the theme and the services.
 */
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { GraphQLClientProvider } from '~/client/GraphQLClientProvider';
import { Animation } from '~/components/kit/Animation/Animation';
import { ProviderWrapper } from '~/components/kit/ProviderWrapper/ProviderWrapper';
import { SnackBarProvider } from '~/components/kit/SnackBar/SnackBarProvider';
import { AppProvider } from '~/contexts/app/AppProvider';
import { ConnectionProvider } from '~/contexts/connection/ConnectionProvider';
import { OfflineQueue } from '~/contexts/connection/OfflineQueue';
import { ThemeProvider } from '~/contexts/theme/ThemeProvider';
import { useSentry } from '~/hooks/useSentry';
import { GestureRoot } from '~/platform/GestureRoot';
import { KeyboardProvider } from '~/platform/keyboardScroll';
import { AppNavigator } from '~/router/AppNavigator';
import { container, InjectionProvider } from '~/services';
import { useFontsReady } from '~/theme/fonts';

/**
 * The elements are created once, outside the component, so a new render of AppTree passes on the
 * same ones. The initial metrics spare the first render a wait for the safe area to be measured.
 */
const providers = [
  <SafeAreaProvider key="safe area" initialMetrics={initialWindowMetrics} />,
  <GestureRoot key="gestures" style={{ flex: 1 }} />,
  <KeyboardProvider key="keyboard">{null}</KeyboardProvider>,
  <ConnectionProvider key="connection" />,
  <GraphQLClientProvider key="client" />,
  <AppProvider key="app" />,
  <InjectionProvider key="services" container={container} />,
  <ThemeProvider key="theme" />,
  <SnackBarProvider key="messages" />,
];

/** The order matters: each provider may use those above it. */
export function AppTree() {
  useSentry();
  // Until then no provider is mounted. Both hooks have run before this return, so their order is
  // the same in every render.
  if (!useFontsReady()) return null;
  return (
    <ProviderWrapper providers={providers}>
      <OfflineQueue />
      <AppNavigator />
      <Animation ref={Animation.setRef} />
    </ProviderWrapper>
  );
}
