import Router from 'next/router';
import {
  createContext,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import { whenTokensStored } from '~/client/keepTokens';
import { NavigationContext, NavigationRouteContext } from '~/navigation/library.site';
import type { RouteName } from '~/navigation/routeNames';
import { SiteAddresses } from '~/navigation/useLink.site';
import { addressOf } from './addressOf';
import { isFirstPage, noteFirstPage } from './firstPage';
import { goBack, pathBefore } from './goingBack';
import { replacePage } from './scrollPlace';
import { storePath } from './storePaths';
import { useSiteLinks } from './useSiteLinks';

type SiteNavigationProps = PropsWithChildren<{
  slug: string;
  route: { name: string; params: Record<string, string> };
}>;

type Target = { name: RouteName; params?: object };
type Action = { type: string; payload?: Target & { routes?: Target[] } };

/** Some screens compute their action from the app's history of screens. */
type HistoryChange = (state: { routes: Target[]; index: number }) => Action;

/** The options with which a screen of the app fills its header. */
interface HeaderOptions {
  title?: string;
  headerTitle?: string | (() => ReactNode);
  headerRight?: (colors: { tintColor?: string }) => ReactNode;
}

const PageOptions = createContext<HeaderOptions>({});
export const usePageOptions = () => useContext(PageOptions);

type Listener = () => void;

/** Calls the listener when the customer follows a link or goes back. */
const onLeave = (listener: Listener) => {
  Router.events.on('routeChangeStart', listener);
  return () => Router.events.off('routeChangeStart', listener);
};

/** Lets the app's screens navigate as in the app: each page is one screen, and opening a screen opens its address. */
export function SiteNavigation({ slug, route, children }: SiteNavigationProps) {
  useSiteLinks();
  useEffect(noteFirstPage, []);
  const [header, setHeader] = useState<{ route: object; options: HeaderOptions }>({ route, options: {} });

  const navigation = useMemo(() => {
    /** A sheet that stays open asks for it while the page first renders, before any effect has run. */
    let isLeft = false;
    /** Whether the next page takes the place of this one in the history. */
    let isRemoved = false;

    /**
     * In the app a screen can remove any screen from the history. In a browser only the current page can be removed, by
     * replacing it with the next one.
     */
    const changeHistory = (change: HistoryChange) => {
      const kept = change({ routes: [{ name: route.name as RouteName }], index: 0 }).payload?.routes;
      isRemoved = !kept?.length;
    };

    const open = async (address: string) => {
      await null; // a screen opens the next one first, and then removes itself from the history
      if (isRemoved && address === pathBefore()) goBack(); // otherwise that page would come twice
      else if (isRemoved) replacePage(address);
      else void Router.push(address);
    };

    const dispatch = (action: Action | HistoryChange) => {
      if (typeof action === 'function') return changeHistory(action);
      const target = action.payload?.routes?.at(-1) ?? action.payload;
      const address = target?.name && addressOf(slug, target.name, target.params);
      if (address) void open(address);
      else console.warn(`The shop has no page for "${target?.name}"`);
    };
    return {
      dispatch,
      async goBack() {
        await whenTokensStored(); // the web server shows customers' pages only to a browser with a token
        if (isFirstPage()) replacePage(storePath(slug));
        else goBack();
      },
      canGoBack: () => true,
      isFocused: () => !isLeft,
      /** Returns the function that leaves the page. */
      enter() {
        isLeft = false;
        return () => {
          isLeft = true;
        };
      },
      addListener: (event: string, listener: Listener) => (event === 'blur' ? onLeave(listener) : () => {}),
      setOptions: (options: HeaderOptions) =>
        setHeader((last) => ({
          route,
          options: last.route === route ? { ...last.options, ...options } : options,
        })),
    };
  }, [slug, route]);
  useLayoutEffect(() => navigation.enter(), [navigation]);

  const addresses = useMemo(() => addressOf.bind(null, slug), [slug]);
  const page = useMemo(() => ({ key: route.name, ...route }), [route]);
  return (
    <SiteAddresses value={addresses}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={page}>
          <PageOptions value={header.route === route ? header.options : {}}>{children}</PageOptions>
        </NavigationRouteContext>
      </NavigationContext>
    </SiteAddresses>
  );
}
