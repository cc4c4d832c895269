/*
 * Shows the code of the coupon that is in the cart, with a button to remove it. It keeps no state:
 * CartCouponSheet passes in the code and the busy flag and does the removing.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Container } from '~/components/kit/Container/Container';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { radius } from '~/theme/tokens';

/**
 * The coupon is required, so the caller has to leave the component out when the cart has none.
 * isBusy is the same flag that the sheet's confirm button uses, so both buttons show as busy
 * together, whichever was pressed.
 */
type AppliedCouponProps = { coupon: string; isBusy: boolean; onRemove: () => void };

export const AppliedCoupon = ({ coupon, isBusy, onRemove }: AppliedCouponProps) => (
  <Container mb="t5">
    <Text mb="t2">screen.cart.inserted_coupon</Text>
    <Container
      flexDirection="row"
      alignItems="center"
      borderWidth={1}
      borderColor="gray.300"
      borderRadius={radius.control}
    >
      <Container px="t4">
        <AwesomeIcon icon="ticket" color="gray.600" />
      </Container>
      <Text raw flex={1} fontSize="md" fontWeight="600">
        {coupon}
      </Text>
      <Separator dir="vertical" />
      <Touchable
        accessibilityLabel="component.button.remove"
        busy={isBusy}
        testID="remove_coupon"
        onPress={onRemove}
        alignItems="center"
        px="t4"
        py="t2"
      >
        <AwesomeIcon icon="trash-can" type="regular" color="gray.600" />
        <Text fontSize="xs" color="gray.600" mt="t1">
          component.button.remove
        </Text>
      </Touchable>
    </Container>
  </Container>
);
