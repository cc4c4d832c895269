import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';

/**
 * Opens the home of the shop or the club once a store or unit has been chosen on the calling screen. Returns a function
 * that opens it at once. The calling screen can stay open behind the home, so it ignores choices that the customer
 * makes elsewhere later, for example in the cart.
 */
export function useHomeOfChoice(tab: 'tab_home' | 'tab_club_home', chosenId: string | undefined) {
  const navigation = useNavigation();
  const { navigate } = useNavigator();
  const openHome = () => navigate('tab_menu', { screen: tab });

  const follow = useEffectEvent(() => {
    if (navigation.isFocused()) openHome();
  });
  useEffect(() => {
    if (chosenId) follow();
  }, [chosenId]);

  return openHome;
}
