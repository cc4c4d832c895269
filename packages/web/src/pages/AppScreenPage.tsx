import { useRestored } from '~/client/restored';
import { textOf } from '~/components/kit/Text/Text';
import { routerMap } from '~/router/routerMap';
import { usePageOptions } from '../navigation/SiteNavigation';
import { usePage } from '../shell/PageContext';
import { useFilledCart } from './useFilledCart';

/** A screen of the app as a page. Its code comes in the browser: what it shows is one customer's own. */
export const AppScreenPage = () => <AppScreen key={JSON.stringify(usePage().route)} />;

function AppScreen() {
  const { name } = usePage().route;
  const { title, headerTitle, headerRight } = usePageOptions();
  /** Whose session the browser holds: before that everybody would count as a guest. */
  const isKnown = useRestored();
  useFilledCart();
  const { screen: Screen, stack } = routerMap[name as keyof typeof routerMap];
  const heading = headerTitle ?? title ?? (stack.title && textOf(stack.title));
  if (!Screen) return null;
  return (
    <div className="panel">
      {typeof heading === 'string' && heading.trim() ? (
        <header>
          <h1>{heading}</h1>
          {headerRight?.()}
        </header>
      ) : null}
      {isKnown ? <Screen /> : null}
    </div>
  );
}
