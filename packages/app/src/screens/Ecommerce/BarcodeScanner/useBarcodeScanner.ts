import { useForm } from 'react-hook-form';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { useCodeLookup } from './useCodeLookup';

export function useBarcodeScanner() {
  const { params } = useNavigator<'barcode_scanner'>();
  const { isLookingUp, lookUp, onScan } = useCodeLookup();
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const { openSheet, open, close } = useOpenSheet<'code' | 'info'>(params?.typed ? 'code' : undefined);
  const { control, handleSubmit, reset } = useForm({ defaultValues: { currentSearch: '' } });

  return {
    control,
    openSheet,
    open,
    close,
    isLookingUp,
    /** Ignores codes that the camera sees while a sheet is open. */
    onScan: (code: string) => openSheet || onScan(code),
    onSubmit: handleSubmit(({ currentSearch }) => {
      const code = currentSearch.trim();
      if (!code) return showSnackbar(translate('screen.barcode_scanner.search_rules_empty'), 'danger');
      hideSnackbar();
      close('code');
      reset();
      lookUp(code);
    }),
  };
}
