/*
 * Draws a button in the shape of a search field on the header's colours, and goes to the search
 * route when it is pressed.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useNavigator } from '~/navigation/useNavigator';
import { useTheme } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';

/** Looks like a search field. A press opens the search screen, which has the real one. */
export function HomeSearchBar() {
  // The label for screen readers and the visible text share one translation key. The text keeps to
  // one line and may shrink, so a long translation or a large font is cut off instead of pushing
  // the icon aside or making the bar higher.
  const { navigate } = useNavigator();
  return (
    <Container colorScheme={useTheme().components.header.colorScheme} px="t4" pb="t4">
      <Touchable
        accessibilityLabel="screen.home.search_product_placeholder"
        flexDirection="row"
        alignItems="center"
        gap="t2"
        minHeight={44}
        px="t4"
        borderWidth={1}
        borderColor="gray.200"
        borderRadius={radius.full}
        bg="white"
        onPress={() => navigate('search', { q: '' })}
      >
        <AwesomeIcon icon="search" color="gray.500" />
        <Text fontSize="md" color="gray.600" numberOfLines={1} flexShrink={1}>
          screen.home.search_product_placeholder
        </Text>
      </Touchable>
    </Container>
  );
}
