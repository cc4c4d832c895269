import { useLayoutEffect, useRef, type DependencyList } from 'react';
import { useNavigation } from '~/navigation/library';
import { useOnFocus } from '~/navigation/useOnFocus';
import { onBackKey } from '~/platform/backKey';
import type { ColorValue } from '~/theme/colors';
import { BackButton } from './BackButton';

interface GoBackOptions {
  hideBackButton?: boolean;
  /** Going back leads to an earlier step of the same screen. Otherwise there's no button where nothing lies behind. */
  staysOnScreen?: boolean;
  backButtonColor?: ColorValue;
  /** What the header's button depends on besides its action, which is always the latest. */
  dependencies?: DependencyList;
  /** Runs for the phone's back key while the button is hidden. */
  callbackWhenDisabled?: () => void;
}

/** Makes going back the calling screen's own affair: in its header, and with the phone's back key. */
export function useGoBack(
  onPress: () => void,
  {
    hideBackButton = false,
    staysOnScreen = false,
    backButtonColor = 'client.primary.color',
    dependencies = [],
    callbackWhenDisabled,
  }: GoBackOptions = {},
) {
  const navigation = useNavigation();
  const latest = useRef({ onPress, callbackWhenDisabled });
  useLayoutEffect(() => {
    latest.current = { onPress, callbackWhenDisabled };
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: false,
      headerBackVisible: false,
      headerLeft: ({ canGoBack = true }: { canGoBack?: boolean }) =>
        !hideBackButton &&
        (canGoBack || staysOnScreen) && (
          <BackButton tintColor={backButtonColor} onPress={() => latest.current.onPress()} />
        ),
    });
    // oxlint-disable-next-line react/exhaustive-deps -- the caller's own list
  }, [navigation, hideBackButton, staysOnScreen, backButtonColor, ...dependencies]);

  useOnFocus(() => {
    const leavesApp = !hideBackButton && !staysOnScreen && !navigation.canGoBack();
    if (leavesApp) return undefined;
    return onBackKey(() => {
      const action = hideBackButton ? latest.current.callbackWhenDisabled : latest.current.onPress;
      action?.();
    });
  }, [navigation, hideBackButton, staysOnScreen]);
}
