/*
 * Shows the document number and the address for the invoice, each under its own condition from the
 * store's settings. Both parts read their values from the summary's context and change nothing
 * themselves: a press opens the matching sheet, and the saved value comes back through the
 * context.
 */
import { useWindowDimensions } from 'react-native';
import { AddressButton } from '~/components/address/AddressButton/AddressButton';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { textsIn } from '~/i18n/textsIn';
import { radius, touchSize } from '~/theme/tokens';
import { useCartSummary } from '../CartSummaryProvider';

const texts = textsIn('screen.checkout.summary.invoice_data');

/** The customer's document and address for the invoice, if the store needs them. */
export function InvoiceData() {
  const { showDocumentNo, showAddress } = useCartSummary();
  // Without this, a store that needs neither would get an empty card.
  if (!showDocumentNo && !showAddress) return null;
  return (
    <Card gap="t4">
      {showDocumentNo && <DocumentNo />}
      {showAddress && <InvoiceAddress />}
    </Card>
  );
}

/**
 * The number is itself the button that opens the sheet for changing it.
 */
function DocumentNo() {
  // The button's basis grows with the customer's font size: at a scale of 1.5 it is 180 instead of
  // 120. Large text thus moves the button to a line of its own instead of squeezing the number.
  const { fontScale } = useWindowDimensions();
  const { documentNo, onOpenDocumentNoSheet } = useCartSummary();
  // Also spoken as part of the button's accessibility label, since the button's visible text is
  // the bare number.
  const label = texts('document_no');
  return (
    <Container gap="t5/2">
      <Text role="heading" fontSize="md" fontWeight="600">
        {texts('title')}
      </Text>
      <Container flexDirection="row" flexWrap="wrap" alignItems="center" gap="t5/2">
        <Text>{label}</Text>
        <Touchable
          accessibilityLabel={`${textOf(label)} ${documentNo}`}
          testID="documentNo"
          onPress={onOpenDocumentNoSheet}
          flexGrow={1}
          flexBasis={120 * fontScale}
          alignItems="center"
          justifyContent="center"
          minHeight={touchSize}
          borderWidth={1}
          borderColor="gray.800"
          borderRadius={radius.card}
        >
          <Text raw fontWeight="600">
            {documentNo}
          </Text>
        </Touchable>
      </Container>
    </Container>
  );
}

/**
 * Shows the chosen invoice address, or the customer's saved one. With neither, the button has its
 * placeholder to show.
 */
function InvoiceAddress() {
  const { address, onOpenAddressSheet } = useCartSummary();
  return (
    <Container>
      <Text role="heading" fontWeight="600">
        {texts('select_address')}
      </Text>
      <AddressButton
        address={address}
        placeholder={texts('select_address_placeholder')}
        onPress={onOpenAddressSheet}
      />
      <Container flexDirection="row" gap="t2" mt="t2">
        <AwesomeIcon icon="circle-info" size="sm" color="gray.600" />
        <Text flex={1} fontSize="xs" color="gray.600">
          {texts('info')}
        </Text>
      </Container>
    </Container>
  );
}
