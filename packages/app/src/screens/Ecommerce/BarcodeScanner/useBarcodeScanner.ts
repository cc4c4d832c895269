/*
 * Joins the sheets, the form for a typed code and the lookup into the state of the scanner screen.
 * Scanned and typed codes both end in useCodeLookup, but by separate ways, because a typed one
 * takes precedence over the camera.
 */
import { useForm } from 'react-hook-form';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { useFreshMessages } from '~/hooks/useFreshMessages';
import { translate } from '~/i18n/translate';
import { isOn } from '~/navigation/routeParams';
import { useNavigator } from '~/navigation/useNavigator';
import { useCodeLookup } from './useCodeLookup';

export function useBarcodeScanner() {
  const { params } = useNavigator<'barcode_scanner'>();
  const { isLookingUp, onType, onScan } = useCodeLookup();
  const { showSnackbar } = useSnackBar();
  // The route can ask for the sheet to be open from the start.
  const { openSheet, open, close } = useOpenSheet<'code' | 'info'>(isOn(params?.typed) ? 'code' : undefined);
  const { control, handleSubmit, reset } = useForm({ defaultValues: { currentSearch: '' } });

  const onSubmit = useFreshMessages(
    handleSubmit(async ({ currentSearch }) => {
      const code = currentSearch.trim();
      // A text of nothing but spaces counts as empty. The sheet stays open so that the customer
      // can type a code.
      if (!code) return showSnackbar(translate('screen.barcode_scanner.search_rules_empty'), 'danger');
      close('code');
      reset();
      await onType(code);
    }),
  );

  return {
    control,
    openSheet,
    open,
    close,
    isLookingUp,
    /** Ignores codes that the camera sees while a sheet is open. */
    onScan: (code: string) => openSheet || onScan(code),
    onSubmit,
  };
}
