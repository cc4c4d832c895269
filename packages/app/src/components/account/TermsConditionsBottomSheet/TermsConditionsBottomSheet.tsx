import { BottomSheet } from '~/components/kit/BottomSheet/BottomSheet';
import { Button } from '~/components/kit/Button/Button';
import { TermsText } from './TermsText';
import {
  useTermsConditionsBottomSheet,
  type TermsConditionsBottomSheetProps,
} from './useTermsConditionsBottomSheet';

/** The terms of the shop or the club. Customers can accept them only once they have scrolled to their end. */
export function TermsConditionsBottomSheet(props: TermsConditionsBottomSheetProps) {
  const { agreementRequired = true } = props;
  const { agreementTerms, isOpen, canAccept, onEndReached, onAccept, close } =
    useTermsConditionsBottomSheet(props);
  if (!agreementTerms) return null;

  return (
    <BottomSheet
      open={isOpen}
      onClose={close}
      title="screen.home.terms_condiction_title"
      snapPoints={['95%']}
      // the sheet can be closed if the terms are only shown, or if the screen itself takes the agreement
      isClosable={!agreementRequired || Boolean(props.action)}
    >
      <TermsText onEndReached={onEndReached}>{agreementTerms}</TermsText>
      <Button
        testID="termsReadAndAgree"
        my={20}
        size="lg"
        disabled={!canAccept}
        needsLook={agreementRequired}
        onPress={onAccept}
      >
        {agreementRequired ? 'screen.home.terms_condiction_confirm' : 'screen.home.close_terms_condiction'}
      </Button>
    </BottomSheet>
  );
}
