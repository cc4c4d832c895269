/*
 * Shows one flyer of the favorite unit, found by the id in the route's params. The page in view is
 * an index held in one state, which the pager, the zoom labels and the footer all read. A tap on a
 * thumbnail does not set that index: it asks the pager to move through its ref, and the index
 * changes once the pager calls `onPage`.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { Image } from '~/components/kit/Image/Image';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Pages, type PagesRef } from '~/components/kit/Pages/Pages';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { Zoom } from '~/components/kit/Zoom/Zoom';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { MissingUnit } from '~/components/store/MissingPlace/MissingUnit';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCurrentFlyerQuery, type Flyer } from '~/graphql/savings/currentFlyer';
import { translate } from '~/i18n/translate';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { defaultColors } from '~/theme/colors';
import { FlyerFooter } from './FlyerFooter';
import { flyerId } from './flyerId';

/** A flyer, whose pages customers can turn and zoom. The list of flyers has loaded it already. */
export function FlyerDetails() {
  // Compared below with what `flyerId` gives, which is a string, so a missing id matches no flyer.
  const id = useNavigator<'flyer_details'>().params?.id;
  const unit = useConsumer().favoriteUnit?.id_erp ?? '';
  const { data, loading, error, refetch } = useCurrentFlyerQuery({
    variables: { unit },
    skip: !unit,
    fetchPolicy: 'cache-first',
  });
  // The position must be the one in the whole list, since it stands in for a missing `_id`. The
  // third flyer without one is found under "2", so filtering or sorting before this step would
  // open another flyer.
  const flyer = data?.currentFlyer?.find((one, index) => flyerId(one, index) === id);

  // The order matters. A flyer that was found stays on screen whatever `loading` and `error` say.
  // A missing unit comes next, because the query is then skipped and would otherwise end in the
  // empty message. That message also serves an id that matches nothing in a loaded list.
  function content() {
    if (flyer) return <FlyerPages flyer={flyer} />;
    if (!unit) return <MissingUnit />;
    return (
      <WhenLoaded
        isLoading={loading}
        hasFailed={Boolean(error)}
        onRefetch={() => void refetch().catch(() => {})} // `error` has the failure
        placeholder={<Spinner size="large" style={styles.loading} />}
      >
        <NegativeScreen
          bg={null}
          iconProps={{ icon: 'book-open', size: '8xl' }}
          title="screen.flyers.empty_list.title"
        />
      </WhenLoaded>
    );
  }
  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      bgStatusBar="client.primary.backgroundColor"
    >
      {content()}
    </Screen>
  );
}

/**
 * A title of 20 characters stays whole, while one of 21 becomes its first 20 and three dots.
 */
const longestTitle = 20;
const shortened = (title: string) =>
  title.length > longestTitle ? `${title.slice(0, longestTitle)}...` : title;

function FlyerPages({ flyer: { description, flyerPage } }: { flyer: Flyer }) {
  const pages = flyerPage ?? [];
  const navigation = useNavigation();
  const pager = useRef<PagesRef>(null);
  // Despite its name, this is the zero-based index of a page within the flyer.
  const [currentFlyer, setCurrentFlyer] = useState(0);
  // Set by the zoomed page and handed to the pager as its lock.
  const [isZoomed, setZoomed] = useState(false);
  // Stays 0 until the first layout. The pager is mounted only after that, so it never gets a page
  // width of 0, and later layouts pass on the new width.
  const [width, setWidth] = useState(0);

  // A layout effect sets the title before the screen is painted, so the former title does not
  // flash. Without a description the title is left alone.
  useLayoutEffect(() => {
    if (description) navigation.setOptions({ title: shortened(description) });
  }, [navigation, description]);

  return (
    <>
      <View style={styles.pages} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && (
          <Pages
            ref={pager}
            pageWidth={width}
            from={currentFlyer}
            isLocked={isZoomed}
            onPage={setCurrentFlyer}
            pages={pages.map((page, index) => ({
              key: String(index),
              isHidden: index !== currentFlyer,
              content: (
                <Zoom
                  label={translate('accessibility.component.flyer.zoom', { page: index + 1 })}
                  isShown={index === currentFlyer}
                  onZoom={setZoomed}
                >
                  <FlyerPage uri={page?.image} />
                </Zoom>
              ),
            }))}
          />
        )}
      </View>
      <FlyerFooter
        pages={pages.map((page) => page?.thumbnail)}
        currentFlyer={currentFlyer}
        onSelectChange={(index) => pager.current?.goTo(index)}
      />
    </>
  );
}

/**
 * The shimmer needs an address as well as an unfinished load: without one, `onLoad` would not come
 * to take it away.
 */
function FlyerPage({ uri }: { uri?: string | null }) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <>
      {!isLoaded && uri ? (
        <View style={styles.placeholder}>
          <Shimmer shape={{ width: '100%', height: undefined, aspectRatio: 0.7, borderRadius: 0 }} />
        </View>
      ) : null}
      <Image
        source={{ uri: uri ?? undefined }}
        aria-hidden
        resizeMode="contain"
        width="100%"
        height="100%"
        onLoad={() => setLoaded(true)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
  placeholder: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  pages: { flex: 1, backgroundColor: defaultColors.gray[900] },
});
