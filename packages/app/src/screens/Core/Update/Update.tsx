/*
 * Shows a title, a message and one button that opens the store's address from the app's update
 * check. It also hides the splash screen itself, once it is mounted.
 */
import { useEffect } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Screen } from '~/components/frame/Screen/Screen';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { openAddress } from '~/platform/openAddress';
import { hideSplashScreen } from '~/platform/splashScreen';
import { space } from '~/theme/tokens';

/** Replaces the app when it is too old for the gateway. */
export function Update() {
  const { updateCheck } = useApp();
  // The empty list makes this run on mount and not on later renders.
  useEffect(hideSplashScreen, []);
  // flexGrow on the scroll content and the empty Container before the button work together: the
  // Container takes the free height and pushes the button to the bottom. Without either of them
  // the button would follow the message directly.
  return (
    <Screen
      backgroundColor="white"
      ScrollViewProps={{ contentContainerStyle: { flexGrow: 1, padding: space.t4 } }}
    >
      <Container flex={1}>
        <Text role="heading" fontSize="2xl" lineHeight="36px" fontWeight="600">
          screen.update.title
        </Text>
        <Separator mt="8px" mb="20px" />
        <Text fontSize="md" lineHeight="21px">
          screen.update.message
        </Text>
        <Container flexGrow={1} />
        <Button testID="update_button" onPress={() => openAddress(updateCheck?.store_url)}>
          screen.update.button
        </Button>
      </Container>
    </Screen>
  );
}
