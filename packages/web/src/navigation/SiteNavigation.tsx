import Router from 'next/router';
import { useMemo, type PropsWithChildren } from 'react';
import { NavigationContext, NavigationRouteContext } from '~/navigation/library.site';
import type { RouteName } from '~/navigation/routeNames';
import { SiteAddresses } from '~/navigation/useLink.site';
import { addressOf } from './addressOf';
import { useSiteLinks } from './useSiteLinks';

type SiteNavigationProps = PropsWithChildren<{
  slug: string;
  route: { name: string; params: Record<string, string> };
}>;

type Action = { type: string; payload?: { name: RouteName; params?: object } };

const nothing = () => {};

/** To the app's screens a page is a screen, and to open another is to go to its address. */
export function SiteNavigation({ slug, route, children }: SiteNavigationProps) {
  useSiteLinks();
  const navigation = useMemo(
    () => ({
      dispatch({ payload }: Action) {
        const address = payload?.name && addressOf(slug, payload.name, payload.params);
        if (address) void Router.push(address);
      },
      goBack: () => Router.back(),
      canGoBack: () => true,
      isFocused: () => true,
      addListener: () => nothing,
      setOptions: nothing,
    }),
    [slug],
  );
  const addresses = useMemo(() => addressOf.bind(null, slug), [slug]);
  const page = useMemo(() => ({ key: route.name, ...route }), [route]);
  return (
    <SiteAddresses value={addresses}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={page}>{children}</NavigationRouteContext>
      </NavigationContext>
    </SiteAddresses>
  );
}
