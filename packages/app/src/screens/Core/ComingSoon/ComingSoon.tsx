/*
 * Fills a route with the app's emblem, its name and a short message. The emblem comes from the
 * app's configuration and the name from the build values, so the screen itself holds nothing of a
 * particular app. A back button appears only where there is somewhere to go back to.
 */
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Image } from '~/components/kit/Image/Image';
import { Screen } from '~/components/frame/Screen/Screen';
import { Text } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { useNavigation, useRoute } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { useBuildValues } from '~/platform/useBuildValues';

/** Stands where a route has no screen of its own yet. */
export function ComingSoon() {
  // A route such as "tab_home" gets no back button, even when the navigation could go back.
  const isTab = useRoute().name.startsWith('tab_');
  const { canGoBack } = useNavigation();
  const { back } = useNavigator();
  // Undefined as long as any step of the path is missing. The coloured box is drawn all the same,
  // only without its image.
  const emblem = useApp().configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  return (
    <Screen noScroll noScrollContentPadding="t0" backgroundColor="white">
      <Container flex={1} alignItems="center" justifyContent="center" px="t8" gap="t3">
        <Container bg="client.primary.backgroundColor" borderRadius={16} px="t8" py="t5">
          {emblem ? (
            <Image source={{ uri: emblem }} width={200} height={50} resizeMode="contain" aria-hidden />
          ) : null}
        </Container>
        <Text raw role="heading" fontSize="3xl" fontWeight="600" mt="t4">
          {useBuildValues().APP_NAME ?? ''}
        </Text>
        <Text fontSize="lg" color="gray.600" textAlign="center">
          screen.coming_soon.message
        </Text>
        {!isTab && canGoBack() ? (
          <Button mt="t5" onPress={back}>
            component.button.back
          </Button>
        ) : null}
      </Container>
    </Screen>
  );
}
