import { useNavigation } from '@react-navigation/native';
import { Button } from '../../../components/Button/Button';
import { NegativeScreen } from '../../../components/NegativeScreen/NegativeScreen';
import { Screen } from '../../../components/Screen/Screen';
import { useNavigator } from '../../../hooks/useNavigator';

/** Stands where a route has no screen of its own yet. */
export function ComingSoon() {
  const { canGoBack } = useNavigation();
  const { back } = useNavigator();
  return (
    <Screen noScroll noScrollContentPadding="t0" backgroundColor="white">
      <NegativeScreen
        iconProps={{ icon: 'store', size: '5xl' }}
        title="screen.unavailable.title"
        subtitle="screen.unavailable.subtitle"
        afterComponent={
          canGoBack() && (
            <Button mt="t8" onPress={back}>
              component.button.back
            </Button>
          )
        }
      />
    </Screen>
  );
}
