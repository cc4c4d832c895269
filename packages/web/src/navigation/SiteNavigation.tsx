import Router from 'next/router';
import {
  createContext,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import { whenTokensStored } from '~/client/keepTokens';
import { NavigationContext, NavigationRouteContext } from '~/navigation/library.site';
import type { RouteName } from '~/navigation/routeNames';
import { SiteAddresses } from '~/navigation/useLink.site';
import { addressOf } from './addressOf';
import { storePath } from './storePaths';
import { useSiteLinks } from './useSiteLinks';

type SiteNavigationProps = PropsWithChildren<{
  slug: string;
  route: { name: string; params: Record<string, string> };
}>;

type Target = { name: RouteName; params?: object };
type Action = { type: string; payload?: Target & { routes?: Target[] } };

type Change = (state: { routes: Target[]; index: number }) => Action;

/** What a screen of the app puts into its header. */
interface HeaderOptions {
  title?: string;
  headerTitle?: string | (() => ReactNode);
  headerRight?: () => ReactNode;
}

const PageOptions = createContext<HeaderOptions>({});
export const usePageOptions = () => useContext(PageOptions);

type Listener = () => void;

/** The page is left by a link, by going back, or with the whole tab. */
const onLeave = (listener: Listener) => {
  Router.events.on('routeChangeStart', listener);
  return () => Router.events.off('routeChangeStart', listener);
};
const nothing = () => {};

/** To the app's screens a page is a screen, and to open another is to go to its address. */
export function SiteNavigation({ slug, route, children }: SiteNavigationProps) {
  useSiteLinks();
  const [options, setOptions] = useState<{ of: object; given: HeaderOptions }>({ of: route, given: {} });
  const shown = useRef(route);
  useEffect(() => void (shown.current = route), [route]);

  const navigation = useMemo(() => {
    /** The page that is being opened. */
    let next: string | undefined;

    /** The browser's history is its own, but the page that a customer is leaving can still be taken out of it. */
    const rewrite = (change: Change) => {
      const left = change({ routes: [{ name: route.name as RouteName }], index: 0 }).payload?.routes;
      if (next && !left?.length) void Router.replace(next);
    };

    const open = (action: Action | Change) => {
      if (typeof action === 'function') return rewrite(action);
      const target = action.payload?.routes?.at(-1) ?? action.payload;
      const address = target?.name && addressOf(slug, target.name, target.params);
      next = address || undefined;
      if (address) void Router.push(address);
      else console.warn(`The shop has no page for "${target?.name}"`);
    };
    return {
      dispatch: open,
      // a page that was opened in a tab of its own has none before it
      async goBack() {
        await whenTokensStored(); // the web server shows a customer's page to nobody else
        if (window.history.length > 1) Router.back();
        else void Router.push(storePath(slug));
      },
      canGoBack: () => true,
      isFocused: () => shown.current === route,
      addListener: (event: string, listener: Listener) => (event === 'blur' ? onLeave(listener) : nothing),
      setOptions: (given: HeaderOptions) =>
        setOptions((last) => ({ of: route, given: { ...(last.of === route && last.given), ...given } })),
    };
  }, [slug, route]);

  const addresses = useMemo(() => addressOf.bind(null, slug), [slug]);
  const page = useMemo(() => ({ key: route.name, ...route }), [route]);
  return (
    <SiteAddresses value={addresses}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={page}>
          <PageOptions value={options.of === route ? options.given : {}}>{children}</PageOptions>
        </NavigationRouteContext>
      </NavigationContext>
    </SiteAddresses>
  );
}
