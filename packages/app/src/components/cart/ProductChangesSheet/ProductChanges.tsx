import { Button } from '~/components/kit/Button/Button';
import { ChangesSheet } from './ChangesSheet';
import { useProductChanges } from './useProductChanges';

/** Says what changes in the cart, and asks whether to continue in the chosen store or to go back to the cart's. */
export function ProductChanges() {
  const { isOpen, changedItems, isExpiredCart, isLoadingStores, onClose, onConfirm } = useProductChanges();
  return (
    <ChangesSheet
      open={isOpen}
      title="component.product_changes.title"
      subtitle={`component.product_changes.${isExpiredCart ? 'expired_subtitle' : 'subtitle'}`}
      changedItems={changedItems}
    >
      {isExpiredCart ? null : (
        <Button flex={1} variant="cancel" loading={isLoadingStores} needsLook onPress={onClose}>
          component.button.cancel
        </Button>
      )}
      <Button flex={1} testID="continue" loading={isLoadingStores} needsLook onPress={onConfirm}>
        component.button.continue
      </Button>
    </ChangesSheet>
  );
}
