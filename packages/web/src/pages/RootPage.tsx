import { textOf } from '~/components/kit/Text/Text';
import { useGetAllStoresQuery } from '~/graphql/stores/getAllStores';
import { Modal } from '../dialog/Modal';
import { StoreList } from '../stores/StoreList';
import { Behind } from './Behind';

const stay = () => {};

/** A retailer's address without a store: one has to be chosen, over a page that could be any of them. */
export function RootPage() {
  const { data } = useGetAllStoresQuery({ fetchPolicy: 'cache-and-network' });
  return (
    <>
      <Behind />
      <Modal
        open
        isInPage
        canClose={false}
        title={textOf('component.store_selection_modal.title')}
        onOpenChange={stay}
      >
        <StoreList stores={data?.stores} />
      </Modal>
    </>
  );
}
