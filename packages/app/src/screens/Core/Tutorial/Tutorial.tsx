/*
 * Puts the slides into a pager and hangs the closing buttons on the last one. The outer component
 * supplies the context, and the inner one reads it, which is why they are two. The header is
 * hidden on a first visit and offers a way back on later ones.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { SafeAreaView } from '~/components/kit/SafeAreaView/SafeAreaView';
import { Swiper } from '~/components/kit/Swiper/Swiper';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { ChooseAction } from './ChooseAction';
import { TutorialProvider, useTutorial } from './TutorialProvider';

/** Introduces the app in a few slides. On the first start, the last one asks how the customer wants to shop. */
export const TutorialComponent = () => (
  <TutorialProvider>
    <TutorialScreen />
  </TutorialProvider>
);

function TutorialScreen() {
  // `steps` is empty while the slides load. After that it holds at least one slide, so there is
  // always a last one to carry the buttons.
  const { isFirstTime, steps, loading, currentStepIndex } = useTutorial();
  const { back } = useNavigator();
  const { isOnline } = useConnection();
  const { composition } = useTheme().colors.client;
  const dotColor = useColorScheme().composeClientColors({ colorScheme: composition })?.backgroundColor;

  useGoBack(back, { hideBackButton: isFirstTime, backButtonColor: 'black' });
  const navigation = useNavigation();
  // A layout effect sets the header before the screen is painted, so it doesn't flash up on a
  // first visit.
  useLayoutEffect(
    // with null, iPhones would show the route's name
    () => navigation.setOptions({ headerShown: !isFirstTime, headerTitle: () => <></> }),
    [navigation, isFirstTime],
  );

  // kept, because the pager starts over with each new list
  const slides = useMemo(
    () => steps.map((step) => ({ ...step, addInContent: step === steps.at(-1) && <ChooseAction /> })),
    [steps],
  );
  // Compares with false, so a connection state that isn't known yet doesn't hide the slides. It
  // stands below the hooks, which must run on every render.
  if (isOnline === false) return <NoConnection />;
  return (
    <SafeAreaView backgroundColor="white">
      <Swiper
        steps={slides}
        loading={loading}
        from={currentStepIndex}
        controlsProps={{
          dotsTouchable: true,
          dotActiveStyle: { backgroundColor: dotColor },
          prevPos: false,
          nextPos: false,
        }}
      />
    </SafeAreaView>
  );
}
