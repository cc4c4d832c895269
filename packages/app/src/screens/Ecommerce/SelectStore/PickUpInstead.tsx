import { Button } from '~/components/kit/Button/Button';
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';

/** Where nobody delivers, the stores where goods can be picked up are a way on. */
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
