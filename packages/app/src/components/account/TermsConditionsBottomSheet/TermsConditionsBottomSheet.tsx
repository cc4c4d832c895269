import { BottomSheet } from '~/components/kit/BottomSheet/BottomSheet';
import { Button } from '~/components/kit/Button/Button';
import { TermsText } from './TermsText';
import {
  useTermsConditionsBottomSheet,
  type TermsConditionsBottomSheetProps,
} from './useTermsConditionsBottomSheet';

/** The terms of one half of the app. Where they have to be accepted, only their end unlocks the button. */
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
      // who only reads them, or is asked on the way to something else, may turn back
      isClosable={!agreementRequired || Boolean(props.action)}
    >
      <TermsText onEndReached={onEndReached}>{agreementTerms}</TermsText>
      <Button testID="termsReadAndAgree" my={20} size="lg" disabled={!canAccept} onPress={onAccept}>
        {agreementRequired ? 'screen.home.terms_condiction_confirm' : 'screen.home.close_terms_condiction'}
      </Button>
    </BottomSheet>
  );
}
