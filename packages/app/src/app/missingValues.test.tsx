/*
 * Checks that screens cope with answers that lack values. The first test leaves out one named
 * field, opens one screen and expects a certain text. The second drops values at random, walks
 * through the screens of the whole app and gathers errors and texts that no customer should see.
 * Both begin with openAsMaria, which has to finish before anything is left out, because the login,
 * the cart and the ids of the lists come from complete answers.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { client } from '~/client/client';
import { DELIVERY_TYPE_QUERY, SCREEN_OPEN } from '~/client/localState';
import {
  enableSalesReactiveVar,
  selectedStoreIdReactiveVar,
  selectedUnitIdReactiveVar,
} from '~/client/variables';
import type { NavigationRef } from '~/contexts/selection/useRedirectToStore';
import { CLUB_SHOPPING_LISTS_QUERY } from '~/graphql/lists/clubShoppingLists';
import { SHOPPING_LISTS_QUERY } from '~/graphql/lists/shoppingLists';
import { sendFailures } from '~/platform/crashReports/failures';
import { listScreen, routerMap } from '~/router/routerMap';
import type { RouteName } from '~/navigation/routeNames';
import { changeAnswers, leaveOutField, randomlyLacking } from '~/testing/leaveOut';
import { putInCart } from '~/testing/putInCart';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { AppTree } from './AppTree';

/**
 * The mocked hook puts the navigator's ref here as the app renders, so the test can jump to a
 * screen without tapping its way there.
 */
let mockNavigation: { current: NavigationRef | null };
jest.mock('~/router/useNavigationChanges', () => ({
  useNavigationChanges(navigation: typeof mockNavigation) {
    mockNavigation = navigation;
    return { onReady() {}, onChange() {} };
  },
}));

/** What the screens are opened with. */
const params: Partial<Record<RouteName, object>> = {
  address_form: { id: 'sample-address-248', origin: 'configuration' },
  cashback_activation: { value: 5 },
  combo: { id: '1' },
  coupon_details: { id: 'feira15' },
  economizer_details: { id: '31400' },
  external_site: { customUrl: 'VIP_COMMERCE' },
  flyer_details: { id: '0002-semana' },
  offers_product_details: { id: 'clube-1' },
  order_details: { id: '48210' },
  pix: { id: '48210' },
  product_details: { id: '10001' },
  raffle_detail: { id: 'verao' },
  search: { q: 'leite' },
  store_details: { id: 'app-101' },
  voucher_activation: { id: 'voucher-10', points: '500', money: '10', expiration: '2030-01-01' },
};

/** A customer with a shop, a club unit, lists and a cart. */
async function openAsMaria() {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  selectedUnitIdReactiveVar('64f0c1a2b3d4e5f600000002');
  client.writeQuery({ query: SCREEN_OPEN, data: { screenOpen: 'ecommerce' } });
  client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType: 'DELIVERY' } });
  await logInAs();
  await putInCart('queijo minas', 2, '101');
  const ofShop = await client.query({ query: SHOPPING_LISTS_QUERY });
  const ofClub = await client.query({ query: CLUB_SHOPPING_LISTS_QUERY });
  // The ids of the lists are known only after these queries, so they join `params` here. Tests
  // must therefore read `params` after this function has finished.
  params.shopping_list_details = { id: ofShop.data?.shoppingLists?.[0].id };
  params.club_shopping_list_details = { id: ofClub.data?.clubShoppingLists?.[0].id };
  return gateway;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

