import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';

/**
 * Opens the home of a half of the app once its store or unit is known, and answers how to open it at once. The screen
 * of the choice can stay beneath that home: what is chosen later, in the cart say, is none of its affair.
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
