/*
 * Combines the login state, the points query and the tutorial flag into one balance object that
 * the points screens share. Rendering a component with this hook can also navigate, because an
 * effect opens the tutorial.
 */
import { useEffect } from 'react';
import { TUTORIAL_POINTS_DONE_QUERY } from '~/client/localState';
import { unlessEnded } from '~/client/unlessEnded';
import { useCached } from '~/client/useCached';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePointsQuery } from '~/graphql/points/points';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';

/** The balance, for all screens about points. On the first visit to one of them, it opens the tutorial. */
export function useGlobalPoints() {
  const { isLoggedIn } = useConsumer();
  const { navigate } = useNavigator();
  const { data, loading, error, refetch } = usePointsQuery({ skip: !isLoggedIn });
  const isTutorialDone = useCached(TUTORIAL_POINTS_DONE_QUERY)?.tutorialPointsDone;
  const { showSnackbar, hideSnackbar } = useSnackBar();

  useEffect(() => {
    // Compares with false on purpose: undefined means that the flag isn't known, and must not open
    // the tutorial.
    if (isTutorialDone === false) navigate('points_tutorial');
  }, [isTutorialDone, navigate]);

  // Hides a balance that the query may still hold after the customer has logged out.
  const points = isLoggedIn ? data?.points : undefined;
  return {
    isLoggedIn,
    points,
    loadingPoints: loading,
    hasFailed: !points && !loading && Boolean(error),
    /** The last balance stays if this fails. */
    async onRefreshPoints() {
      // Without a login there is no balance to ask for, so the visible message stays as well.
      if (!isLoggedIn) return;
      hideSnackbar();
      await refetch().catch(unlessEnded(() => showSnackbar(translate('errors.unexpected'), 'warning')));
    },
  };
}

export type GlobalPoints = ReturnType<typeof useGlobalPoints>;
