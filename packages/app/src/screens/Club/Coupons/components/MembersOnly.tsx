import type { PropsWithChildren } from 'react';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { ColorValue } from '~/theme/colors';

/**
 * Shows its children to customers who are logged in. A logout unmounts them, so that the next customer sees nothing of
 * the last one's.
 */
export function MembersOnly({ bgStatusBar, children }: PropsWithChildren<{ bgStatusBar?: ColorValue }>) {
  return useConsumer().isLoggedIn ? children : <NotLoggedInScreen bgStatusBar={bgStatusBar} />;
}
