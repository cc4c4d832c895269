/*
 * Shows the offer whose id is in the route, read from the Apollo cache without a request of its
 * own. If the cache can fill the whole fragment, the details appear; otherwise a notice with a
 * button back takes their place. The fragment is watched, so a later change to the cached offer
 * reaches this screen too.
 */
import { useFragment } from '@apollo/client/react';
import { Screen } from '~/components/frame/Screen/Screen';
import { Button } from '~/components/kit/Button/Button';
import { screenVariantProps } from '~/components/kit/LinearContainer/screenVariantProps';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { OfferDetails } from '~/components/offer/OfferDetails/OfferDetails';
import { APP_SALE_FRAGMENT } from '~/graphql/clubOffers/appSaleFragment';
import { useNavigator } from '~/navigation/useNavigator';
import { useTheme } from '~/theme/ThemeContext';

/** One offer in full, from the cache: the list that has opened it has loaded it already. */
export function ProductOfferDetails() {
  const { params, back } = useNavigator<'offers_product_details'>();
  const { bgStatusBar } = screenVariantProps()[useTheme().components.header.colorScheme];
  // `complete` is also false when only some of the fragment's fields are cached, so a query that
  // fills this cache has to select them all.
  const { data: offer, complete: isCached } = useFragment({
    fragment: APP_SALE_FRAGMENT,
    from: { __typename: 'AppSale', id: params?.id ?? '' },
  });
  return (
    <Screen bgStatusBar={bgStatusBar} safeAreaBackgroundColor="white" noScroll={!isCached}>
      {isCached ? (
        <OfferDetails item={offer} type={params?.cardType === 'activatable' ? 'activated' : 'general'} />
      ) : (
        <NegativeScreen
          bg={null}
          iconProps={{ icon: 'cart-shopping', size: '8xl' }}
          title="screen.club_sales.gone"
          afterComponent={<Button onPress={back}>component.button.back</Button>}
        />
      )}
    </Screen>
  );
}
