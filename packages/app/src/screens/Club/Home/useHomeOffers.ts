import { useState } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useOnLogin } from '~/contexts/session/useOnLogin';
import { useAppSalesHomeQuery } from '~/graphql/clubOffers/appSalesHome';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { offerTypes } from '~/rules/offerTypes';

type Answer = ReturnType<typeof useAppSalesHomeQuery>['data'];
interface Strip {
  personalized?: boolean;
  activatable: boolean;
  isAsked?: boolean;
}

/** The first offers of one kind at the chosen unit. */
function useStrip({ isAsked = true, ...kind }: Strip) {
  const { favoriteUnit } = useConsumer();
  const unit = favoriteUnit?.id_erp;
  const isSkipped = !unit || !isAsked;
  const { data, loading, refetch } = useAppSalesHomeQuery({
    variables: { page: 1, pageSize: 5, unit, types: [...offerTypes], ...kind },
    skip: isSkipped,
    fetchPolicy: 'no-cache',
    onError: (error) => console.warn("error on loading the club's offers:", error),
  });

  // The last answer stays until the next one, and where that fails. Another unit's offers don't hold here.
  const [last, setLast] = useState<{ unit?: string | null; data: Answer }>();
  if (data && data !== last?.data) setLast({ unit, data });
  const held = loading || last?.unit === unit ? last?.data : undefined;
  const answer = (data ?? held)?.appSales;
  const ask = async () => isSkipped || refetch().catch(ignore);
  // the other strips stay meanwhile
  const [tryAgain, isAskedAgain] = useOneAtATime(async () => void (await ask()));
  return {
    offers: answer?.appSales.filter((offer) => offer !== null) ?? [],
    records: answer?.records ?? 0,
    isLoading: loading,
    hasFailed: !isSkipped && !loading && !answer,
    isSkipped,
    refetch: ask,
    tryAgain,
    isAskedAgain,
  };
}

export type OfferStrip = ReturnType<typeof useStrip>;

const ignore = () => {}; // `onError` has told of it

/** The three strips of offers on the club's home. They show together, when the last of them has come. */
export function useHomeOffers() {
  const { isLoggedIn, favoriteUnit } = useConsumer();
  const exclusive = useStrip({ personalized: true, activatable: false, isAsked: isLoggedIn });
  const general = useStrip({ personalized: false, activatable: false });
  const activated = useStrip({ activatable: true });
  const strips = [exclusive, general, activated];

  // they may have activated some of them before
  useOnLogin(activated.refetch);

  return {
    exclusive,
    general,
    activated,
    isLoading: !favoriteUnit || strips.some(({ isLoading, isAskedAgain }) => isLoading && !isAskedAgain),
    hidesGeneral: !general.isLoading && !general.hasFailed && !general.records && activated.records > 0,
    hasFailed: strips.every(({ hasFailed, isSkipped }) => hasFailed || isSkipped) && general.hasFailed,
    refetch: () => Promise.all(strips.map(({ refetch }) => refetch())),
  };
}

export type HomeOffers = ReturnType<typeof useHomeOffers>;
