import type { PropsWithChildren } from 'react';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { ColorValue } from '~/theme/colors';
import { useHeaderColors } from '~/theme/colorScheme';

/** Nothing of a customer who leaves is there when another comes. */
export function MembersOnly({ bgStatusBar, children }: PropsWithChildren<{ bgStatusBar?: ColorValue }>) {
  const { isLoggedIn } = useConsumer();
  const { backgroundColor } = useHeaderColors();
  return isLoggedIn ? children : <NotLoggedInScreen bgStatusBar={bgStatusBar ?? backgroundColor} />;
}
