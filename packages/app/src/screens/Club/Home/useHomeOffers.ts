import { useState } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useOnLogin } from '~/contexts/session/useOnLogin';
import { useAppSalesHomeQuery } from '~/graphql/clubOffers/appSalesHome';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { offerTypes } from '~/rules/offerTypes';

type Answer = ReturnType<typeof useAppSalesHomeQuery>['data'];
interface CarouselOptions {
  personalized?: boolean;
  activatable: boolean;
  isEnabled?: boolean;
}

/** The first offers of one kind at the chosen unit. */
function useOfferCarousel({ isEnabled = true, ...kind }: CarouselOptions) {
  const { favoriteUnit } = useConsumer();
  const unit = favoriteUnit?.id_erp;
  const isSkipped = !unit || !isEnabled;
  const { data, loading, refetch } = useAppSalesHomeQuery({
    variables: { page: 1, pageSize: 5, unit, types: [...offerTypes], ...kind },
    skip: isSkipped,
    fetchPolicy: 'no-cache',
    onError: (error) => console.warn("error on loading the club's offers:", error),
  });

  // The last answer stays until the next one arrives. If that fails, it stays only for the same unit.
  const [last, setLast] = useState<{ unit?: string | null; data: Answer }>();
  if (data && data !== last?.data) setLast({ unit, data });
  const kept = loading || last?.unit === unit ? last?.data : undefined;
  const answer = (data ?? kept)?.appSales;
  const ask = async () => isSkipped || refetch().catch(ignore);
  // loads this carousel alone, while the others stay
  const [tryAgain, isReloading] = useOneAtATime(async () => void (await ask()));
  return {
    offers: answer?.appSales ?? [],
    records: answer?.records ?? answer?.appSales.length ?? 0,
    isLoading: loading,
    /** Whether there is nothing to show or to wait for. A carousel that is loading or has failed may have offers. */
    isEmpty:
      !isEnabled ||
      Boolean(favoriteUnit && !unit) ||
      Boolean(answer && !isReloading && !answer.appSales.length),
    hasFailed: !isSkipped && !loading && !answer,
    isSkipped,
    refetch: ask,
    tryAgain,
    isReloading,
  };
}

export type OfferCarousel = ReturnType<typeof useOfferCarousel>;

const ignore = () => {}; // `onError` has logged the failure

/** The three carousels of offers on the club's home. They appear together, when the last one has loaded. */
export function useHomeOffers() {
  const { isLoggedIn, favoriteUnit } = useConsumer();
  const exclusive = useOfferCarousel({ personalized: true, activatable: false, isEnabled: isLoggedIn });
  const general = useOfferCarousel({ personalized: false, activatable: false });
  const activated = useOfferCarousel({ activatable: true });
  const carousels = [exclusive, general, activated];

  // the customer may have activated some offers before
  useOnLogin(activated.refetch);

  return {
    exclusive,
    general,
    activated,
    isLoading: !favoriteUnit || carousels.some(({ isLoading, isReloading }) => isLoading && !isReloading),
    hidesGeneral: !general.isLoading && !general.hasFailed && !general.records && activated.records > 0,
    hasFailed: carousels.every(({ hasFailed, isSkipped }) => hasFailed || isSkipped) && general.hasFailed,
    refetch: () => Promise.all(carousels.map(({ refetch }) => refetch())),
  };
}

export type HomeOffers = ReturnType<typeof useHomeOffers>;
