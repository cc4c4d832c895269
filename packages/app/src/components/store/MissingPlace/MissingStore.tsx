/*
 * Connects `MissingPlace` to the selected store id, the store query and the function that starts a
 * choice.
 */
import { errorMessage } from '~/client/errorMessage';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useChooseStore } from '~/contexts/selection/useChooseStore';
import { useGetAllStoresQuery } from '~/graphql/stores/getAllStores';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useNavigator } from '~/navigation/useNavigator';
import { MissingPlace } from './MissingPlace';

/** Shown in place of a store's products while no store is known. */
export function MissingStore({ reason = 'component.missing_place.store_reason' }: { reason?: string }) {
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  // Without an id there is nothing to look up, so the query is skipped and the message shows at
  // once instead of the spinner.
  const query = useGetAllStoresQuery({ skip: !storeId });
  const { navigate } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const chooseStore = useChooseStore();
  const [choose, isChoosing] = useOneAtATime(async () => {
    // The press handler drops the promise, so a rejection has to end here, as a snackbar. If
    // `chooseStore` is undefined, `?.` skips the `catch` as well.
    await chooseStore?.(navigate).catch((error: unknown) => showSnackbar(errorMessage(error), 'danger'));
  });
  return (
    <MissingPlace
      title="component.missing_place.store"
      subtitle={reason}
      query={query}
      onChoose={chooseStore && (() => void choose())}
      isChoosing={isChoosing}
    />
  );
}
