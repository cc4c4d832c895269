/*
 * Draws the two sheets of a reorder. `step` opens the question at 'asking' and the list of changed
 * products at 'reporting', so they can't be open together. No state is kept here: the buttons call
 * the handlers of `reorder`, and the next step comes back through its fields.
 */
import { ChangesSheet } from '~/components/cart/ProductChangesSheet/ChangesSheet';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import type { Reorder } from '../useReorder';

/**
 * Both the label of the sheet and its visible text. The question has to be answered with a button,
 * since the sheet isn't closable and its `onClose` does nothing. While the request runs, "no" is
 * disabled and "yes" shows that it is loading.
 */
const question = 'screen.order_history.reorder.confirm_description_sheet';

/** Asks whether to buy an order's products again, then lists the products that have changed since. */
export const ReorderSheets = ({ reorder }: { reorder: Reorder }) => (
  <>
    <ContentSheet open={reorder.step === 'asking'} label={question} isClosable={false} onClose={() => {}}>
      <Text fontSize="md" textAlign="center" mb="t5">
        {question}
      </Text>
      <Container flexDirection="row" gap="t2">
        <Button
          flex={1}
          variant="cancel"
          testID="delete"
          disabled={reorder.rebuyLoading}
          needsLook
          onPress={reorder.onDecline}
        >
          component.button.no
        </Button>
        <Button flex={1} testID="edit" loading={reorder.rebuyLoading} needsLook onPress={reorder.onConfirm}>
          component.button.yes
        </Button>
      </Container>
    </ContentSheet>
    <ChangesSheet
      open={reorder.step === 'reporting'}
      onClose={reorder.onCloseReport}
      title="screen.order_history.reorder.check_description"
      subtitle="screen.order_history.reorder.rebuy_check_sheet_description"
      changedItems={reorder.changedItems}
    >
      <Button flex={1} testID="continue" onPress={reorder.onContinue}>
        component.button.continue
      </Button>
    </ChangesSheet>
  </>
);
