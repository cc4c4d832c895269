import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { PlacePicker } from '~/components/store/PlacePicker/PlacePicker';
import { useNavigator } from '~/navigation/useNavigator';
import { useSelectUnit } from './useSelectUnit';

/** Asks for the club unit whose offers, points and coupons the app shows. */
export function SelectUnit() {
  const { back } = useNavigator();
  const units = useSelectUnit();
  const { isAtStart, stepBack } = units.picker;
  useGoBack(() => stepBack() || back(), { backButtonColor: 'black', staysOnScreen: !isAtStart });
  return <PlacePicker {...units} searchTestID="search" />;
}
