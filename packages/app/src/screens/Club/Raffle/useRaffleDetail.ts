import { useState } from 'react';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useGetRaffleByIdQuery } from '~/graphql/points/getRaffleById';
import { useGetUserLuckyNumberQuery } from '~/graphql/points/getUserLuckyNumber';
import { useNavigator } from '~/navigation/useNavigator';

type RafflePage = 'main' | 'products' | 'rules' | 'lucky_numbers';

/** A raffle and its pages. Going back leads through the pages in the reverse order of their opening. */
export function useRaffleDetail(id: string) {
  const { back } = useNavigator();
  const { isLoggedIn } = useConsumer();
  const [trail, setTrail] = useState<RafflePage[]>(['main']);
  const variables = { raffle_id: id };
  // the winners' document numbers mustn't stay on the device
  const raffle = useGetRaffleByIdQuery({ variables, fetchPolicy: 'no-cache' });
  const numbers = useGetUserLuckyNumberQuery({ variables, skip: !isLoggedIn });

  useGoBack(() => (trail.length > 1 ? setTrail(trail.slice(0, -1)) : back()));

  return {
    activeScreen: trail.at(-1) ?? 'main',
    onChangeActiveScreen: (page: RafflePage) => setTrail([...trail, page]),
    raffleDetails: raffle.data?.getRaffleById,
    isLoading: raffle.loading,
    onTryAgain: () => void raffle.refetch().catch(() => {}), // the screen shows the failure
    luckyNumbers: {
      /** Empty while loading, because the old numbers may belong to another customer. */
      list: (!numbers.loading && numbers.data?.getUserLuckyNumbers) || [],
      isLoading: numbers.loading,
      hasFailed: Boolean(numbers.error),
      onTryAgain: () => void numbers.refetch().catch(() => {}),
    },
  };
}

export type RaffleDetailValue = ReturnType<typeof useRaffleDetail>;
