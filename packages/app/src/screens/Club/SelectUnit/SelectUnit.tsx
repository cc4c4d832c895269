import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { PlacePicker } from '~/components/store/PlacePicker/PlacePicker';
import { useNavigator } from '~/navigation/useNavigator';
import { useSelectUnit } from './useSelectUnit';

/** The choice of the club unit whose offers, points and coupons the club shows. */
export function SelectUnit() {
  const { back } = useNavigator();
  const units = useSelectUnit();
  const { isAtStart, stepBack } = units.picker;
  useGoBack(() => stepBack() || back(), { backButtonColor: 'black', staysOnScreen: !isAtStart });
  return <PlacePicker {...units} searchTestID="search" />;
}
