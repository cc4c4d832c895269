/*
 * Shows the invalid items from useScheduleDate by name, above the buttons that deal with them.
 * Both actions and the decision whether the freight can be changed come from that context, so the
 * card holds no state. It doesn't look at the length of invalidItems: with an empty list the texts
 * and the remove button still appear.
 */
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { radius } from '~/theme/tokens';
import { useScheduleDate } from '../ScheduleDateProvider';

/** Names the products that the chosen freight doesn't take, and offers to remove them or to change the freight. */
export function UpdateItemsCard({ border = false }: { border?: boolean }) {
  const { invalidItems, showButtonChangeDeliveryType, onChangeDeliveryType, onRemoveCartInvalidItems } =
    useScheduleDate();
  // Spreading false adds no props, so without a border the Container keeps only its gap.
  return (
    <Container
      gap="t2"
      {...(border && { p: 't3', borderWidth: 1, borderColor: 'gray.300', borderRadius: radius.control })}
    >
      <Text fontWeight="500">screen.checkout.schedule_date.title_validate_products</Text>
      {invalidItems.map(({ product }, index) => (
        <Text key={index} raw fontSize="xs" color="danger.color">
          {`• ${product?.name ?? ''}`}
        </Text>
      ))}
      <Text>screen.checkout.schedule_date.description_validate_products</Text>
      {showButtonChangeDeliveryType && (
        <Button onPress={onChangeDeliveryType}>
          screen.checkout.schedule_date.button_change_delivery_type
        </Button>
      )}
      <Button variant="cancel" onPress={() => void onRemoveCartInvalidItems()}>
        screen.checkout.schedule_date.button_remove_invalid_products
      </Button>
    </Container>
  );
}
