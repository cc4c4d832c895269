/*
 * Shows when the next draw is, then the prizes as cards, and reveals a drawn prize's result in a
 * sheet. The rules about draws, order and winners come from `../prizes`; this code turns their
 * answers into texts and layout. A press on an open card goes through the login guard, compares
 * the prize with the customer's document number and stores the outcome in `result`, which feeds
 * the sheet. Closing the sheet clears it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsCramped } from '~/hooks/useIsCramped';
import { useToday } from '~/hooks/useToday';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { Container } from '~/components/kit/Container/Container';
import { Disclaimer } from '~/components/kit/Disclaimer/Disclaimer';
import { Image } from '~/components/kit/Image/Image';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { Rays } from '~/resources/illustrations/Rays';
import { radius, space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { hasWon, inOrder, nextDraw, stateOf, type RafflePrize } from '../prizes';
import { ResultSheet, type RaffleResult } from './ResultSheet';

const texts = textsIn('screen.raffle_details.prizes');

/** The prizes in the order of their draws. A press on a drawn prize tells whether the customer has won it. */
export function Prizes({ prizes }: { prizes: readonly RafflePrize[] }) {
  const { consumerData } = useConsumer();
  // Undefined while no result is to be shown. One sheet serves all the cards, so just the outcome
  // is kept and not the prize.
  const [result, setResult] = useState<RaffleResult>();
  // The guard runs the comparison only for a logged-in customer. Otherwise a missing document
  // number could be taken for a lost draw.
  const onShowResult = useLoggedinAction((prize: RafflePrize) =>
    setResult(hasWon(prize, consumerData?.documentNo) ? 'winner' : 'lose'),
  );
  // Takes in every prize, even those without a picture, which get no card below. The date line can
  // therefore name a draw that has no card.
  const next = nextDraw(prizes);
  return (
    <Container bg="client.primary.backgroundColor" style={styles.section}>
      <Rays />
      <Text role="heading" fontSize="md" fontWeight="700" textAlign="center" color="client.primary.color">
        {texts('title')}
      </Text>
      {next && (
        <Text raw textAlign="center" color="client.primary.color" mt="t1">
          {translate(texts(`date_label.${next.label}`))}{' '}
          <Text raw fontSize="md" fontWeight="700" color="client.primary.color">
            {next.date}
          </Text>
        </Text>
      )}
      <Disclaimer mx="t0" my="t4" messages={translate('screen.raffle_details.prizes.disclaimer')} />
      <View style={styles.cards}>
        {inOrder(prizes)
          .filter(({ image_url: picture }) => picture)
          .map((prize) => (
            <PrizeCard key={prize._id} prize={prize} onPress={() => onShowResult(prize)} />
          ))}
      </View>
      <ResultSheet result={result} onClose={() => setResult(undefined)} />
    </Container>
  );
}

/** The height that the texts over a picture need on the narrowest card. */
const veilHeight = 112;

function PrizeCard({ prize, onPress }: { prize: RafflePrize; onPress: () => void }) {
  useToday(); // on the day of its draw a prize has other texts
  // `title` and `description` are parts of text keys, not the prize's own words. Without a `title`
  // the picture has no veil; `isOpen` decides whether the card can be pressed.
  const { title, description, isOpen } = stateOf(prize);
  // The veil's texts grow with the system font size, so the picture's minimum height grows too: at
  // a scale of 1.5 it is 112 * 1.5 = 168. Without this, large texts would be cut off by the card.
  const { fontScale } = useWindowDimensions();
  // Later styles win, so on a cramped screen `alone` lifts the card's cap of 49% and lets it grow
  // over the whole row.
  const style = [styles.card, useIsCramped() && styles.alone];
  const card = (
    <>
      <View>
        <Image
          source={{ uri: prize.image_url ?? '' }}
          resizeMode="cover"
          style={[styles.picture, { minHeight: veilHeight * fontScale }]}
        />
        {title && (
          <View style={styles.veil}>
            <Text fontSize="md" color="white" textAlign="center">
              {texts(`labels.${title}.title`)}
            </Text>
            <View style={styles.line} />
            <Text fontSize="xs" fontWeight="700" color="white" textAlign="center">
              {texts(`labels.${description}.description`)}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text raw fontWeight="700" textAlign="center">
          {prize.title}
        </Text>
        {prize.raffle_date ? (
          <>
            <Text fontSize="xs" textAlign="center">
              {texts('date_label.single')}
            </Text>
            <Text raw fontSize="xs" textAlign="center">
              {dateHelper.convert(prize.raffle_date)}
            </Text>
          </>
        ) : null}
      </View>
    </>
  );
  // A prize that is not open gets a plain `View`, so there is no button for a screen reader to
  // announce. The content is the same in both cases.
  return isOpen ? (
    <Touchable accessibilityLabel={null} hitSlop={0} onPress={onPress} style={style}>
      {card}
    </Touchable>
  ) : (
    <View style={style}>{card}</View>
  );
}

/**
 * In a row 300 wide, two cards take 144 each and leave 12 for the gap, then may grow to 147. The
 * cap keeps a single card in the last row from stretching over the full width. `picture` keeps a
 * ratio of 3 to 2 unless the minimum height set on the card asks for more. The veil's alpha `CC`
 * is 204 of 255, or 80% black.
 */
const styles = StyleSheet.create({
  section: {
    flexGrow: 1,
    overflow: 'hidden',
    paddingTop: space.t6,
    paddingBottom: space.t10,
    paddingHorizontal: space.t4,
  },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: space['t5/2'] },
  // two cards in a row, whatever the gap
  card: {
    width: '48%',
    flexGrow: 1,
    maxWidth: '49%',
    overflow: 'hidden',
    borderRadius: radius.card,
    backgroundColor: '#fff',
  },
  alone: { maxWidth: '100%' },
  picture: { width: '100%', aspectRatio: 1.5 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.t2,
    backgroundColor: '#000000CC',
  },
  line: { width: '80%', height: 2, marginVertical: space['t3/2'], backgroundColor: '#fff' },
  texts: { paddingTop: space['t5/2'], paddingBottom: space.t3, paddingHorizontal: space.t2 },
});
