import { useState } from 'react';
import { client } from '~/client/client';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useOnLogin } from '~/contexts/session/useOnLogin';
import { APP_SALES_HOME_QUERY } from '~/graphql/clubOffers/appSalesHome';
import { useOfferDepartments } from './useOfferDepartments';
import { useOfferList, type OffersQuestion } from './useOfferList';

/** The offers chosen for the customer, and those for everybody. */
export type OfferListName = 'exclusive' | 'club';

interface Choice {
  question: Omit<OffersQuestion, 'unit' | 'departmentId' | 'categoryId'>;
  /** Which of the lists is open at first. */
  opensOn: OfferListName;
  chosen: OfferListName;
  /** Where the chosen list is looked through. */
  place: Pick<OffersQuestion, 'departmentId' | 'categoryId'>;
}

const everywhere = { departmentId: null, categoryId: null };

/** Both lists of the catalogue at the chosen unit, with the departments that they have offers in. */
export function useOfferLists({ question, opensOn, chosen, place }: Choice) {
  const { favoriteUnit, isLoggedIn } = useConsumer();
  const unit = favoriteUnit?.id_erp ?? '';
  const isAsked = { exclusive: Boolean(unit) && isLoggedIn, club: Boolean(unit) };
  const hasTabs = !question.activatable;

  const optionsOf = (name: OfferListName) =>
    [
      { ...question, unit, personalized: name === 'exclusive', ...(name === chosen ? place : everywhere) },
      { isAsked: isAsked[name], isOpen: name === opensOn },
    ] as const;
  const lists = {
    exclusive: useOfferList(...optionsOf('exclusive')),
    club: useOfferList(...optionsOf('club')),
  };
  const departments = {
    exclusive: useOfferDepartments({ unit, personalized: true, isAsked: isAsked.exclusive && hasTabs }),
    club: useOfferDepartments({ unit, personalized: false, isAsked: isAsked.club && hasTabs }),
  };
  const list = lists[chosen];

  // Which of them have offers is known when both have answered. Later a guest who logs in sees the second one come.
  const asked = JSON.stringify([question, unit]);
  const [answered, setAnswered] = useState<string>();
  const isEitherLoading = lists.exclusive.isLoading || lists.club.isLoading;
  if (!isEitherLoading && answered !== asked) setAnswered(asked);

  const [isRefreshing, setRefreshing] = useState(false);
  async function onRefresh() {
    setRefreshing(true);
    await Promise.all([
      lists.club.onRefetch(),
      isAsked.exclusive && lists.exclusive.onRefetch(),
      departments.club.refetch(),
      departments.exclusive.refetch(),
    ]);
    setRefreshing(false);
  }

  // They may have activated some of the offers before. The lists stay as they are, and with them the customer's place:
  // what comes are the records that they show.
  useOnLogin(async () => {
    const { activatable, types } = question;
    if (!activatable || !list.offers.length) return;
    const variables = { page: 1, pageSize: list.offers.length, unit, activatable, types };
    await client.query({ query: APP_SALES_HOME_QUERY, variables }).catch(() => {});
  });

  return {
    list,
    departments: departments[chosen].departments,
    /** Those that have offers. */
    open: (['exclusive', 'club'] as const).filter((name) => lists[name].hasOffers),
    isLoading:
      (list.isLoading && !(isRefreshing && list.offers.length)) || (isEitherLoading && answered !== asked),
    isRefreshing,
    onRefresh,
  };
}
