import { useNavigator } from '~/navigation/useNavigator';
import { useRouter } from '~/navigation/useRouter';

/** Customers who were sent here to complete their data go on to the next screen. All others go back. */
export function useAfterSaving() {
  const { params, back } = useNavigator<'my_profile'>();
  const { push, removeFromHistory } = useRouter();
  return () => {
    if (!params?.redirect) return back();
    push(`/${params.redirect}`);
    removeFromHistory('my_profile');
  };
}
