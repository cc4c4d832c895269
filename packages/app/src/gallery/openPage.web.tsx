import { lazy, Suspense, type ComponentType } from 'react';
import { isForDevelopment } from '~/platform/buildValues.web';
import { hideSplashScreen } from '~/platform/splashScreen';
import { pages } from './pages';

/** The gallery page that the address names, such as /kit/core. A build for a single retailer has no gallery. */
export function openPage(): ComponentType | null {
  const name = location.pathname.match(/^\/kit\/([a-z-]+)/)?.[1];
  const load = name && isForDevelopment ? pages[name] : undefined;
  if (!load) return null;
  hideSplashScreen();
  const Page = lazy(load);
  return () => (
    <Suspense fallback={null}>
      <Page />
    </Suspense>
  );
}
