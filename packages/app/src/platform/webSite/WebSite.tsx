/*
 * Shows an address in a native web view and gives the parent a handle for going back and for
 * deleting stored data. Deleting is a round trip: `empty` keeps a resolver in a ref and injects a
 * script, the script posts a message from the page, and `onMessage` then calls the resolver.
 * Progress events tell the parent whether the view can go back.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { within } from '~/utils/timeLimit';
import { openAddress } from '../openAddress';
import { isPage } from '../outsideAddress';
import type { WebSiteProps } from './types';

/**
 * The injected script and `onMessage` share this text, so the answer is recognised among other
 * messages that a site may post.
 */
const clearedMessage = 'cleared';

/** Runs in the shown page. */
const clearScript = `(() => {
  try {
    localStorage.clear();
    sessionStorage.clear();
    for (const cookie of document.cookie.split(';'))
      document.cookie = cookie.split('=')[0] + '=;expires=' + new Date().toUTCString() + ';path=/';
  } catch {}
  window.ReactNativeWebView.postMessage('${clearedMessage}');
})(); true;`;

/** Milliseconds to wait for a page that doesn't answer. */
const timeLimit = 1000;

/** Shows another company's website inside the app. */
export function WebSite({ ref, address, label, onLoad }: WebSiteProps) {
  const page = useRef<WebView>(null);
  // Does nothing until `empty` puts a resolver here. It is a ref because a change needs no new
  // render.
  const onCleared = useRef(() => {});

  useImperativeHandle(ref, () => ({
    goBack: () => page.current?.goBack(),
    empty() {
      const answer = new Promise<void>((resolve) => {
        onCleared.current = resolve;
      });
      // The promise has run its callback by now, so the resolver is in place before the page can
      // answer.
      page.current?.injectJavaScript(clearScript);
      return within(timeLimit, answer);
    },
  }));

  return (
    <View aria-label={label} style={styles.fill}>
      <WebView
        ref={page}
        source={{ uri: address, headers: { isApp: 'yes' } }}
        // every address goes through the check below; by default the view would open unlisted schemes on the phone
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => {
          // Pages may load `about:blank` into themselves or their frames, so such addresses stay
          // in the view. Returning false stops the load after the address went to `openAddress`.
          if (isPage(url) || url.startsWith('about:')) return true;
          void openAddress(url);
          return false;
        }}
        geolocationEnabled
        thirdPartyCookiesEnabled
        allowsBackForwardNavigationGestures
        startInLoadingState
        onLoadProgress={({ nativeEvent }) => onLoad(nativeEvent.canGoBack)}
        onMessage={({ nativeEvent }) => nativeEvent.data === clearedMessage && onCleared.current()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
