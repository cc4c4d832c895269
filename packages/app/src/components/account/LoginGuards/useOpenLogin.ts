import { useRouter } from '~/navigation/useRouter';
import { loginPath } from './loginPath';

/** Leads a guest to the login. What they wanted (`goOn`) follows by itself only where the screen stays open behind it. */
export function useOpenLogin(): (goOn?: () => void) => void {
  const { push } = useRouter();
  return () => push(loginPath);
}
