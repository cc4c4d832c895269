/*
 * Shows one raffle as a set of pages inside a single route. `useRaffleDetail` holds the state, and
 * its `activeScreen` picks the component from `pages`; the pages change it through the value that
 * is passed on to them. Moving between pages therefore adds no route to the navigator. Until the
 * raffle is there, a spinner or a retry takes the page's place.
 */
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { Container } from '~/components/kit/Container/Container';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';
import { DetailsScreen } from './components/DetailsScreen';
import { ProductsScreen } from './components/ProductsScreen';
import { RaffleCoupons } from './components/RaffleCoupons';
import { RaffleRules } from './components/RaffleRules';
import { useRaffleDetail } from './useRaffleDetail';

/** A raffle with its prizes, the customer's lucky numbers, the products and the rules. */
export function RaffleDetail() {
  const { id = '' } = useNavigator<'raffle_detail'>().params ?? {};
  // the key starts anew when the open route changes to another raffle
  return <OneRaffle key={id} id={id} />;
}

const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;
/**
 * The keys are the values of `activeScreen`. Every page here is given the same props, so a new
 * page needs an entry here and must accept `RafflePageProps`.
 */
const pages = {
  main: DetailsScreen,
  products: ProductsScreen,
  rules: RaffleRules,
  lucky_numbers: RaffleCoupons,
};

function OneRaffle({ id }: { id: string }) {
  const detail = useRaffleDetail(id);
  const { isLoggedIn } = useConsumer();
  const { activeScreen, raffleDetails, isLoading, onTryAgain } = detail;
  const Page = pages[activeScreen];
  // This return must stay below the hooks, whose order may not change between renders. It leaves
  // `activeScreen` as it is, so the page can follow once the customer is logged in.
  if (activeScreen === 'lucky_numbers' && !isLoggedIn) return <NotLoggedInScreen {...statusBar} />;
  // Raffle data is tested before `isLoading`, so a page that already has its data is not replaced
  // by the spinner. The products bring their own list, hence no outer scrolling for them.
  return (
    <Screen
      key={activeScreen} // each page begins at its top
      {...statusBar}
      backgroundColor="white"
      noScroll={activeScreen === 'products'}
      noScrollContentPadding="t0"
      ScrollViewProps={{ contentContainerStyle: { flexGrow: 1, padding: 0 } }}
    >
      {raffleDetails ? (
        <Page {...detail} raffle={raffleDetails} />
      ) : isLoading ? (
        <Container flex={1} justifyContent="center">
          <Spinner />
        </Container>
      ) : (
        <TryAgain onPress={onTryAgain} />
      )}
    </Screen>
  );
}
