/*
 * Fills the place of an empty carousel with an icon and a message. The given height is only a
 * minimum, so longer text can make it taller.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';

export const NoOffer = ({ height }: { height: number }) => (
  <Container flexGrow={1} minHeight={height} alignItems="center" justifyContent="center" gap="t2">
    <AwesomeIcon icon="cart-shopping" size="4xl" color="gray.500" />
    <Text fontWeight="700" color="gray.600" textAlign="center">
      component.club.sales_board.no_offers
    </Text>
  </Container>
);
