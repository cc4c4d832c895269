/*
 * Draws an outside site under a status bar in the client's colours, with a spinner until the hook
 * delivers an address. The hook owns the state: the web view reports to it through
 * `onNavigationChanged`, while the back action and the header button call its handlers. Both can
 * end in the same confirmation sheet, and only the sheet's confirm button starts `onConfirmExit`.
 */
import { useLayoutEffect } from 'react';
import { Screen } from '~/components/frame/Screen/Screen';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { useNavigation } from '~/navigation/library';
import { WebSite } from '~/platform/webSite/WebSite';
import { useExternalSite } from './useExternalSite';

/** Shows a web site that the retailer links to, inside the app. */
export function ExternalSite() {
  const site = useExternalSite();
  const { siteUrl, webViewRef, onExit, onNavigationChanged } = site;
  const navigation = useNavigation();
  // Back is handed to the hook, which steps back inside the site or, if it can't, asks for
  // confirmation. Neither of these closes the screen.
  useGoBack(site.navigateBack, { staysOnScreen: true });
  // A layout effect sets the button before the first paint, so the header isn't seen without it.
  // The `onExit` of the first render stays valid because it calls nothing but a state setter,
  // which React keeps the same.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (
          <IconButton
            label="screen.external_site.exit_button"
            color="client.primary.color"
            LabelProps={{ fontWeight: '700' }}
            onPress={onExit}
          />
        ),
      }),
    // oxlint-disable-next-line react/exhaustive-deps -- `onExit` only opens a sheet
    [navigation],
  );
  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
      {siteUrl ? (
        <WebSite ref={webViewRef} address={siteUrl} label={siteUrl} onLoad={onNavigationChanged} />
      ) : (
        <Container flex={1} justifyContent="center">
          <Spinner size="large" />
        </Container>
      )}
      <ExitConfirmSheet {...site} />
    </Screen>
  );
}

/**
 * Derived from the hook, so a member renamed there fails to compile here.
 */
type ExitConfirmSheetProps = Pick<
  ReturnType<typeof useExternalSite>,
  'openExitConfirmSheet' | 'onCloseConfirmSheet' | 'onConfirmExit'
>;

const sheet = textsIn('screen.external_site.exit_confirmation_sheet');

/**
 * Dismissing the sheet and pressing cancel share one handler, so both count as staying.
 * `onConfirmExit` is asynchronous, and `void` drops its promise because the button doesn't wait
 * for it.
 */
const ExitConfirmSheet = ({ openExitConfirmSheet, ...answers }: ExitConfirmSheetProps) => (
  <ContentSheet open={openExitConfirmSheet} onClose={answers.onCloseConfirmSheet} title={sheet('title')}>
    <Container alignItems="center" gap="t4">
      <AwesomeIcon icon="triangle-exclamation" size="4xl" color="danger.color" />
      <Text fontSize="md" textAlign="center">
        {sheet('text')}
      </Text>
    </Container>
    <Container flexDirection="row" gap="t2" mt="t5">
      <Button flex={1} variant="cancel" onPress={answers.onCloseConfirmSheet}>
        {sheet('cancel_button')}
      </Button>
      <Button flex={1} variant="primary" onPress={() => void answers.onConfirmExit()}>
        {sheet('confirm_button')}
      </Button>
    </Container>
  </ContentSheet>
);
