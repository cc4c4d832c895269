/*
 * Builds the frame in which a page renders. `Shell` turns the served props into context values and
 * puts the page between header and footer, inside the providers. `PageEffects` renders beside the
 * page and connects it with the browser: the chosen store, the session, the early presses and the
 * open sheet. What needs a context has to be rendered among the children, because `Shell` itself
 * is outside the providers that it creates.
 */
import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { useEffect, useMemo, type PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ServedChoices } from '~/client/useReactiveState';
import {
  enableSalesReactiveVar,
  selectedFlagIdReactiveVar,
  selectedStoreIdReactiveVar,
  selectedUnitIdReactiveVar,
} from '~/client/variables';
import { TermsToAccept } from '~/components/account/TermsConditionsBottomSheet/TermsToAccept';
import { ProductChangesSheet } from '~/components/cart/ProductChangesSheet/ProductChangesSheet';
import { Animation } from '~/components/kit/Animation/Animation';
import {
  BottomSheetProvider,
  useBottomSheet,
} from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { ProviderWrapper } from '~/components/kit/ProviderWrapper/ProviderWrapper';
import { SnackBarProvider } from '~/components/kit/SnackBar/SnackBarProvider';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { textOf } from '~/components/kit/Text/Text';
import { UnansweredOrders } from '~/components/order/UnansweredOrders/UnansweredOrders';
import { AppProvider } from '~/contexts/app/AppProvider';
import { ConnectionProvider } from '~/contexts/connection/ConnectionProvider';
import { ConsumerProvider } from '~/contexts/session/ConsumerProvider';
import { ThemeProvider } from '~/contexts/theme/ThemeProvider';
import { useSentry } from '~/hooks/useSentry';
import { OverlayHost } from '~/platform/overlay';
import { PageValues } from '~/platform/useBuildValues.site';
import { ShopCart } from '~/router/ShopCart';
import { useTellSessionEnd } from '~/router/useTellSessionEnd';
import { container, InjectionProvider } from '~/services';
import { useTheme } from '~/theme/ThemeContext';
import { AppEvents, Emitter } from '~/utils/emitter';
import { asProperties } from '../header/colorSchemes';
import { LoginDialogProvider } from '../auth/LoginDialogProvider';
import { WebHeader } from '../header/WebHeader';
import { SiteNavigation } from '../navigation/SiteNavigation';
import type { PageProps } from '../server/pageProps';
import { Footer } from './Footer';
import { PageContext } from './PageContext';
import { PageHead } from './PageHead';
import { useAwake } from './useAwake';
import { useFollowStore } from './useFollowStore';
import { useLeavingSign } from './useLeavingSign';
import { useOnPageLeft } from './useOnPageLeft';
import { useOneSession } from './useOneSession';
import { useOwnAddress } from './useOwnAddress';

/**
 * With initial metrics, `SafeAreaProvider` renders its children at once, also on the server.
 * Without them it renders nothing until it has measured the window.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * A page starts with its own store and with neither unit nor flag. The reactive variables
 * themselves are the keys, not their names.
 */
const choicesOf = (storeId: string) =>
  new Map<unknown, unknown>([
    [selectedStoreIdReactiveVar, storeId],
    [selectedUnitIdReactiveVar, null],
    [selectedFlagIdReactiveVar, null],
    [enableSalesReactiveVar, true],
  ]);

/** Runs what every page needs in the browser. */
function PageEffects() {
  // Compares the selected store with the one in `PageContext`, so it has to run below that
  // provider.
  useFollowStore();
  useOneSession();
  useOwnAddress();
  useLeavingSign();
  // Once the session is restored, the wait is 0 ms if a cart is live or nobody is logged in. A
  // logged-in customer without a cart waits 1000 ms.
  useAwake();
  useSentry();
  useTellSessionEnd();
  // The handler may change between renders: the hook calls the latest one and doesn't subscribe
  // again for it.
  useOnPageLeft(useBottomSheet().handleCloseBottomSheet);
  const { showSnackbar } = useSnackBar();
  // The arrow function returns the result of `Emitter.on`, which React calls as the cleanup when
  // `showSnackbar` changes or the shell goes.
  useEffect(
    () => Emitter.on(AppEvents.onLogoutRefused, () => showSnackbar(textOf('errors.unexpected'), 'danger')),
    [showSnackbar],
  );
  return null;
}

/** The page's outermost element. It gives the retailer's colours to the style sheets. */
function Site({ children }: PropsWithChildren) {
  const { colors } = useTheme();
  const properties = asProperties(colors, {
    '--button-background': 'client.secondary.backgroundColor',
    '--button-text': 'client.secondary.color',
  });
  return (
    <div className="site" style={properties}>
      {children}
    </div>
  );
}

/**
 * `state` and `made` are left out because `openPage` has used them up by now: the data is already
 * in the cache of `client`.
 */
type ShellProps = PropsWithChildren<Omit<PageProps, 'state' | 'made'> & { client: ApolloClient }>;

/** Puts the app's providers, the header and the footer around a page. */
export function Shell({ client, children, ...props }: ShellProps) {
  const { values, storeId, slug, route, about, headerType } = props;
  const choices = useMemo(() => choicesOf(storeId), [storeId]);
  // Keeps the same object while its three parts stay the same. A new one in each render would make
  // every component that calls `usePage` render again.
  const page = useMemo(() => ({ slug, storeId, route }), [slug, storeId, route]);
  // The page's data has to be in `client` before this renders, since the first queries below are
  // answered from its cache. A page without a slug gets no header, whatever its `headerType` is.
  return (
    <ProviderWrapper
      providers={[
        <PageContext key="page" value={page} />,
        <PageValues key="values" value={values} />,
        <ServedChoices key="choices" value={choices} />,
        <SafeAreaProvider key="safe area" initialMetrics={metrics} />,
        <ConnectionProvider key="connection" />,
        <ApolloProvider key="client" client={client}>
          {null}
        </ApolloProvider>,
        <AppProvider key="app" />,
        <InjectionProvider key="services" container={container} />,
        <ThemeProvider key="theme" />,
        <SnackBarProvider key="messages" />,
        <SiteNavigation key="navigation" slug={slug} route={route} />,
        <OverlayHost key="overlays" />,
        <BottomSheetProvider key="sheets" />,
        <ConsumerProvider key="consumer" />,
        <ShopCart key="cart" />,
        <LoginDialogProvider key="login" />,
      ]}
    >
      <PageHead {...about} />
      <Site>
        {slug ? <WebHeader headerType={headerType} /> : null}
        <main>{children}</main>
        <Footer />
      </Site>
      <PageEffects />
      <Animation ref={Animation.setRef} />
      <ProductChangesSheet />
      <UnansweredOrders />
      <TermsToAccept />
    </ProviderWrapper>
  );
}
