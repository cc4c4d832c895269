import { useLayoutEffect, useRef, type DependencyList } from 'react';
import { useNavigation } from '~/navigation/library';
import { useOnFocus } from '~/navigation/useOnFocus';
import { onBackKey } from '~/platform/backKey';
import type { ColorValue } from '~/theme/colors';
import { BackButton } from './BackButton';

interface GoBackOptions {
  hideBackButton?: boolean;
  /** Going back leads to an earlier step of the same screen, so the button shows even if no other screen came before. */
  staysOnScreen?: boolean;
  backButtonColor?: ColorValue;
  /** Values that redraw the header's button when they change. `onPress` needn't be among them: the latest one runs. */
  dependencies?: DependencyList;
  /** Runs when the phone's back key is pressed while the button is hidden. */
  callbackWhenDisabled?: () => void;
}

/** Runs `onPress` in place of going back, for the header's back button and the phone's back key. */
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
    // oxlint-disable-next-line react/exhaustive-deps -- the caller gives the list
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
