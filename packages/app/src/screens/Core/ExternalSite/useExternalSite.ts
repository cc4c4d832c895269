/*
 * Finds the address of an outside site, follows whether its web view can go back, and cleans up on
 * leaving. `useSiteAddress` looks once per mount and either yields an address or calls
 * `onFailure`, which goes home and shows a message. Leaving has a fixed order: close the sheet,
 * empty the web view for a partner, clear the cookies, then go back.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useFetchCustomUrlMutation } from '~/graphql/contact/fetchCustomUrl';
import { useFetchCustomUrlWithCookiesMutation } from '~/graphql/contact/fetchCustomUrlWithCookies';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { pageAddress } from '~/platform/outsideAddress';
import { allowPosition } from '~/platform/webSite/allowPosition';
import { siteCookies } from '~/platform/webSite/siteCookies';
import type { WebSiteHandle } from '~/platform/webSite/types';

const positionTexts = textsIn('screen.external_site.android_fine_location_permission');

/** The site's first address. For a partner, the cookie that logs the customer in is set before the first page loads. */
function useSiteAddress(onFailure: () => void) {
  const { params } = useNavigator<'external_site'>();
  const [fetchAddress] = useFetchCustomUrlMutation();
  const [fetchSession] = useFetchCustomUrlWithCookiesMutation();
  const [siteUrl, setSiteUrl] = useState<string>();

  // The route decides the source: 'TALVERO' asks for an address alone, the two session partners
  // bring a cookie as well, and any other or missing `customUrl` falls through to the `uri` of the
  // route.
  async function findAddress() {
    const { uri, customUrl } = params ?? {};
    if (customUrl === 'TALVERO') {
      const { data } = await fetchAddress({ variables: { integrationType: customUrl } });
      return data?.fetchCustomUrl;
    }
    if (customUrl !== 'CARRINHO_CERTO' && customUrl !== 'VIP_COMMERCE') return uri;
    const { data } = await fetchSession({ variables: { integration_type: customUrl } });
    const { url, cookies } = data?.fetchCustomUrlWithCookies ?? {};
    const address = pageAddress(url);
    // The await holds back the return, and with it the state change that mounts the web view. The
    // fallback matters because `String(undefined)` would store the word "undefined" as the
    // session.
    if (address) await siteCookies.set(address, 'sessionid', String(cookies?.sessionid ?? ''));
    return address;
  }

  // Effect events let the effect below run once and still call the functions of the latest render.
  // With the functions as dependencies, it would send the mutation again after a render.
  const start = useEffectEvent(findAddress);
  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    let isUnmounted = false;
    // An answer that comes after the customer has left must neither set state nor send them home
    // from another screen.
    start().then(
      (address) => isUnmounted || setSiteUrl(pageAddress(address)),
      () => isUnmounted || fail(),
    );
    return () => {
      isUnmounted = true;
    };
  }, []);

  // True for any non-empty `customUrl`, even one for which `findAddress` returns the plain `uri`.
  return { siteUrl, hasPartner: Boolean(params?.customUrl) };
}

/** Opens an outside site, and deletes what it has stored on the phone when the customer leaves. */
export function useExternalSite() {
  const { back, navigateHome } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const webViewRef = useRef<WebSiteHandle>(null);
  // A ref is enough: the value is read only when back is pressed, so a page change needs no new
  // render.
  const canGoBack = useRef(false);
  const [openExitConfirmSheet, setOpenExitConfirmSheet] = useState(false);

  const { siteUrl, hasPartner } = useSiteAddress(() => {
    navigateHome();
    showSnackbar(translate('errors.unexpected'), 'danger');
  });

  useEffect(() => {
    void allowPosition({
      title: translate(positionTexts('title')),
      message: translate(positionTexts('message')),
      buttonPositive: translate(positionTexts('button_positive')),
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
    // The web view must be emptied before `back`, while its ref still points to it. A failure to
    // clear the cookies is only logged, so it doesn't keep the customer on the screen.
    async onConfirmExit() {
      setOpenExitConfirmSheet(false);
      if (hasPartner) await webViewRef.current?.empty();
      await siteCookies.clear().catch((error: unknown) => console.warn(error));
      back();
    },
  };
}
