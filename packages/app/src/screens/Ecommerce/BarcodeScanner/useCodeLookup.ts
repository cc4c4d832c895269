import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { client } from '~/client/client';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { PRODUCTS_LIST_QUERY } from '~/graphql/catalogue/productsList';
import { translate } from '~/i18n/translate';
import { StackActions, useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';

/** Milliseconds without a code until the customer gets a hint. */
const hintDelay = 30_000;
/** The camera reads a code many times a second. One without a result is looked up again after so many milliseconds. */
const retryDelay = 4000;

/** Loads at most two products, which is enough to know whether there are none, one or several. */
async function findProducts(code: string) {
  const { data } = await client.query({
    query: PRODUCTS_LIST_QUERY,
    variables: { page: 1, pageSize: 2, storeId: selectedStoreIdReactiveVar() ?? '', search: code },
    fetchPolicy: 'network-only',
  });
  return data?.ecommerceProducts?.products ?? [];
}

/** Looks up a barcode, and opens its product or a list of several. */
export function useCodeLookup() {
  const navigation = useNavigation();
  const { navigate, push } = useNavigator();
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const [code, setCode] = useState('');
  /** The code that is being looked up, or that had no result a moment ago. */
  const lastCode = useRef('');
  /** The typed code that is being looked up. */
  const typedCode = useRef('');
  const retryTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      lastCode.current = '';
      clearTimeout(retryTimer.current);
    },
    [],
  );

  const giveHint = useEffectEvent(() =>
    showSnackbar(translate('screen.barcode_scanner.not_found'), 'danger'),
  );
  useEffect(() => {
    if (code) return;
    const timer = setTimeout(() => giveHint(), hintDelay);
    return () => clearTimeout(timer);
  }, [code]);

  async function lookUp(text: string) {
    clearTimeout(retryTimer.current);
    lastCode.current = text;
    setCode(text);
    const isLatest = () => lastCode.current === text;
    try {
      const [product, another] = await findProducts(text);
      if (!isLatest()) return;
      if (product) hideSnackbar();
      if (another) {
        navigate('tab_menu', { screen: 'tab_home' });
        push('search', { q: text });
      } else if (product) {
        const { id, slug } = product;
        navigation.dispatch(StackActions.replace('product_details', { id, slug }));
      } else if (selectedStoreIdReactiveVar())
        showSnackbar(translate('screen.barcode_scanner.not_found_scan', { code: text }), 'warning');
      else showSnackbar(translate('component.missing_place.store'), 'warning');
    } catch {
      if (isLatest()) showSnackbar(translate('screen.barcode_scanner.error_scan', { code: text }), 'danger');
    }
    if (!isLatest()) return;
    setCode('');
    retryTimer.current = setTimeout(() => (lastCode.current = ''), retryDelay);
  }

  return {
    isLookingUp: Boolean(code),
    async onType(text: string) {
      typedCode.current = text;
      await lookUp(text);
      if (typedCode.current === text) typedCode.current = '';
    },
    /** Ignores the code that the camera still sees while a typed one is looked up. */
    onScan: (text: string) => {
      if (!typedCode.current && text !== lastCode.current) void lookUp(text);
    },
  };
}
