import { useState } from 'react';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useGetRaffleByIdQuery } from '~/graphql/points/getRaffleById';
import { useGetUserLuckyNumberQuery } from '~/graphql/points/getUserLuckyNumber';
import { useNavigator } from '~/navigation/useNavigator';

export type RafflePage = 'main' | 'products' | 'rules' | 'lucky_numbers';

/** One raffle with its inner pages, through which going back leads by the way that the customer came. */
export function useRaffleDetail(id: string) {
  const { back } = useNavigator();
  const { isLoggedIn } = useConsumer();
  const [trail, setTrail] = useState<RafflePage[]>(['main']);
  const variables = { raffle_id: id };
  // the winners' documents are for this visit only
  const raffle = useGetRaffleByIdQuery({ variables, fetchPolicy: 'no-cache' });
  const numbers = useGetUserLuckyNumberQuery({ variables, skip: !isLoggedIn });

  useGoBack(() => (trail.length > 1 ? setTrail(trail.slice(0, -1)) : back()));

  return {
    activeScreen: trail.at(-1) ?? 'main',
    onChangeActiveScreen: (page: RafflePage) => setTrail([...trail, page]),
    raffleDetails: raffle.data?.getRaffleById,
    isLoading: raffle.loading,
    onTryAgain: () => void raffle.refetch().catch(() => {}), // the query tells its error
    luckyNumbers: {
      /** None while they are on their way: they could still be the former customer's. */
      list: (!numbers.loading && numbers.data?.getUserLuckyNumbers?.filter((one) => one !== null)) || [],
      isLoading: numbers.loading,
      hasFailed: Boolean(numbers.error),
      onTryAgain: () => void numbers.refetch().catch(() => {}),
    },
  };
}

export type RaffleDetailValue = ReturnType<typeof useRaffleDetail>;
