/*
 * Combines the route's id with the chosen store to query one combo, and shares the result through
 * a context. The same id and the loaded items also go to the hook that adds the combo to the cart,
 * so all components below the provider work with one combo.
 */
import { createContext, useContext, type PropsWithChildren } from 'react';
import { isNotFound } from '~/client/graphQLErrors';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useAddCombo } from '~/components/product/FeaturedComboItem/useAddCombo';
import { useComboQuery } from '~/graphql/catalogue/combo';
import { useNavigator } from '~/navigation/useNavigator';

function useComboValue() {
  const id = useNavigator<'combo'>().params?.id ?? '';
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  // Without an id or a store there is nothing to ask for, so the query is skipped. A cached combo
  // shows at once and is still refreshed from the network.
  const { data, loading, error, refetch } = useComboQuery({
    variables: { comboId: id, storeId: storeId ?? '' },
    skip: !id || !storeId,
    fetchPolicy: 'cache-and-network',
  });
  const { addCombo, isAdding } = useAddCombo(id, 'screen.combo.added_to_cart', data?.combo?.comboItems);
  return {
    hasStore: Boolean(storeId),
    data: data?.combo,
    isLoading: loading,
    /** It isn't known whether there is such a combo. */
    hasFailed: Boolean(error) && !isNotFound(error),
    onRefetch: () => void refetch().catch(() => {}), // the screen shows the failure
    onAddToCart: addCombo,
    addingToCart: isAdding,
  };
}

/**
 * Outside the provider useCombo returns this empty object instead of throwing, so each field is
 * undefined there.
 */
const ComboContext = createContext({} as ReturnType<typeof useComboValue>);

/** Loads the route's combo with the chosen store's prices. */
export const ComboProvider = ({ children }: PropsWithChildren) => (
  <ComboContext value={useComboValue()}>{children}</ComboContext>
);

export const useCombo = () => useContext(ComboContext);
