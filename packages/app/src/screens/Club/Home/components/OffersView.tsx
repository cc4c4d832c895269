/*
 * Shows up to three sections of offers, each a heading, a button and a carousel. Failure has two
 * levels: when the whole result has failed, a single button replaces all sections and calls
 * `refetch`, while a single failed carousel offers its own `tryAgain` and leaves its neighbors
 * alone. What differs between the sections is kept in one table, from which `Section` reads by
 * type.
 */
import { Button } from '~/components/kit/Button/Button';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Container } from '~/components/kit/Container/Container';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Offer } from '~/components/offer/Offer/Offer';
import { exclusiveHeight } from '~/components/offer/Offer/styles';
import { OffersListShimmer } from '~/components/offer/OffersListShimmer/OffersListShimmer';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import type { RouteName } from '~/navigation/routeNames';
import { useNavigator } from '~/navigation/useNavigator';
import type { HomeOffers, OfferCarousel } from '../useHomeOffers';
import { NoOffer } from './NoOffer';

/**
 * Slides in view per breakpoint. The fraction leaves a card cut off at the edge, which hints that
 * there is more to scroll: 2.5 shows two cards and half of a third.
 */
const narrow = { base: 2.5, sm: 3.5, md: 4.5, xl: 6.5 };

/**
 * `target` holds a route and the `type` param that it is opened with. `as const` keeps the exact
 * values, while `satisfies` still checks that each route exists.
 */
const sections = {
  exclusive: {
    title: 'component.club.sales_board.exclusive.title',
    target: ['club_offers', 'personalized'],
    inView: { base: 1.2, sm: 1.7, md: 2.2, xl: 3.2 },
    placeholder: { length: 1, lg: true, imageSize: 170, height: exclusiveHeight },
  },
  general: {
    title: 'component.club.sales_board.general.title',
    target: ['club_offers', 'general'],
    inView: narrow,
    placeholder: { length: 2, imageSize: 146, height: 382 },
  },
  activated: {
    title: 'Ative as Ofertas',
    target: ['offers_activated', 'activatable'],
    inView: narrow,
    placeholder: { length: 2, imageSize: 146, height: 406 },
  },
} as const satisfies Record<string, { target: [RouteName, string]; [name: string]: unknown }>;

type SectionProps = { type: keyof typeof sections; carousel: OfferCarousel; isLoading: boolean };

/** The club's offers in carousels, each with a button that opens the whole list. */
export function OffersView({ isLoading, hidesGeneral, hasFailed, refetch, ...carousels }: HomeOffers) {
  // The rest of the props holds just the three carousels.
  const { exclusive, general, activated } = carousels;
  if (hasFailed) return <TryAgain onPress={() => void refetch()} />;
  // An empty exclusive or activated section disappears with its heading. The general one depends
  // on `hidesGeneral` instead, so it can stay and show that there are no offers.
  return (
    <>
      {!exclusive.isEmpty && <Section type="exclusive" carousel={exclusive} isLoading={isLoading} />}
      {!hidesGeneral && <Section type="general" carousel={general} isLoading={isLoading} />}
      {!activated.isEmpty && <Section type="activated" carousel={activated} isLoading={isLoading} />}
    </>
  );
}

function Section({ type, carousel, isLoading }: SectionProps) {
  // `isReloading` belongs to this carousel alone, so trying again brings back the placeholder here
  // and not in the other sections.
  const { offers, hasFailed, isReloading, tryAgain } = carousel;
  const { title, target, inView, placeholder } = sections[type];
  const slidesPerView = useBreakpointValue(inView);
  const { navigate } = useNavigator();
  const [route, which] = target;
  // Serves the button and the cards alike: the `onPress` given to each card opens the whole list,
  // not that one offer.
  const openAll = () => navigate(route, { type: which });
  // The heading and button stay outside `WhenLoaded`, so they remain in place during loading and
  // failure. The button is disabled while there are no offers to list.
  return (
    <Container mt="t7/2">
      <Container flexDirection="row" alignItems="center" minHeight={44} px="t4" gap="t2">
        <Text role="heading" flex={1} numberOfLines={2} fontSize="xl" fontWeight="500" letterSpacing={-0.2}>
          {title}
        </Text>
        <Button
          size="sm"
          outline
          bgColor="gray.600"
          color="gray.600"
          about={textOf(title)}
          disabled={!offers.length}
          onPress={openAll}
        >
          component.club.sales_board.more_offers
        </Button>
      </Container>
      <WhenLoaded
        isLoading={isLoading || isReloading}
        hasFailed={hasFailed}
        onRefetch={tryAgain}
        placeholder={<OffersListShimmer pl="t4" slidesPerView={slidesPerView} {...placeholder} />}
      >
        <Carousel
          data={offers}
          keyExtractor={({ id }) => id}
          renderItem={(offer) => <Offer item={offer} type={type} onPress={openAll} />}
          slidesPerView={slidesPerView}
          spaceBetween="t4"
          paddingHorizontal="t4"
          ListEmptyComponent={<NoOffer height={210} />}
        />
      </WhenLoaded>
    </Container>
  );
}
