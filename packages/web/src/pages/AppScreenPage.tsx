import dynamic from 'next/dynamic';
import { useRestored } from '~/client/restored';
import { textOf } from '~/components/kit/Text/Text';
import type { RouteName } from '~/navigation/routeNames';
import { routerMap } from '~/router/routerMap';
import { usePageOptions } from '../navigation/SiteNavigation';
import { usePage } from '../shell/PageContext';
import { PagePanel } from './PagePanel';
import { useFilledCart } from './useFilledCart';

const AuthPage = dynamic(async () => (await import('../auth/AuthPage')).AuthPage);

/** The routes for which the storefront has a page of its own instead of the app's screen. */
const ownPages: Partial<Record<RouteName, typeof AuthPage>> = { auth: AuthPage, register: AuthPage };

/** Shows a screen of the app as a page. Only the browser renders the screen, because it shows one customer's data. */
export function AppScreenPage() {
  const { route } = usePage();
  const Page = ownPages[route.name as RouteName] ?? AppScreen;
  return <Page key={JSON.stringify(route)} />;
}

function AppScreen() {
  const { screen: Screen, stack } = routerMap[usePage().route.name as RouteName];
  const { title, headerTitle, headerRight } = usePageOptions();
  /** Until the session is restored, the screen would take every customer for a guest. */
  const isSessionRestored = useRestored();
  const isFilled = useFilledCart();
  if (!Screen) return null;

  const heading = headerTitle ?? title ?? (stack.title && textOf(stack.title));
  return (
    <PagePanel
      title={typeof heading === 'string' && heading.trim() ? heading : undefined}
      end={headerRight?.({})}
    >
      {isSessionRestored && isFilled ? <Screen /> : Screen.Placeholder && <Screen.Placeholder />}
    </PagePanel>
  );
}
