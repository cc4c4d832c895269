import { PortalHost, PortalProvider } from '@gorhom/portal';
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { GraphQLClientProvider } from '../client/GraphQLClientProvider';
import { AddressBottomSheet } from '../components/AddressBottomSheet/AddressBottomSheet';
import { AddressButton } from '../components/AddressButton/AddressButton';
import { BottomSheetProvider } from '../components/BottomSheetProvider/BottomSheetProvider';
import { Button } from '../components/Button/Button';
import { Card } from '../components/Card/Card';
import { MapView } from '../components/MapView/MapView';
import { ProviderWrapper } from '../components/ProviderWrapper/ProviderWrapper';
import { Screen } from '../components/Screen/Screen';
import { SnackBarProvider } from '../components/SnackBar/SnackBarProvider';
import { AppProvider } from '../contexts/app/AppProvider';
import { ConnectionProvider } from '../contexts/connection/ConnectionProvider';
import { ConsumerProvider, useConsumer } from '../contexts/consumer/ConsumerProvider';
import { ThemeProvider } from '../contexts/theme/ThemeProvider';
import type { ConsumerAddress } from '../graphql/consumer/me';
import { useLoginMutation } from '../graphql/consumer/login';
import { useNavigator } from '../hooks/useNavigator';
import { GestureRoot } from '../platform/GestureRoot';
import type { Position } from '../platform/position';
import { stackOptions, useHeaderTheme } from '../router/headerOptions';
import { routerMap } from '../router/routerMap';
import { container, InjectionProvider } from '../services';
import { useFontsReady } from '../theme/fonts';
import { Row, Section } from './Gallery';
import { StoreSheets } from './StoreSheets';

const Stack = createNativeStackNavigator<ParamListBase>();
const { address, address_form, address_map, select_store } = routerMap;
const palmeiras = { lat: -22.893, lng: -47.0225 };

function Screens() {
  const { navigate } = useNavigator();
  return (
    <Section title="Telas">
      <Row>
        <Button onPress={() => navigate('address_form')}>Novo endereço</Button>
        <Button
          onPress={() => navigate('address_form', { origin: 'configuration', id: 'sample-address-248' })}
        >
          Editar
        </Button>
        <Button onPress={() => navigate('address')}>Buscar endereço</Button>
        <Button onPress={() => navigate('address', { deliveryType: 'receive_in_store' })}>
          Buscar lojas
        </Button>
        <Button
          onPress={() => navigate('address_map', { latitude: palmeiras.lat, longitude: palmeiras.lng })}
        >
          Mapa
        </Button>
      </Row>
    </Section>
  );
}

function Session() {
  const { isLoggedIn, consumerData, handleLogin, handleLogout } = useConsumer();
  const [logIn] = useLoginMutation();
  const enter = async () => {
    const variables = { username: '52998224725', password: 'feira123' };
    const login = (await logIn({ variables })).data?.login;
    if (login?.consumer) handleLogin(login.accessToken, login.refreshToken.token, login.consumer);
  };
  return (
    <Button mt="t4" onPress={isLoggedIn ? handleLogout : enter}>
      {isLoggedIn ? `Sair (${consumerData?.name})` : 'Entrar'}
    </Button>
  );
}

/** An address to deliver to, which is the customer's chosen one, and one for the invoice. */
function Buttons() {
  const { addressData } = useConsumer();
  const [invoice, setInvoice] = useState<ConsumerAddress>();
  const [open, setOpen] = useState<'delivery' | 'invoice'>();
  const close = () => setOpen(undefined);
  return (
    <Section title="Endereços">
      <Card>
        <AddressButton
          subtitle="screen.cart.delivery_at"
          placeholder="screen.cart.select_address"
          address={addressData}
          onPress={() => setOpen('delivery')}
        />
      </Card>
      <Card>
        <AddressButton
          placeholder="screen.checkout.summary.invoice_data.select_address_placeholder"
          address={invoice}
          onPress={() => setOpen('invoice')}
        />
      </Card>
      <AddressBottomSheet
        isOpen={open === 'delivery'}
        onClose={close}
        onChange={close}
        current={addressData}
        saveOnCache
      />
      <AddressBottomSheet
        isOpen={open === 'invoice'}
        onClose={close}
        onChange={setInvoice}
        current={invoice}
      />
    </Section>
  );
}

function Point() {
  const [start, setStart] = useState<Position>();
  const [point, setPoint] = useState(palmeiras);
  return (
    <Section title={`Ponto no mapa: ${point.lat.toFixed(5)}, ${point.lng.toFixed(5)}`}>
      <Row>
        <Button onPress={() => setStart(point)}>Confirmar no mapa</Button>
      </Row>
      <MapView
        coords={start}
        isOpen={Boolean(start)}
        onClose={() => setStart(undefined)}
        onConfirm={(confirmed) => {
          setPoint(confirmed);
          setStart(undefined);
        }}
      />
    </Section>
  );
}

const Start = () => (
  <Screen>
    <Session />
    <Screens />
    <Buttons />
    <StoreSheets />
    <Point />
  </Screen>
);

function Routes() {
  const theme = useHeaderTheme();
  return (
    <Stack.Navigator>
      <Stack.Screen name="start" component={Start} options={{ title: 'Endereços' }} />
      {[address, address_form, address_map, select_store].map(({ stack, screen }) =>
        screen ? (
          <Stack.Screen
            key={stack.name}
            name={stack.name}
            component={screen}
            options={stackOptions(stack, theme)}
          />
        ) : null,
      )}
    </Stack.Navigator>
  );
}

const providers = [
  <GestureRoot key="gestures" style={StyleSheet.absoluteFill} />,
  <SafeAreaProvider key="safe area" />,
  <PortalProvider key="portal">{null}</PortalProvider>,
  <ConnectionProvider key="connection" />,
  <GraphQLClientProvider key="client" />,
  <AppProvider key="app" />,
  <InjectionProvider key="services" container={container} />,
  <ThemeProvider key="theme" />,
  <SnackBarProvider key="messages" />,
  <NavigationContainer key="navigation">{null}</NavigationContainer>,
  <BottomSheetProvider key="sheets" />,
  <ConsumerProvider key="consumer" />,
];

/** Everything about addresses in one place, with the gateway behind it. */
export default function AddressPage() {
  if (!useFontsReady()) return null;
  return (
    <ProviderWrapper providers={providers}>
      <Routes />
      <PortalHost name="BottomSheetHost" />
    </ProviderWrapper>
  );
}
