import { textOf } from '~/components/kit/Text/Text';
import { useGetAllStoresQuery } from '~/graphql/stores/getAllStores';
import { Modal } from '../dialog/Modal';
import { StoreList } from '../stores/StoreList';
import { ShopOutline } from './ShopOutline';

const ignore = () => {};

/** The page at a retailer's address without a store: the customer has to choose one. */
export function RootPage() {
  const { data } = useGetAllStoresQuery({ fetchPolicy: 'cache-and-network' });
  return (
    <>
      <ShopOutline />
      <Modal
        open
        isInPage
        canClose={false}
        title={textOf('component.store_selection_modal.title')}
        onOpenChange={ignore}
      >
        <StoreList stores={data?.stores} />
      </Modal>
    </>
  );
}