// The expected text shows how a screen copes: an empty cart is announced as such, while a list
// that is missing altogether leads to the button to try again.
test.each<[missing: string, route: RouteName, shown: string | RegExp]>([
  ['cart', 'cart', 'Seu carrinho está vazio'],
  ['cartDeliverySchedule', 'checkout', /^Não há horários de entrega/],
  ['ecommerceProducts.records', 'search', /^Leite/],
  ['order.pendingPayment', 'pix', 'Falta pouco:'],
  ['appSales', 'club_offers', 'Nenhuma oferta cadastrada.'],
  ['walletBenefits.records', 'coupons_wallet', /^[1-9] CUPONS DISPONÍVEIS$/],
  ['benefitInWallet.products', 'coupon_details', /aplicável a todos os produtos/],
  ['currentFlyer._id', 'flyer_screen', 'ENCARTE DA SEMANA'],
  ['clubShoppingList', 'club_shopping_list_details', 'Tentar novamente'],
])('without "%s", the screen "%s" shows %s', async (missing, route, shown) => {
  const gateway = await openAsMaria();
  // Starts as false, so that the last assertion can't pass on a value from before.
  enableSalesReactiveVar(false);
  leaveOutField(missing);
  const history = [{ name: route, params: params[route] }];
  await renderScreens({ [route]: routerMap[route].screen as ComponentType }, { gateway, history });
  expect((await screen.findAllByText(shown))[0]).toBeOnTheScreen();
  expect(enableSalesReactiveVar()).toBe(true); // the cart has loaded
});

/** To try others: SEEDS=3-50 npm run unit -- missingValues */
const [first, last] = (process.env.SEEDS ?? '1-2').split('-').map(Number);
/**
 * Both ends count: "1-2" gives the seeds 1 and 2, and "3-50" gives 48 of them. A single seed is
 * written as "7-7", because without the dash `last` is undefined and the list stays empty.
 */
const seeds = Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Lets every answer lack a tenth of its values, but nothing without which there would be no screens. */
function leaveOutAtRandom(seed: number) {
  const lacking = randomlyLacking(seed);
  return changeAnswers(({ company, configuration, ...data }) => {
    // Object() turns a missing configuration into an empty object, which can be taken apart
    // without an error.
    const { __typename, club, ecommerce } = Object(configuration);
    // The kept fields come after the spread, so they overwrite whatever happened to them in it. An
    // answer without a configuration doesn't gain one.
    return {
      ...lacking(data),
      company: lacking(company),
      configuration: configuration && { ...lacking(configuration), __typename, club, ecommerce },
    };
  });
}

/** All texts that are shown or spoken. */
function textsIn(node: ReturnType<typeof screen.toJSON> | string): string[] {
  if (!node || typeof node === 'string') return node ? [node] : [];
  // An aria-label wins over an accessibilityLabel, which is read only if the first is undefined.
  const { accessibilityLabel, 'aria-label': label = accessibilityLabel, value } = node.props;
  // A text "Olá" inside an element labelled "Saudação" gives both, label first. Values that aren't
  // strings, such as the state of a slider, are dropped.
  return [label, value, ...(node.children ?? []).flatMap(textsIn)].filter((text) => typeof text === 'string');
}

/** Finds texts that nobody has written for a customer. */
const mishap = /\b(undefined|null|NaN|Invalid Date)\b|^(screen|component|errors|accessibility)\.\S+$/;

test.each(seeds)(
  'no screen falls, whatever the gateway leaves out (seed %i)',
  async (seed) => {
    const failures: unknown[] = [];
    // Console errors and crash reports end up in the same list. Noting them doesn't throw, so the
    // comparison at the end of the loop can name the screen.
    const note = (...reasons: unknown[]) => void failures.push(...reasons);
    jest.spyOn(console, 'error').mockImplementation(note);
    sendFailures(note);

    await openAsMaria();
    const isWaiting = leaveOutAtRandom(seed);
    // Waits at least once before it asks, because a screen that has just opened may not have sent
    // its requests yet.
    const answered = async () => {
      do await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
      while (isWaiting());
    };
    await render(<AppTree />);
    await answered();
    for (const { stack } of listScreen) {
      const routes = [{ name: stack.name, params: params[stack.name] }];
      // Replaces the whole history, so no earlier screen stays mounted below and adds its own
      // texts or errors.
      await act(async () =>
        mockNavigation.current!.reset({ index: 0, routes: [{ name: 'main_stack', state: { routes } }] }),
      );
      await answered();
      // "R$ NaN" is caught anywhere in a text, but a key such as "screen.cart.title" only if it is
      // the whole text.
      const mishaps = textsIn(screen.toJSON()).filter((text) => mishap.test(text));
      // The name comes first on both sides, so a failed comparison tells which screen it was.
      // Failures from the start of the app appear with the first screen.
      expect([stack.name, ...failures, ...mishaps]).toEqual([stack.name]);
    }
  },
  120_000,
);
