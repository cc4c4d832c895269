import { useState } from 'react';
import { client } from '~/client/client';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useOnLogin } from '~/contexts/session/useOnLogin';
import { APP_SALES_HOME_QUERY } from '~/graphql/clubOffers/appSalesHome';
import { useOfferDepartments } from './useOfferDepartments';
import { useOfferList, type OffersRequest } from './useOfferList';

/** The offers chosen for the customer, and those for everybody. */
export type OfferListName = 'exclusive' | 'club';

/** The department and the category to which the chosen list is limited. */
type DepartmentFilter = Record<'departmentId' | 'categoryId', string | null>;
export const allDepartments: DepartmentFilter = { departmentId: null, categoryId: null };

interface OfferListsOptions {
  request: Omit<OffersRequest, 'unit' | 'departmentId' | 'categoryId'>;
  /** The list that shows first. */
  initialList: OfferListName;
  chosen: OfferListName;
  departmentFilter: DepartmentFilter;
}

/** Both lists of the chosen unit's offers, with the departments that have some. */
export function useOfferLists({ request, initialList, chosen, departmentFilter }: OfferListsOptions) {
  const { favoriteUnit, isLoggedIn } = useConsumer();
  const unit = favoriteUnit?.id_erp ?? '';
  const isEnabled = { exclusive: Boolean(unit) && isLoggedIn, club: Boolean(unit) };
  const hasTabs = !request.activatable;

  const optionsOf = (name: OfferListName) =>
    [
      {
        ...request,
        unit,
        personalized: name === 'exclusive',
        ...(name === chosen ? departmentFilter : allDepartments),
      },
      { isEnabled: isEnabled[name], hasOffersAtFirst: hasTabs || name === initialList },
    ] as const;
  const lists = {
    exclusive: useOfferList(...optionsOf('exclusive')),
    club: useOfferList(...optionsOf('club')),
  };
  const departments = {
    exclusive: useOfferDepartments({ unit, personalized: true, isEnabled: isEnabled.exclusive && hasTabs }),
    club: useOfferDepartments({ unit, personalized: false, isEnabled: isEnabled.club && hasTabs }),
  };
  const list = lists[chosen];

  // Nothing shows before both lists have loaded, because only then it is known which of them have offers. A later login
  // adds the second list without hiding the first one.
  const requestKey = JSON.stringify([request, unit]);
  const [answeredKey, setAnsweredKey] = useState<string>();
  const isEitherLoading = lists.exclusive.isLoading || lists.club.isLoading;
  const isFirstLoad = isEitherLoading && answeredKey !== requestKey;
  if (!isEitherLoading && answeredKey !== requestKey) setAnsweredKey(requestKey);

  const [isRefreshing, setRefreshing] = useState(false);
  async function onRefresh() {
    setRefreshing(true);
    await Promise.all([
      lists.club.onRefetch(),
      isEnabled.exclusive && lists.exclusive.onRefetch(),
      departments.club.refetch(),
      departments.exclusive.refetch(),
    ]);
    setRefreshing(false);
  }

  // The customer may have activated some of the offers before. Loading the list again would lose their place in it, so
  // this request only updates the offers in the cache, which the list shows.
  useOnLogin(async () => {
    const { activatable, types } = request;
    if (!activatable || !list.offers.length) return;
    const variables = { page: 1, pageSize: list.offers.length, unit, activatable, types };
    await client.query({ query: APP_SALES_HOME_QUERY, variables }).catch(() => {});
  });

  const keepsOffers = isRefreshing && list.offers.length > 0;
  return {
    list,
    departments: departments[chosen].departments,
    /** The names of the lists that have offers. */
    filledLists: (['exclusive', 'club'] as const).filter((name) => lists[name].hasOffers),
    isEitherLoading,
    isLoading: isFirstLoad || (list.isLoading && !keepsOffers),
    isRefreshing,
    onRefresh,
  };
}
