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

/** What the storefront shows in its own way. */
const ownPages: Partial<Record<RouteName, typeof AuthPage>> = { auth: AuthPage, register: AuthPage };

/** A screen of the app as a page. Its code comes in the browser: what it shows is one customer's own. */
export function AppScreenPage() {
  const { route } = usePage();
  const Page = ownPages[route.name as RouteName] ?? AppScreen;
  return <Page key={JSON.stringify(route)} />;
}

function AppScreen() {
  const { screen: Screen, stack } = routerMap[usePage().route.name as RouteName];
  const { title, headerTitle, headerRight } = usePageOptions();
  /** Whose session the browser holds: before that everybody would count as a guest. */
  const isKnown = useRestored();
  const isFilled = useFilledCart();
  if (!Screen) return null;

  const heading = headerTitle ?? title ?? (stack.title && textOf(stack.title));
  return (
    <PagePanel
      title={typeof heading === 'string' && heading.trim() ? heading : undefined}
      end={headerRight?.()}
    >
      {isKnown && isFilled ? <Screen /> : null}
    </PagePanel>
  );
}
