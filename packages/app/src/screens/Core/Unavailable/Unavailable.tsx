/*
 * Fills the screen with one centred, scrollable column: logo, heading, subtitle and the store's
 * contacts. It takes no props and offers no way to another screen. The logo's box follows the
 * window's width, and the heading takes a smaller font when useIsCramped says so.
 */
import { PixelRatio, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Container } from '~/components/kit/Container/Container';
import { CustomStatusBar } from '~/components/kit/CustomStatusBar/CustomStatusBar';
import { StoreContactsInForms } from '~/components/store/StoreContactsInForms/StoreContactsInForms';
import { Text } from '~/components/kit/Text/Text';
import { useIsCramped } from '~/hooks/useIsCramped';
import { Icons } from '~/resources/icons/Icons';
import { space } from '~/theme/tokens';

const { splash: Logo } = Icons;

/** Replaces the app while the retailer has neither a club nor a shop open. */
export function Unavailable() {
  // Half the window, read through a hook so that a rotation or resize renders again. A window 400
  // wide gives 200: the logo is at most 200 high, and at a pixel ratio of 2 at least 200 * 0.65 /
  // 2 = 65.
  const width = useWindowDimensions().width / 2;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <CustomStatusBar backgroundColor="white" />
      <Container
        flex={1}
        minHeight={(width * 0.65) / PixelRatio.get()}
        maxHeight={width}
        width={width}
        my="50px"
        mx="24px"
      >
        <Logo width="100%" height="100%" />
      </Container>
      <Text
        role="heading"
        color="black"
        // the title's longest word must fit into one line
        fontSize={useIsCramped(376) ? '2xl' : '4xl'}
        maxFontSizeMultiplier={1.4}
        textAlign="center"
        mx="t8"
        mb="t5/2"
      >
        screen.unavailable.title
      </Text>
      <Text fontSize="lg" textAlign="center">
        screen.unavailable.subtitle
      </Text>
      <StoreContactsInForms alignSelf="stretch" mt="t8" />
    </ScrollView>
  );
}

/**
 * flexGrow lets short content fill the viewport, so that it can be centred; taller content still
 * scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.t5,
    paddingBottom: space.t5,
  },
});
