import type { RouteName } from '~/navigation/routeNames';
import { useNavigator } from '~/navigation/useNavigator';
import { useRouter } from '~/navigation/useRouter';

/** Who was sent here to complete their data goes on; everybody else goes back. */
export function useAfterSaving() {
  const { params, back } = useNavigator<{ redirect: RouteName }>();
  const { push, removeFromHistory } = useRouter();
  return () => {
    if (!params?.redirect) return back();
    push(`/${params.redirect}`);
    removeFromHistory('my_profile');
  };
}
