import { useRouter } from '~/navigation/useRouter';
import { loginPath } from './loginPath';

/**
 * Opens the login. `goOn` is what the guest wanted to do. The storefront, whose login opens over the page, runs it
 * afterwards; in the app the customer presses again.
 */
export function useOpenLogin(): (goOn?: () => void) => void {
  const { push } = useRouter();
  return () => push(loginPath);
}
