import { useEffect } from 'react';
import { hideSplashScreen } from '~/platform/splashScreen';
import type { ColorValue } from '~/theme/colors';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';
import { CustomStatusBar } from '../CustomStatusBar/CustomStatusBar';
import { Spinner } from '../Spinner/Spinner';
import { Text } from '../Text/Text';

/** Shown in place of a screen while there is no internet. `headerColor` is that of the header above it, if any. */
export function NoConnection({ headerColor = 'white' }: { headerColor?: ColorValue }) {
  // otherwise the splash screen would stay when the app starts without internet
  useEffect(hideSplashScreen, []);
  return (
    <Container flex={1} height="100%" bg="white" alignItems="center" justifyContent="center">
      <CustomStatusBar backgroundColor={headerColor} />
      <AwesomeIcon icon="wifi" size="8xl" color="gray.600" />
      <Container mx="t12" mt="t8" alignItems="center" role="alert">
        <Text fontSize="3xl" fontWeight="600" textAlign="center">
          screen.no_connection.title
        </Text>
        <Text textAlign="center" color="gray.600" mt="t5">
          screen.no_connection.subtitle
        </Text>
        <Text fontSize="lg" fontWeight="600" textAlign="center" mt="t10" mb="t5/2">
          screen.no_connection.trying
        </Text>
        <Spinner size="large" />
      </Container>
    </Container>
  );
}
