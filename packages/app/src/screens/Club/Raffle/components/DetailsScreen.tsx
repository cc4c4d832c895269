/*
 * Lays out the first page of a raffle: banner with title and dates, the description, the buttons
 * to the other pages and the prizes. It keeps no state of its own; the buttons hand a page name to
 * `onChangeActiveScreen`, and the parent swaps the page. Parts whose data is missing or empty are
 * left out, so a raffle without products has no products button and one without prizes has no
 * prize section.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Image } from '~/components/kit/Image/Image';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { RaffleInfo } from '~/graphql/points/getRaffleById';
import { translate } from '~/i18n/translate';
import { Icons } from '~/resources/icons/Icons';
import type { Picture } from '~/resources/picture';
import { space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { formatNumber } from '~/utils/numbers';
import type { RaffleDetailValue } from '../useRaffleDetail';
import { FoldDescription } from './FoldDescription';
import { Prizes } from './Prizes';

/**
 * What each page of a raffle receives. `raffle` is never null here, because the parent renders a
 * page only once the details are loaded, so pages need no loading state for it.
 */
export type RafflePageProps = RaffleDetailValue & { raffle: RaffleInfo };

/** The raffle's first page, from which the others open. */
export const DetailsScreen = ({ raffle, onChangeActiveScreen }: RafflePageProps) => (
  <>
    <RaffleDetailsHeader raffle={raffle} />
    <View style={styles.content}>
      {raffle.app_description ? <FoldDescription description={raffle.app_description} /> : null}
      <View style={styles.options}>
        <Option
          name="coupons_button"
          icon={Icons.raffle_coupons}
          onPress={() => onChangeActiveScreen('lucky_numbers')}
        />
        {raffle.rules?.products.length ? (
          <Option
            name="products_button"
            icon={Icons.raffle_products}
            onPress={() => onChangeActiveScreen('products')}
          />
        ) : null}
      </View>
      <Touchable
        accessibilityLabel="screen.raffle_details.rules"
        alignSelf="center"
        my="t4"
        onPress={() => onChangeActiveScreen('rules')}
      >
        <Text fontWeight="500" color="info.color" textDecoration="underline">
          screen.raffle_details.rules
        </Text>
      </Touchable>
    </View>
    {raffle.prizes.length > 0 && <Prizes prizes={raffle.prizes} />}
  </>
);

/** A number of digits gets separators. Some authorities use other characters, too, which stay as they are. */
const formatRegistration = (number: string) => (/^\d+$/.test(number) ? formatNumber(Number(number)) : number);

/**
 * The registration and the period are optional. A number such as `104729` is all digits and goes
 * through `formatNumber`, while `12/345` contains a slash and is shown unchanged. The period needs
 * both dates: a raffle with a start but no end shows no period at all.
 */
function RaffleDetailsHeader({ raffle }: { raffle: RaffleInfo }) {
  const { title, register_number: number, start_date: start, end_date: end } = raffle;
  return (
    <>
      <Image source={{ uri: raffle.banner_url ?? '' }} width="100%" height={134} resizeMode="cover" />
      <Container bg="client.primary.backgroundColor" px="t4" py="t7/2">
        <Text
          raw
          role="heading"
          fontSize="lg"
          fontWeight="700"
          textAlign="center"
          color="client.primary.color"
        >
          {title.toUpperCase()}
        </Text>
        {number ? (
          <Text raw textAlign="center" color="client.primary.color">
            {translate('screen.raffle_details.number', { number: formatRegistration(number) })}
          </Text>
        ) : null}
        {start && end ? (
          <Text raw textAlign="center" color="client.primary.color">
            {translate('screen.raffle_details.date', {
              startDate: dateHelper.convert(start),
              endDate: dateHelper.convert(end),
            })}
          </Text>
        ) : null}
      </Container>
    </>
  );
}

/**
 * `name` serves twice, as the test id and as the last part of the text key: `coupons_button` reads
 * `screen.raffle_details.coupons_button`. A new option therefore needs a text under the same name.
 * `icon` is renamed to `Icon` because JSX takes a lower-case tag for a built-in element. The
 * button has a label of its own, so the icon is hidden from screen readers.
 */
const Option = ({ name, icon: Icon, onPress }: { name: string; icon: Picture; onPress: () => void }) => (
  <Button
    flex={1}
    variant="cancel"
    accessibilityLabel={`screen.raffle_details.${name}`}
    testID={name}
    onPress={onPress}
    style={styles.option}
  >
    <View style={styles.optionContent}>
      <Icon size={20} aria-hidden />
      <Text fontSize="xs" fontWeight="600" color="gray.700" flexShrink={1}>
        {`screen.raffle_details.${name}`}
      </Text>
    </View>
  </Button>
);

/**
 * Two options need at least 300 points plus the gap to stand side by side. In a narrower row, or
 * with a large gap, the second wraps below the first instead of being squeezed under its minimum
 * width.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: space.t4, paddingTop: space.t4 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t2, marginTop: space.t2 },
  option: { minWidth: 150, minHeight: 44, paddingHorizontal: space.t2 },
  optionContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.t2 },
});
