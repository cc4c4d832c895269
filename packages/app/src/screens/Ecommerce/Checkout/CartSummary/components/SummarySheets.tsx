/*
 * Holds the summary's three sheets, for the address, the document and the remark. They stay
 * mounted, and the one that the context's `openSheet` names is open. Each closes by its own name
 * and hands its result to the context, from where the cards show it.
 */
import { AddressBottomSheet } from '~/components/address/AddressBottomSheet/AddressBottomSheet';
import { RemarkSheet } from '~/components/cart/RemarkSheet/RemarkSheet';
import { Button } from '~/components/kit/Button/Button';
import { FieldSheet } from '~/components/kit/FieldSheet/FieldSheet';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useCartSummary } from '../CartSummaryProvider';

const texts = textsIn('screen.checkout.summary');

/**
 * The keyboard's submit key and the button both save. Saving validates first, and the sheet closes
 * just when the number is accepted; otherwise it stays open with the field's error.
 */
function DocumentSheet() {
  const { openSheet, onCloseSheet, documentControl, onSaveDocumentNo } = useCartSummary();
  return (
    <FieldSheet
      isOpen={openSheet === 'document'}
      onClose={() => onCloseSheet('document')}
      title={texts('document_sheet_title')}
      control={documentControl}
      name="document"
      placeholder={translate(texts('document_placeholder'))}
      mask="CPF_CNPJ"
      autoCapitalize="none"
      testID="documentInput"
      onSubmitEditing={() => void onSaveDocumentNo()}
    >
      <Button testID="save_document" onPress={() => void onSaveDocumentNo()}>
        {texts('document_save_button')}
      </Button>
    </FieldSheet>
  );
}

/**
 * The address and remark sheets get the current values, so that they start from what the summary
 * shows.
 */
export function SummarySheets() {
  const { openSheet, onCloseSheet, address, onChangeAddress, remark, onSaveRemark } = useCartSummary();
  return (
    <>
      <AddressBottomSheet
        saveOnCache={false}
        isOpen={openSheet === 'address'}
        current={address}
        onChange={onChangeAddress}
        onClose={() => onCloseSheet('address')}
      />
      <DocumentSheet />
      <RemarkSheet
        isOpen={openSheet === 'remark'}
        onClose={() => onCloseSheet('remark')}
        remark={remark}
        onSave={onSaveRemark}
        placeholder={translate(texts('remark_placeholder'))}
      />
    </>
  );
}
