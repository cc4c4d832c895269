import { BottomSheet } from '~/components/kit/BottomSheet/BottomSheet';
import { Button } from '~/components/kit/Button/Button';
import { TermsText } from './TermsText';
import {
  useTermsConditionsBottomSheet,
  type TermsConditionsBottomSheetProps,
} from './useTermsConditionsBottomSheet';

/** The terms of the shop or the club. If they have to be accepted, the button is locked until their end was in view. */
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
      // customers may close terms that they only read, or that a screen asks for in the course of something else
      isClosable={!agreementRequired || Boolean(props.action)}
    >
      <TermsText onEndReached={onEndReached}>{agreementTerms}</TermsText>
      <Button testID="termsReadAndAgree" my={20} size="lg" disabled={!canAccept} onPress={onAccept}>
        {agreementRequired ? 'screen.home.terms_condiction_confirm' : 'screen.home.close_terms_condiction'}
      </Button>
    </BottomSheet>
  );
}
