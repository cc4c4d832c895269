import { useEffect } from 'react';
import { ErrorModal } from '~/components/kit/ErrorModal/ErrorModal';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { useApp } from '~/contexts/app/AppProvider';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { hideSplashScreen } from '~/platform/splashScreen';
import { PlaceHolder } from './PlaceHolder';

/** Shows until the app knows what to open with. Without a connection or after a failure it tells the customer. */
export function StartUp() {
  const { hasFailedToStart = false, tryAgain } = useApp();
  const { isOnline } = useConnection();
  const [askAgain, isAsking] = useOneAtATime(async () => tryAgain?.());

  useEffect(() => {
    if (hasFailedToStart) hideSplashScreen();
  }, [hasFailedToStart]);

  if (isOnline === false) return <NoConnection />;
  return (
    <>
      <PlaceHolder isBusy={isAsking} />
      <ErrorModal show={hasFailedToStart && !isAsking} onClose={askAgain} />
    </>
  );
}
