/*
 * Shows the remark if there is one, with a button that opens the sheet for writing it. An empty
 * remark leaves out the text and turns the button's label from editing to adding.
 */
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Text } from '~/components/kit/Text/Text';
import { useCartSummary } from '../CartSummaryProvider';

/** The customer's remark on the whole order. */
export function RemarkCard() {
  const { remark, onOpenRemarkSheet } = useCartSummary();
  return (
    <Card gap="t3">
      {remark ? <Text raw>{remark}</Text> : null}
      <Button
        outline
        variant="cancel"
        bgColor="gray.600"
        color="gray.600"
        size="sm"
        testID="remarkButton"
        onPress={onOpenRemarkSheet}
      >
        {remark ? 'screen.cart.edit_remark' : 'screen.cart.add_remark'}
      </Button>
    </Card>
  );
}
