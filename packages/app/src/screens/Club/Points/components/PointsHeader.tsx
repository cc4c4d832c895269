/*
 * Draws the top of the points screens: a ticket with the balance for customers who are logged in,
 * or an invitation to log in for the others. The balance comes from useGlobalPoints through the
 * props, and its flags decide whether the ticket holds a placeholder, an error with a retry
 * button, or the number with the time of its last update. On the main screen a link to the history
 * and a heading for the vouchers are added.
 */
import { View } from 'react-native';
import { RedirectToLogin } from '~/components/account/LoginGuards/RedirectToLogin';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { translate } from '~/i18n/translate';
import { useLink } from '~/navigation/useLink';
import { useNavigator } from '~/navigation/useNavigator';
import { DotField } from '~/resources/illustrations/DotField';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { formatNumber } from '~/utils/numbers';
import type { GlobalPoints } from '../useGlobalPoints';

interface PointsHeaderProps {
  /**
   * Passed in rather than fetched here, so the header shows the same balance, and retries through
   * the same function, as the component that renders it.
   */
  balance: GlobalPoints;
  /** Whether it stands on the screen with the vouchers, where it links to the history. */
  main?: boolean;
}

/** How many points the customer has. */
export function PointsHeader({ balance, main = false }: PointsHeaderProps) {
  // The login state chooses between ticket and invitation, while the heading for the vouchers
  // depends on main alone and so appears in both cases.
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      {balance.isLoggedIn ? (
        <View style={[styles.score, !main && styles.withoutLink]}>
          <DotField />
          <Text fontSize="md" color="client.primary.color">
            screen.points_main.header.title
          </Text>
          <View style={styles.ticket}>
            <Balance {...balance} />
            <View style={[styles.notch, styles.left]} />
            <View style={[styles.notch, styles.right]} />
          </View>
          {main && <HistoryLink />}
        </View>
      ) : (
        <View style={styles.invitation}>
          <RedirectToLogin showInCard={false} />
        </View>
      )}
      {main && (
        <Text role="heading" fontWeight="700" textAlign="center" style={styles.title}>
          screen.points_main.header.vouchers_title
        </Text>
      )}
    </View>
  );
}

/**
 * Checks its states in a fixed order: loading, failure, then the number. Loading wins even when a
 * balance is already known.
 */
function Balance({ points, loadingPoints, hasFailed, onRefreshPoints }: GlobalPoints) {
  if (loadingPoints) return <Shimmer shape={placeholder} />;
  // useGlobalPoints sets hasFailed only when there is no balance at all. After a failed refresh
  // with an older balance, this branch is skipped and the old number stays.
  if (hasFailed) {
    return (
      <>
        <Text textAlign="center" mb="t2">
          errors.unexpected
        </Text>
        <Button size="sm" onPress={() => void onRefreshPoints()}>
          error.try_again
        </Button>
      </>
    );
  }
  // A missing balance that is neither loading nor failed counts as 0. The sentence around the
  // number is translated with "|" in place of the points and cut there: "You have | points" would
  // give "You have " and " points". The translation must therefore contain the placeholder once
  // and no other "|".
  const total = formatNumber(points?.total ?? 0);
  // the number is larger than the words around it
  const [before, after] = translate('screen.points_main.header.points', { points: '|' }).split('|');
  // If this gives nothing, the line about the last update is left out.
  const date = dateHelper.formatInstant(points?.updated_at, 'dd/MM/yyyy - HH:mm');
  return (
    <>
      <Text raw fontSize="xl" textAlign="center">
        {before}
        <Text raw fontSize="4xl" fontWeight="700">
          {total}
        </Text>
        {after}
      </Text>
      {date ? (
        <Text fontSize="xs" color="gray.600" textAlign="center" i18nProps={{ date }}>
          screen.points_main.header.last_update
        </Text>
      ) : null}
    </>
  );
}

/**
 * The props of useLink are spread first, so the role, label, onPress and style written after them
 * win over any of the same name.
 */
function HistoryLink() {
  const styles = useStyles();
  const { navigate } = useNavigator();
  return (
    <Touchable
      {...useLink('points_history')}
      role="link"
      accessibilityLabel="screen.points_main.header.history_button"
      onPress={() => navigate('points_history')}
      style={styles.link}
    >
      <Text fontWeight="700" color="client.primary.color" textDecoration="underline" style={styles.capitals}>
        screen.points_main.header.history_button
      </Text>
      <AwesomeIcon icon="chevron-right" size="xs" color="client.primary.color" />
    </Touchable>
  );
}

/**
 * Two bars that take the place of the number and the smaller line below it.
 */
const placeholder: Shape = {
  alignItems: 'center',
  gap: space.t1,
  parts: [
    { width: 120, height: 35 },
    { width: 200, height: 18, turn: 1 },
  ],
};

/**
 * Diameter of the round cuts in the sides of the ticket. Each is moved out by half of it, 10, so
 * one half lies over the ticket and the other beside it. They have the same colour as the area
 * behind the ticket, which makes them look cut out.
 */
const notch = 20;

/**
 * The score area has no bottom padding of its own: on the main screen the link with its height of
 * 48 closes it, and elsewhere withoutLink adds the space.
 */
const useStyles = makeStyles(({ colors }) => ({
  ground: { backgroundColor: colors.backgroundDefault },
  score: {
    alignItems: 'center',
    paddingHorizontal: space.t4,
    paddingTop: space.t2,
    overflow: 'hidden',
    backgroundColor: colors.client.primary.backgroundColor,
  },
  withoutLink: { paddingBottom: space.t5 },
  ticket: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 272,
    maxWidth: '100%',
    minHeight: 84,
    marginTop: space.t2,
    paddingHorizontal: space.t6,
    paddingVertical: space.t3,
    borderRadius: radius.panel,
    backgroundColor: '#fff',
  },
  notch: {
    position: 'absolute',
    width: notch,
    height: notch,
    borderRadius: notch / 2,
    backgroundColor: colors.client.primary.backgroundColor,
  },
  left: { left: -notch / 2 },
  right: { right: -notch / 2 },
  link: { flexDirection: 'row', alignItems: 'center', gap: space.t2, minHeight: 48 },
  capitals: { letterSpacing: 0.4 },
  title: { paddingVertical: space.t5, paddingBottom: space.t4, letterSpacing: 0.4 },
  invitation: { padding: space.t4 },
}));
