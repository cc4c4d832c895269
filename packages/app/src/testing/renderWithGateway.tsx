import 'expo'; // sets its own `fetch`, so it must be loaded before the gateway's
import { configure, render } from '@testing-library/react-native';
import { createRef, type ComponentType, type PropsWithChildren, type ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createGateway, type Gateway, type GatewayOptions } from '../../../gateway/src/gateway';
import { client } from '~/client/client';
import { GraphQLClientProvider } from '~/client/GraphQLClientProvider';
import { INITIAL_DATA_QUERY, initialData } from '~/client/localState';
import * as variables from '~/client/variables';
import { BottomSheetProvider } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { ProviderWrapper } from '~/components/kit/ProviderWrapper/ProviderWrapper';
import { SnackBarProvider } from '~/components/kit/SnackBar/SnackBarProvider';
import { UnansweredOrders } from '~/components/order/UnansweredOrders/UnansweredOrders';
import { AppProvider } from '~/contexts/app/AppProvider';
import { ConnectionProvider } from '~/contexts/connection/ConnectionProvider';
import { remarkSentBy } from '~/contexts/order/saveRemark';
import { sentOrders } from '~/contexts/order/sentOrders';
import { ConsumerProvider } from '~/contexts/session/ConsumerProvider';
import { logIn } from '~/contexts/session/login';
import { ThemeProvider } from '~/contexts/theme/ThemeProvider';
import { LOGIN_MUTATION } from '~/graphql/consumer/login';
import type { NavigationContainerRef, ParamListBase } from '~/navigation/library';
import { createNativeStackNavigator, NavigationContainer } from '~/navigation/navigators';
import { ShopCart } from '~/router/ShopCart';
import { container, InjectionProvider } from '~/services';

configure({ asyncUtilTimeout: 5000 }); // for a busy computer

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

const aroundNavigation = [
  <SafeAreaProvider key="safeArea" initialMetrics={metrics} />,
  <ConnectionProvider key="connection" />,
  <GraphQLClientProvider key="client" />,
  <AppProvider key="app" />,
  <InjectionProvider key="injection" container={container} />,
  <ThemeProvider key="theme" />,
  <SnackBarProvider key="messages" />,
];
const aroundScreens = [
  <BottomSheetProvider key="sheets" />,
  <ConsumerProvider key="consumer" />,
  <ShopCart key="cart" />,
];

/**
 * Opens a gateway for this test alone. The app is reset to its first start: nothing that an earlier test loaded, chose
 * or logged in is left.
 */
export async function openGateway(account = 'pomarim', options?: GatewayOptions): Promise<Gateway> {
  const gateway = createGateway(options);
  globalThis.fetch = (url, init) =>
    gateway.fetch(url, { ...init, headers: { ...(init?.headers as object), accountid: account } });

  // The last test's screens are unmounted, but their queries only end a moment later, and would be sent again here.
  for (const query of client.getObservableQueries()) query.stop();
  // `clearStore` would also remove the cache's watchers, such as the session's. Requests that are still open from the
  // last test fail here.
  await client.resetStore().catch(() => {});
  client.writeQuery({ query: INITIAL_DATA_QUERY, data: initialData });
  variables.selectedFlagIdReactiveVar(null);
  variables.selectedStoreIdReactiveVar(null);
  variables.selectedUnitIdReactiveVar(null);
  variables.storeByFlagReactiveVar({});
  variables.enableSalesReactiveVar(true);
  sentOrders([]);
  remarkSentBy([]);
  return gateway;
}

/** Logs a sample customer in at the latest gateway. */
export async function logInAs(username = 'maria@exemplo.com.br') {
  const variables = { username, password: 'feira123' };
  const { data } = await client.mutate({ mutation: LOGIN_MUTATION, variables });
  const { accessToken, refreshToken, consumer } = data!.login!;
  logIn(accessToken, refreshToken.token, consumer);
}

interface Options {
  account?: string;
  /** A gateway that the test has opened itself, to plan its answers or to log a customer in. */
  gateway?: Gateway;
}

/** Renders something inside the app's providers, with the sample gateway behind them. */
export async function renderWithGateway(ui: ReactElement, { account, gateway }: Options = {}) {
  const answering = gateway ?? (await openGateway(account));
  const wrapper = ({ children }: PropsWithChildren) => (
    <ProviderWrapper providers={[...aroundNavigation, ...aroundScreens]}>{children}</ProviderWrapper>
  );
  return { gateway: answering, ...(await render(ui, { wrapper })) };
}

const Stack = createNativeStackNavigator();

interface ScreenOptions extends Options {
  /** The open screens, the topmost last. By default only the first of `screens` is open. */
  history?: { name: string; params?: object }[];
}

/** Renders screens under their route names, so that they can open each other as in the app. */
export async function renderScreens(
  screens: Record<string, ComponentType>,
  { account, gateway, history }: ScreenOptions = {},
) {
  const answering = gateway ?? (await openGateway(account));
  const navigation = createRef<NavigationContainerRef<ParamListBase>>();
  const result = await render(
    <ProviderWrapper providers={aroundNavigation}>
      <NavigationContainer ref={navigation} initialState={history && { routes: history }}>
        <ProviderWrapper providers={aroundScreens}>
          <Stack.Navigator>
            {Object.entries(screens).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
          </Stack.Navigator>
          <UnansweredOrders />
        </ProviderWrapper>
      </NavigationContainer>
    </ProviderWrapper>,
  );
  return { gateway: answering, navigation, ...result };
}
