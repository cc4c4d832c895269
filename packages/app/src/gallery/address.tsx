/*
 * Puts the address screens, the address buttons with their sheets, the store sheets and the map
 * picker on one start screen. Routes registers that start screen next to real screens from
 * routerMap, so the navigate calls in Screens have somewhere to go. WholeApp has to stay around
 * Routes, because the consumer context read by Buttons comes from its provider list. Open sheets
 * and picked points live in local state, while the delivery address comes from the consumer
 * context.
 */
import { useState } from 'react';
import { AddressBottomSheet } from '~/components/address/AddressBottomSheet/AddressBottomSheet';
import { AddressButton } from '~/components/address/AddressButton/AddressButton';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { MapView } from '~/components/kit/MapView/MapView';
import { Screen } from '~/components/frame/Screen/Screen';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { ConsumerAddress } from '~/graphql/consumer/me';
import type { ParamListBase } from '~/navigation/library';
import { createNativeStackNavigator } from '~/navigation/navigators';
import { useNavigator } from '~/navigation/useNavigator';
import type { Position } from '~/platform/position';
import { stackOptions, useHeaderTheme } from '~/router/headerOptions';
import { routerMap } from '~/router/routerMap';
import { Row, Section } from './Gallery';
import { Session } from './Session';
import { StoreSheets } from './StoreSheets';
import { WholeApp } from './WholeApp';

const Stack = createNativeStackNavigator<ParamListBase>();
/**
 * These four entries are registered in Routes. A button that navigates to another route needs its
 * entry added both here and in the list there.
 */
const { address, address_form, address_map, select_store } = routerMap;
/**
 * Serves as the first value of the picked point and as the target of the map button, which renames
 * lat and lng to the latitude and longitude parameters of the route.
 */
const palmeiras = { lat: -22.893, lng: -47.0225 };

/**
 * The same route is opened with and without parameters: address_form gets an id for editing and
 * none for a new address, and address gets a deliveryType for the store search.
 */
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

/** The delivery address, which is saved as the customer's choice, and an invoice address, which isn't. */
function Buttons() {
  const { addressData } = useConsumer();
  // Kept only in this component, so the invoice address is gone once Buttons unmounts.
  const [invoice, setInvoice] = useState<ConsumerAddress>();
  // One value for both sheets, so at most one is open. The delivery sheet closes on change and
  // shows the choice through addressData; the invoice sheet stores its choice with setInvoice,
  // which leaves `open` alone.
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
  // Doubles as the open flag: a position opens the map there, undefined closes it. Pressing the
  // button copies the current point, so the map starts from the last confirmed place.
  const [start, setStart] = useState<Position>();
  // Changes only on confirmation; closing the map leaves it as it was. The title rounds to five
  // decimals, so the first value reads -22.89300, -47.02250.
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
          // Stores the point before clearing `start`, which closes the map.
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

/**
 * Entries of routerMap without a screen are skipped, since a route can't be registered without a
 * component. The header options are built from the current header theme on each render.
 */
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

/** Everything about addresses in one place, with the gateway behind it. */
export default function AddressPage() {
  return (
    <WholeApp>
      <Routes />
    </WholeApp>
  );
}
