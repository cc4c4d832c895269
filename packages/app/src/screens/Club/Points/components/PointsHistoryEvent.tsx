/*
 * Renders one event of the points history as a row with an icon, a name and the number of points.
 * The event's type selects the icon, the name and the detail texts. When there are details, the
 * row becomes the title of a Collapse that opens them; otherwise the same row stands alone with
 * matching padding. A dashed line leads on to the next event unless this is the last one.
 */
import type { ResultOf } from 'gql.tada';
import { View } from 'react-native';
import { AwesomeIcon, type IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Collapse } from '~/components/kit/Collapse/Collapse';
import { DashedLine } from '~/components/kit/DashedLine/DashedLine';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import type { PointsHistoryEventType } from '~/graphql/enums';
import type { POINTS_HISTORY_QUERY } from '~/graphql/points/pointsHistory';
import { translate } from '~/i18n/translate';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';

/**
 * Both types are derived from the query, so they follow its fields. The list and its items can be
 * null there, and callers must drop the nulls before they pass an event.
 */
type Page = NonNullable<ResultOf<typeof POINTS_HISTORY_QUERY>['getPointsHistory']>;
export type PointsEvent = NonNullable<Page['items'][number]>;

/**
 * The Record type demands an icon for each event type, so a type added to the enum does not
 * compile until it has one here.
 */
const icons: Record<PointsHistoryEventType, IconName> = {
  POINTS_BLOCKED: 'lock',
  POINTS_CAMPAIGN: 'gift',
  POINTS_EXPIRED: 'hourglass-end',
  POINTS_READJUSTED: 'sliders',
  PURCHASE: 'bag-shopping',
  PURCHASE_CANCELED: 'rotate-left',
  VOUCHER_CANCELED: 'rotate-left',
  VOUCHER_EXPIRED: 'hourglass-end',
  VOUCHER_PURCHASED: 'ticket',
};

/** The texts that show when an event is opened. */
function detailsOf({ type, unit, money, campaign }: PointsEvent): string[] {
  // Offers the store name and the money to whichever text is asked for. An event without a unit
  // gives an empty store name.
  const textOf = (name: string) =>
    translate(`screen.points_history.points_event_message.${name}`, {
      storeName: unit?.name ?? '',
      value: currency(money),
    });
  // Partial, unlike the icons: a type may be missing here, as POINTS_BLOCKED is, and then has no
  // details. A campaign brings its own text instead of a translated one, and without that text its
  // list is empty.
  const details: Partial<Record<PointsHistoryEventType, string[]>> = {
    PURCHASE: [textOf('purchase.first_line'), textOf('purchase.second_line')],
    POINTS_EXPIRED: [textOf('points_expired')],
    POINTS_CAMPAIGN: campaign ? [campaign] : [],
    VOUCHER_PURCHASED: [textOf('voucher_purchased.first_line'), textOf('voucher_purchased.second_line')],
    VOUCHER_CANCELED: [textOf('voucher_canceled')],
  };
  // An event with a null type, or with one that the table lacks, also gives an empty list, which
  // makes its row one that can't be opened.
  return (type && details[type]) ?? [];
}

interface PointsHistoryEventProps {
  event: PointsEvent;
  /**
   * Leaves out the dashed line, which would otherwise run on below the final event.
   */
  isLast: boolean;
  /** Only for the last event, whose details open below the edge of the screen. */
  scrollToEnd?: () => void;
}

/** An event of a day. A press opens its details, if it has any. */
export function PointsHistoryEvent({ event, isLast, scrollToEnd }: PointsHistoryEventProps) {
  const styles = useStyles();
  const { type, points } = event;
  // The key is the type in lower case, so PURCHASE_CANCELED reads the title "purchase_canceled". A
  // new type needs a translation under that name.
  const name = type ? translate(`screen.points_history.points_event_title.${type.toLowerCase()}`) : '';
  const unit = translate('screen.points_history.points_abbreviated');
  const details = detailsOf(event);
  // 0 is no gain: it gets the same grey icon as a negative number.
  const isGain = points > 0;

  // Built once for both branches below, so a row looks the same whether or not it opens.
  const title = (
    <View style={styles.title}>
      <View style={[styles.stop, isGain && styles.gain]}>
        <AwesomeIcon
          icon={type && icons[type]}
          size="sm"
          color={isGain ? 'client.primaryLight.color' : 'gray.600'}
        />
      </View>
      <Text raw flex={1} fontSize="md" fontWeight="600">
        {name}
      </Text>
      <Text raw>
        <Text raw fontSize="md" fontWeight="700">
          {points}
        </Text>{' '}
        {unit}
      </Text>
    </View>
  );
  // scrollToEnd runs on opening only, not on closing. Each detail text is also its key, so the
  // texts of one event must differ from each other.
  return (
    <View>
      {!isLast && <DashedLine dir="vertical" style={styles.trail} />}
      {details.length ? (
        <Collapse
          title={title}
          accessibilityLabel={`${name}, ${points} ${unit}`}
          iconSize="xs"
          testID="toggle_event_visible"
          onToggle={(isOpen) => isOpen && scrollToEnd?.()}
        >
          <View style={styles.details}>
            {details.map((detail) => (
              <Text raw key={detail} color="gray.600">
                {detail}
              </Text>
            ))}
            {type === 'PURCHASE' && event.bonus_product ? (
              <Tag size="xs" variant="secondary" alignSelf="flex-start" mt="t3/2">
                {translate('screen.points_history.points_event_message.purchase.bonus_product')}
              </Tag>
            ) : null}
          </View>
        </Collapse>
      ) : (
        <View style={styles.closed}>{title}</View>
      )}
    </View>
  );
}

/**
 * Diameter of the circle around the icon. The trail starts from the row's padding and adds 36 / 2
 * - 1 = 17 to run through the middle of the circles, and the details are indented by the full 36
 * plus a gap. Changing the size here moves both along.
 */
const stop = 36;

const useStyles = makeStyles(({ colors }) => ({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space['t5/2'] },
  stop: {
    width: stop,
    height: stop,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray[100],
  },
  gain: { backgroundColor: colors.client.primaryLight.backgroundColor },
  trail: { position: 'absolute', left: space['t5/2'] + stop / 2 - 1, top: 48, bottom: -8 },
  details: { marginTop: -space.t1, marginBottom: space.t2, marginLeft: stop + space.t5 },
  /** Leaves the room that the arrow takes in other events. */
  closed: { padding: space['t5/2'], paddingRight: space['t5/2'] + space.t2 + 12 },
}));
