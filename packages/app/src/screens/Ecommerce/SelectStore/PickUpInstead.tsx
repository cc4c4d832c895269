import { Button } from '~/components/kit/Button/Button';
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';

/** For customers whose address no store delivers to: a button to the stores where they can pick up. */
export function PickUpInstead({ firstTime = 'false' }: { firstTime?: string }) {
  const { company } = useApp();
  const { handleChangeFavoriteDeliveryType } = useConsumer();
  const { navigate } = useNavigator();
  if (!company?.hasStoresWithPickUp) return null;
  return (
    <Button
      size="lg"
      onPress={() => {
        handleChangeFavoriteDeliveryType('PICK_UP');
        navigate('select_store', { firstTime });
      }}
    >
      screen.address_form.select_store_pickup
    </Button>
  );
}
