import { Screen } from '~/components/frame/Screen/Screen';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { CashbackHeader } from './components/CashbackHeader';
import { OffersList } from './components/OffersList';
import { useCashback } from './useCashback';

/** The customer's cashback, and offers that give some. The key starts the screen anew after a login or logout. */
export const Cashback = () => <CashbackScreen key={String(useConsumer().isLoggedIn)} />;

function CashbackScreen() {
  const cashback = useCashback();
  return (
    <Screen
      isWide
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      ScrollViewProps={{ contentContainerStyle: { padding: 0 } }}
      refreshControlEnable
      onRefreshScrollView={() => {
        cashback.refreshBalance();
        cashback.refreshOffers();
      }}
    >
      <CashbackHeader {...cashback} />
      <OffersList {...cashback} />
    </Screen>
  );
}
