import { useEffect } from 'react';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { textOf } from '~/components/kit/Text/Text';
import { useGetAllStoresLazyQuery } from '~/graphql/stores/getAllStores';
import { Modal } from '../dialog/Modal';
import { StoreList } from './StoreList';

const ignore = () => {}; // the dialog shows the failure

/** Lets the customer change the store. The list is loaded each time that the dialog opens. */
export function StoreModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const [ask, { data, error, loading }] = useGetAllStoresLazyQuery({ fetchPolicy: 'no-cache' });
  useEffect(() => {
    if (isOpen) ask().catch(ignore);
  }, [ask, isOpen]);
  return (
    <Modal open={isOpen} title={textOf('component.store_selection_modal.title')} onOpenChange={onClose}>
      {error && !loading ? (
        <TryAgain onPress={() => void ask().catch(ignore)} />
      ) : (
        <StoreList stores={loading ? undefined : data?.stores} onChosen={onClose} />
      )}
    </Modal>
  );
}
