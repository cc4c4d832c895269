/*
 * Sums up a raffle's rules in labelled fields: period, registration, limit of numbers and how to
 * take part. Below them come a disclaimer that depends on the platform and a link to the full
 * document. The link appears only if `isDocument` accepts the address, and it opens a separate
 * route, unlike the pages of a raffle, which change within one.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { platformSwitch } from '~/platform/platformSwitch';
import { space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { isDocument } from '../isDocument';
import { participationOf } from '../participation';
import type { RafflePageProps } from './DetailsScreen';

const texts = textsIn('screen.raffle.rules');

/**
 * Holds a text key, chosen once when the module loads. Where the switch yields nothing, the
 * paragraph is left out.
 */
const disclaimer = platformSwitch({ android: 'android_disclaimer', iOS: 'apple_disclaimer' });

/** A summary of the rules, with a link to the full document. */
export function RaffleRules({ raffle }: RafflePageProps) {
  const { push } = useRouter();
  const { start_date: start, end_date: end, max_numbers_per_person: most, rules_url: url } = raffle;
  // A limit of 50 reads `50 cupons`; null or 0 drops the whole field, and the way to take part
  // then has the row to itself. The address travels as the query value `url`, the name under which
  // the document's screen reads it, so the two must change together.
  return (
    <View style={styles.page}>
      <Text role="heading" fontSize="lg" fontWeight="700" textAlign="center">
        {texts('title')}
      </Text>
      <View style={styles.row}>
        <Field name="participation_period">
          {`${dateHelper.convert(start)} ${translate(texts('to'))} ${dateHelper.convert(end)}`}
        </Field>
        <Field name="authorization_number">{raffle.register_number}</Field>
      </View>
      <View style={styles.row}>
        {most ? <Field name="maximum_amount_coupons">{`${most} cupons`}</Field> : null}
        <Field name="how_to_participate.title">{participationOf(raffle)}</Field>
      </View>
      {disclaimer && (
        <Text fontWeight="500" textAlign="center">
          {texts(disclaimer)}
        </Text>
      )}
      {isDocument(url) && (
        <Touchable
          role="link"
          accessibilityLabel={texts('open_pdf_rules')}
          onPress={() => push('/raffle_rules_web_view', { query: { url } })}
        >
          <Text
            fontSize="lg"
            fontWeight="600"
            color="info.color"
            textAlign="center"
            textDecoration="underline"
          >
            {texts('open_pdf_rules')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The value may be null, as the registration can be. The label then stays with nothing beneath it,
 * and the period beside it keeps its half of the row.
 */
const Field = ({ name, children }: { name: string; children?: string | null }) => (
  <View style={styles.field}>
    <Text fontWeight="700" color="gray.600">
      {texts(name)}
    </Text>
    <Text raw>{children}</Text>
  </View>
);

/**
 * With `flex: 1` two fields share a row equally, and a single one fills it.
 */
const styles = StyleSheet.create({
  page: { padding: space.t4, gap: space.t6 },
  row: { flexDirection: 'row', gap: space.t4 },
  field: { flex: 1, gap: space.t1 },
});
