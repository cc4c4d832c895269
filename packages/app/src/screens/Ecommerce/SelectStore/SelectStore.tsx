/*
 * Lets a customer choose a store among those found for the route's address. StoresComponent reads
 * the route's parameters and mounts Stores afresh whenever one of them changes. Stores takes the
 * picker, the choice handler and the loading state from useStores, hands them to PlacePicker, and
 * adds the text and the pick-up offer for an empty result.
 */
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { PlacePicker } from '~/components/store/PlacePicker/PlacePicker';
import { useNavigator } from '~/navigation/useNavigator';
import { translate } from '~/i18n/translate';
import { masks } from '~/utils/masks';
import { PickUpInstead } from './PickUpInstead';
import type { StoresParams } from './storesVariables';
import { useStores } from './useStores';

function emptyMessage({ type, postalCode = '' }: StoresParams) {
  if (type === 'coord') return translate('screen.select_store.empty_location');
  if (type !== 'postalCode') return undefined;
  return translate('screen.select_store.empty_postal_code', { code: masks.cep(postalCode) });
}

/** The screen where a customer chooses a store. */
export function StoresComponent() {
  const { params = {} } = useNavigator<'select_store'>();
  // the route can be opened for another address while the screen is still mounted
  return <Stores key={JSON.stringify(params)} {...params} />;
}

function Stores(params: StoresParams) {
  const { back } = useNavigator();
  const stores = useStores(params);
  const { isAtStart, stepBack } = stores.picker;
  // Going back first undoes a step inside the picker. Only when stepBack returns a falsy value
  // does the navigator leave the screen.
  useGoBack(() => stepBack() || back(), { backButtonColor: 'black', staysOnScreen: !isAtStart });

  return (
    <PlacePicker
      {...stores}
      searchTestID={translate('accessibility.screen.select_store.components.search')}
      emptyMessage={emptyMessage(params)}
      afterEmpty={params.type && <PickUpInstead firstTime={params.firstTime} />}
    />
  );
}
