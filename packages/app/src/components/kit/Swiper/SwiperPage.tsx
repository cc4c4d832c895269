/*
 * Lays out one step: the title on top, picture and text in the middle, the step's own content and
 * the buttons at the bottom. The step and its index come as props, the last index and the button
 * actions from the swiper's context, so it has to be rendered inside SwiperProvider. Missing parts
 * are left out, while the title's room and the buttons' room stay.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { Button } from '../Button/Button';
import { Container } from '../Container/Container';
import { Image } from '../Image/Image';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { useSwiper, type SwiperStep } from './SwiperProvider';

/**
 * On a wide window the page stays one centred column of this width.
 */
const columnWidth = 550;

/** The height of "next" and "skip". The last page keeps this room too, so that the picture doesn't move. */
const actionsHeight = 154;

export function SwiperPage({ step, index }: { step: SwiperStep; index: number }) {
  // An index and not a count: with 3 steps it is 2, and the page with index 2 gets no buttons.
  const { totalSteps } = useSwiper();
  // Also sets the picture's height, at 16:9: a window 390 wide gives 390 by 219, one 1024 wide
  // gives 550 by 309.
  const width = Math.min(useWindowDimensions().width, columnWidth);
  const { title, image, text, addInContent } = step;
  return (
    <View style={styles.page}>
      <View style={styles.column}>
        <Container mb="t5" px="t4" pt="t5" minHeight="50px">
          {title ? (
            <Text role="heading" fontSize="3xl" fontWeight="600" textAlign="center">
              {title}
            </Text>
          ) : null}
        </Container>
        <View style={styles.middle}>
          {image ? (
            <Image
              source={{ uri: image }}
              alt=""
              resizeMode="contain"
              width={width}
              maxWidth="100%"
              height={Math.round((width * 9) / 16)}
              // the picture shrinks only when the text below can't shrink any further
              flexShrink={1}
            />
          ) : null}
          <ScrollView style={styles.text} contentContainerStyle={styles.textContent}>
            <Text fontSize="lg" color="gray.600" textAlign="center">
              {text}
            </Text>
          </ScrollView>
        </View>
        <Container px="t4" mb="t10" minHeight={actionsHeight}>
          {addInContent ? <View style={styles.extra}>{addInContent}</View> : null}
          {index === totalSteps ? null : <Actions page={index + 1} />}
        </Container>
      </View>
    </View>
  );
}

/**
 * `page` counts from 1 and goes only into the test ids; where the buttons lead depends on the
 * pager's active page.
 */
function Actions({ page }: { page: number }) {
  const { nextButton, skipAllButton, goToNext, goToLast } = useSwiper();
  const { composition } = useTheme().colors.client;
  // There may be no pair, hence the optional reads below; Button then receives undefined for both
  // colours.
  const pair = useColorScheme().composeClientColors({ colorScheme: composition });
  return (
    <View style={styles.actions}>
      {nextButton && (
        <Button
          size="lg"
          color={pair?.color}
          bgColor={pair?.backgroundColor}
          testID={`tutorialButtonStep_${page}`}
          series="next"
          onPress={goToNext}
        >
          component.swiper.next_step
        </Button>
      )}
      {skipAllButton && (
        <Touchable
          accessibilityLabel="component.swiper.skip_tutorial"
          testID={`tutorialButtonSkip_${page}`}
          onPress={goToLast}
          mt={24}
          alignSelf="center"
        >
          <Text fontSize="md" fontWeight="600" color="gray.500" textAlign="center">
            component.swiper.skip_tutorial
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The text's flexShrink of 1000 against the picture's 1 makes the text give way first and scroll
 * in what is left. If a picture of 219 and a text of 200 lack 50, the text gives up about 49.9 of
 * it. Once it is down to its minHeight, the picture shrinks. flexGrow 0 keeps a short text from
 * taking the free room, so both stay centred together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  column: { flex: 1, width: '100%', maxWidth: columnWidth },
  middle: { flex: 1, justifyContent: 'center' },
  text: { flexGrow: 0, flexShrink: 1000, minHeight: 72, marginTop: 30 },
  textContent: { paddingHorizontal: space.t4 },
  extra: { marginTop: 40, minWidth: '100%' },
  actions: { marginTop: 60, minWidth: '100%' },
});
