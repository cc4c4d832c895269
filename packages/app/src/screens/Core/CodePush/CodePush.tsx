import { useEffect } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { SafeAreaView } from '~/components/kit/SafeAreaView/SafeAreaView';
import { Text } from '~/components/kit/Text/Text';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { hideSplashScreen } from '~/platform/splashScreen';

/** For testers of over-the-air updates: only a menu button of the server leads here. */
export function CodePush() {
  const { isOnline } = useConnection();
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
