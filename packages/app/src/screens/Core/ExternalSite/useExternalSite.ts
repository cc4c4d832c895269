import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import type { CustomUrlType } from '~/graphql/enums';
import { useFetchCustomUrlMutation } from '~/graphql/contact/fetchCustomUrl';
import { useFetchCustomUrlWithCookiesMutation } from '~/graphql/contact/fetchCustomUrlWithCookies';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { pageAddress } from '~/platform/outsideAddress';
import { allowPosition } from '~/platform/webSite/allowPosition';
import { siteCookies } from '~/platform/webSite/siteCookies';
import type { WebSiteHandle } from '~/platform/webSite/types';

interface ExternalSiteParams {
  /** The address to open, unless the gateway knows one for the partner. */
  uri: string;
  /** A partner whose site knows the customer, or may. */
  customUrl: CustomUrlType | null;
}

const positionTexts = 'screen.external_site.android_fine_location_permission';

/** Where the site begins: at a partner's the customer is logged in before the first page is asked for. */
function useSiteAddress(onFailure: () => void) {
  const { params } = useNavigator<ExternalSiteParams>();
  const [fetchAddress] = useFetchCustomUrlMutation();
  const [fetchSession] = useFetchCustomUrlWithCookiesMutation();
  const [siteUrl, setSiteUrl] = useState<string>();

  async function find() {
    const { uri, customUrl } = params ?? {};
    if (customUrl === 'TALVERO') {
      const { data } = await fetchAddress({ variables: { integrationType: customUrl } });
      return data?.fetchCustomUrl;
    }
    if (customUrl !== 'CARRINHO_CERTO' && customUrl !== 'VIP_COMMERCE') return uri;
    const { data } = await fetchSession({ variables: { integration_type: customUrl } });
    const { url, cookies } = data?.fetchCustomUrlWithCookies ?? {};
    const address = pageAddress(url);
    if (address) await siteCookies.set(address, 'sessionid', String(cookies?.sessionid ?? ''));
    return address;
  }

  const open = useEffectEvent(find);
  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    let isLeft = false;
    open().then(
      (address) => isLeft || setSiteUrl(pageAddress(address)),
      () => isLeft || fail(),
    );
    return () => {
      isLeft = true;
    };
  }, []);

  return { siteUrl, hasPartner: Boolean(params?.customUrl) };
}

/** A site of somebody else's, and the way out of it: nothing of it stays on the phone. */
export function useExternalSite() {
  const { back, navigateHome } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const webViewRef = useRef<WebSiteHandle>(null);
  const canGoBack = useRef(false);
  const [openExitConfirmSheet, setOpenExitConfirmSheet] = useState(false);

  const { siteUrl, hasPartner } = useSiteAddress(() => {
    navigateHome();
    showSnackbar(translate('errors.unexpected'), 'danger');
  });

  useEffect(() => {
    void allowPosition({
      title: translate(`${positionTexts}.title`),
      message: translate(`${positionTexts}.message`),
      buttonPositive: translate(`${positionTexts}.button_positive`),
    });
  }, []);

  return {
    siteUrl,
    webViewRef,
    openExitConfirmSheet,
    onNavigationChanged(can: boolean) {
      canGoBack.current = can;
    },
    navigateBack() {
      if (canGoBack.current) webViewRef.current?.goBack();
      else setOpenExitConfirmSheet(true);
    },
    onExit: () => setOpenExitConfirmSheet(true),
    onCloseConfirmSheet: () => setOpenExitConfirmSheet(false),
    async onConfirmExit() {
      setOpenExitConfirmSheet(false);
      if (hasPartner) await webViewRef.current?.empty();
      await siteCookies.clear().catch((error: unknown) => console.warn(error));
      back();
    },
  };
}
