/*
 * Shows the rules document whose address arrives in the route's params, or an error screen in its
 * place. The address has to pass `isDocument` before the `PdfView` is mounted, so a refused one is
 * not loaded. An error from the view switches to the error screen through `hasFailed`.
 */
import { useState } from 'react';
import { Screen } from '~/components/frame/Screen/Screen';
import { Button } from '~/components/kit/Button/Button';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { PdfView } from '~/platform/PdfView';
import { isDocument } from './isDocument';

/** The document with a raffle's full rules. */
export function RaffleRulesWebView() {
  const { url = '' } = useNavigator<'raffle_rules_web_view'>().params ?? {};
  // Setting this unmounts the `PdfView`. The button clears it again, which mounts a new view and
  // so starts a new load for an address that passes the check.
  const [hasFailed, setFailed] = useState(false);
  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
      {hasFailed || !isDocument(url) ? (
        <NegativeScreen
          bg={null}
          iconProps={{ icon: 'triangle-exclamation', size: '5xl' }}
          title="screen.raffle.web_view.bad_request"
          afterComponent={<Button onPress={() => setFailed(false)}>error.try_again</Button>}
        />
      ) : (
        <PdfView
          uri={url}
          title={translate('screen.raffle.web_view.title')}
          onError={() => setFailed(true)}
        />
      )}
    </Screen>
  );
}
