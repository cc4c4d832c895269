/*
 * Shows a title and a button, or the connection notice while the device is offline.
 */
import { useEffect } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { SafeAreaView } from '~/components/kit/SafeAreaView/SafeAreaView';
import { Text } from '~/components/kit/Text/Text';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { hideSplashScreen } from '~/platform/splashScreen';

/** A screen for testers of over-the-air updates. Only a menu button from the server opens it. */
export function CodePush() {
  const { isOnline } = useConnection();
  // Stands before the offline return, because hooks must run in the same order on each render. The
  // splash screen is therefore hidden offline too, and the notice can be seen. The empty list
  // makes it run once per mount.
  useEffect(hideSplashScreen, []);
  if (!isOnline) return <NoConnection />;
  return (
    <SafeAreaView backgroundColor="white" style={{ alignItems: 'center', justifyContent: 'center' }}>
      <Text>Codepush</Text>
      <Button size="lg" my="12px" testID="tutorial">
        Atualizar
      </Button>
    </SafeAreaView>
  );
}
