import 'expo'; // brings a `fetch` of its own, which must not come after the gateway's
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
import { sentOrders } from '~/contexts/cart/sentOrders';
import { ConsumerProvider } from '~/contexts/session/ConsumerProvider';
import { logIn } from '~/contexts/session/login';
import { ThemeProvider } from '~/contexts/theme/ThemeProvider';
import { LOGIN_MUTATION } from '~/graphql/consumer/login';
import type { NavigationContainerRef, ParamListBase } from '~/navigation/library';
import { createNativeStackNavigator, NavigationContainer } from '~/navigation/navigators';
import { ShopCart } from '~/router/ShopCart';
import { container, InjectionProvider } from '~/services';

configure({ asyncUtilTimeout: 5000 }); // a busy machine takes its time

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
 * A gateway for this test alone, which the app asks from now on. The app itself is as on its first start: nothing
 * that an earlier test received, chose or logged in is left.
 */
export async function openGateway(account = 'pomarim', options?: GatewayOptions): Promise<Gateway> {
  const gateway = createGateway(options);
  globalThis.fetch = (url, init) =>
    gateway.fetch(url, { ...init, headers: { ...(init?.headers as object), accountid: account } });

  // The last test's screens are gone, and their queries go a moment later: they would be asked again here.
  for (const query of client.getObservableQueries()) query.stop();
  // Unlike a cleared store it keeps its watchers, such as the session. What the last test still asks for is refused.
  await client.resetStore().catch(() => {});
  client.writeQuery({ query: INITIAL_DATA_QUERY, data: initialData });
  variables.selectedFlagIdReactiveVar(null);
  variables.selectedStoreIdReactiveVar(null);
  variables.selectedUnitIdReactiveVar(null);
  variables.storeByFlagReactiveVar({});
  variables.enableSalesReactiveVar(true);
  sentOrders([]);
  return gateway;
}

/** Logs a sample customer in at the gateway that was opened last. */
export async function logInAs(username = 'maria@exemplo.com.br') {
  const variables = { username, password: 'feira123' };
  const { data } = await client.mutate({ mutation: LOGIN_MUTATION, variables });
  const { accessToken, refreshToken, consumer } = data!.login!;
  logIn(accessToken, refreshToken.token, consumer);
}

interface Options {
  account?: string;
  /** One that the test has opened before, to plan what it answers or to log somebody in. */
  gateway?: Gateway;
}

/** Draws something inside the app's providers, with the sample gateway behind them. */
export async function renderWithGateway(ui: ReactElement, { account, gateway }: Options = {}) {
  const answering = gateway ?? (await openGateway(account));
  const wrapper = ({ children }: PropsWithChildren) => (
    <ProviderWrapper providers={[...aroundNavigation, ...aroundScreens]}>{children}</ProviderWrapper>
  );
  return { gateway: answering, ...(await render(ui, { wrapper })) };
}

const Stack = createNativeStackNavigator();

interface ScreenOptions extends Options {
  /** What is open, the last one on top; otherwise the first of the screens is. */
  history?: { name: string; params?: object }[];
}

/** Draws screens by the names of their routes, so that they open each other as in the app. */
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
