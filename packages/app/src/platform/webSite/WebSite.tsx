import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { within } from '~/utils/within';
import { openAddress } from '../openAddress';
import { isPage } from '../outsideAddress';
import type { WebSiteProps } from './types';

const emptied = 'emptied';

/** Runs in the page. */
const emptying = `(() => {
  try {
    localStorage.clear();
    sessionStorage.clear();
    for (const cookie of document.cookie.split(';'))
      document.cookie = cookie.split('=')[0] + '=;expires=' + new Date().toUTCString() + ';path=/';
  } catch {}
  window.ReactNativeWebView.postMessage('${emptied}');
})(); true;`;

/** Milliseconds for a page that doesn't answer. */
const timeLimit = 1000;

/** Shows a site of somebody else's inside the app. */
export function WebSite({ ref, address, label, onLoad }: WebSiteProps) {
  const page = useRef<WebView>(null);
  const tellEmptied = useRef(() => {});

  useImperativeHandle(ref, () => ({
    goBack: () => page.current?.goBack(),
    empty() {
      const answer = new Promise<void>((resolve) => {
        tellEmptied.current = resolve;
      });
      page.current?.injectJavaScript(emptying);
      return within(timeLimit, answer);
    },
  }));

  return (
    <View aria-label={label} style={styles.fill}>
      <WebView
        ref={page}
        source={{ uri: address, headers: { isApp: 'yes' } }}
        // every address is asked about below: by itself the view would hand any other scheme to the phone
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => {
          if (isPage(url) || url.startsWith('about:')) return true;
          void openAddress(url);
          return false;
        }}
        geolocationEnabled
        thirdPartyCookiesEnabled
        allowsBackForwardNavigationGestures
        startInLoadingState
        onLoadProgress={({ nativeEvent }) => onLoad(nativeEvent.canGoBack)}
        onMessage={({ nativeEvent }) => nativeEvent.data === emptied && tellEmptied.current()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
