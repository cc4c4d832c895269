import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { client } from '~/client/client';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { logOut } from '~/contexts/session/login';
import { GET_UNITS_QUERY } from '~/graphql/stores/getUnits';
import { leaveOutField } from '~/testing/leaveOut';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { bannerLink } from './bannerLink';
import { ClubHome } from './ClubHome';

jest.mock('~/components/kit/RefreshControl/RefreshControl', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    RefreshControl: ({ onRefresh }: { onRefresh: () => void }) => <Text onPress={onRefresh}>Puxar</Text>,
  };
});
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const Opened = () => <Text>{JSON.stringify(useRoute())}</Text>;
const units = ['64f0c1a2b3d4e5f600000001', '64f0c1a2b3d4e5f600000002'];

/** Opens the home of the first unit. The first `failing` requests for offers fail. */
async function openHome({ member = false, failing = 0 } = {}) {
  const gateway = await openGateway();
  if (member) await logInAs();
  await client.query({ query: GET_UNITS_QUERY });
  selectedUnitIdReactiveVar(units[0]);
  if (failing)
    gateway.control.next({ operation: 'AppSalesHome', times: failing, error: { message: 'Fora do ar' } });
  await renderScreens(
    { home: ClubHome, club_offers: Opened, raffle: Opened, external_site: Opened },
    { gateway },
  );
  return gateway;
}

/** Carousels render nothing until they are measured, which a test must do itself. */
async function measureCarousels() {
  const carousels = screen.queryAllByLabelText('Carrossel').filter(({ props }) => props.onLayout);
  for (const carousel of carousels)
    await fireEvent(carousel, 'layout', { nativeEvent: { layout: { width: 390 } } });
}

const headings = () => screen.queryAllByRole('heading').map(({ props }) => props.children.toString());
const banner = async (place: number) => (await screen.findAllByLabelText(`Banner ${place}`))[0];

test('a carousel that fails says so and can be loaded again, while the others stay', async () => {
  const { control } = await openHome({ failing: 1 });
  await screen.findByRole('button', { name: 'Tentar novamente' });
  await measureCarousels();
  expect(headings()).toEqual(expect.arrayContaining(['Ofertas do Clube', 'Ative as Ofertas']));
  expect(screen.getByText(/^Chocolate/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Sem ofertas/)).toBeNull();

  control.next({ operation: 'AppSalesHome', hold: true });
  await userEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect(screen.getByText(/^Chocolate/)).toBeOnTheScreen();
  await act(async () => control.release());
  await measureCarousels();
  expect(await screen.findByText('Morango Bandeja')).toBeOnTheScreen();
});

test('when no offers load, one button loads all of them again', async () => {
  await openHome({ failing: 2 });
  await userEvent.press(await screen.findByRole('button', { name: 'Tentar novamente' }));
  expect(await screen.findByText('Ative as Ofertas')).toBeOnTheScreen();
  await measureCarousels();
  expect(await screen.findByText('Morango Bandeja')).toBeOnTheScreen();
});

test('another unit brings its own banners, offers and social networks', async () => {
  const gateway = await openHome();
  await screen.findByRole('link', { name: 'facebook' });
  await banner(4);
  await act(async () => void selectedUnitIdReactiveVar(units[1]));
  expect(await screen.findByText('Sua loja: Pomarim Estação')).toBeOnTheScreen();
  expect(await screen.findByText('whatsapp')).toBeOnTheScreen(); // two networks have room for their names
  expect(screen.queryByRole('link', { name: 'facebook' })).toBeNull();
  const asked = gateway.control
    .requests({ operation: 'AppSalesHome' })
    .map(({ variables }) => variables.unit);
  expect(asked).toEqual(['0001', '0001', '0002', '0002']);

  // one banner has no link and one has no picture, but the others stay
  expect(await screen.findAllByRole('img', { name: 'Banner 1' })).not.toHaveLength(0);
  expect((await screen.findAllByText('Imagem não encontrada')).length).toBeGreaterThan(0);
  await userEvent.press(await banner(4));
  expect(await screen.findByText(/"customUrl":"VIP_COMMERCE"/)).toBeOnTheScreen();
});

test('a unit without a code has one empty section', async () => {
  const gateway = await openGateway();
  await logInAs();
  leaveOutField('units.id_erp');
  await client.query({ query: GET_UNITS_QUERY });
  selectedUnitIdReactiveVar(units[0]);
  await renderScreens({ home: ClubHome }, { gateway });
  await measureCarousels();
  expect(await screen.findAllByText(/^Sem ofertas/)).toHaveLength(1);
  expect(headings()).toEqual(['Ofertas do Clube']);
});

test('a member’s own offers disappear at the logout', async () => {
  await openHome({ member: true });
  expect(await screen.findByText('Ofertas para você')).toBeOnTheScreen();
  await act(() => logOut());
  await waitFor(() => expect(screen.getByText('Ative as Ofertas')).toBeOnTheScreen());
  expect(headings()).not.toContain('Ofertas para você');
  expect(screen.getByRole('button', { name: 'Entrar ou se cadastrar' })).toBeOnTheScreen();
});

test.each<[type: 'INTERNAL' | 'EXTERNAL', link: string, forMember: string, forGuest?: string]>([
  ['INTERNAL', 'coupons_wallet', 'INTERNAL coupons_wallet'],
  ['INTERNAL', 'FlyersScreen', 'INTERNAL flyer_screen'],
  ['INTERNAL', 'club_offers_activated', 'INTERNAL offers_activated?type=activatable'],
  ['EXTERNAL', 'https://pomarim.example', 'EXTERNAL https://pomarim.example'],
  ['EXTERNAL', 'ConfigUserData', 'INTERNAL my_profile', 'INTERNAL auth?redirecting=true'],
])('a banner of the type %s with the link "%s"', (type, link, forMember, forGuest = forMember) => {
  const opened = [true, false].map((isLoggedIn) => {
    const target = bannerLink({ type, link, fetch_custom_url: null }, isLoggedIn);
    return `${target.type} ${target.link}`;
  });
  expect(opened).toEqual([forMember, forGuest]);
});
