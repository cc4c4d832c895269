/*
 * Lists the earlier search terms that contain the typed text and reports the one that is pressed.
 * The same case-sensitive match first decides which terms stay and then which part of each is
 * bold. An empty text matches every term, so the full list shows before anything is typed.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { space } from '~/theme/tokens';

interface RecentSearchesProps {
  /**
   * Each term is also its row's key, so none may occur twice. `withTerm` keeps to that when it
   * adds one.
   */
  terms: readonly string[];
  /** What the customer has typed so far. Only the terms that contain it are shown. */
  typed: string;
  onPress: (term: string) => void;
}

/**
 * With `handled`, a tap on a row works while the keyboard is open. By default the first tap would
 * only close the keyboard.
 */
export const RecentSearches = ({ terms, typed, onPress }: RecentSearchesProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={styles.list} contentContainerStyle={styles.content}>
    <Text role="heading" fontSize="md" fontWeight="600" mb="t1">
      component.recent_searches.title
    </Text>
    {terms
      .filter((term) => term.includes(typed))
      .map((term, index) => (
        <Touchable
          key={term}
          hitSlop={0}
          accessibilityLabel={null}
          flexDirection="row"
          alignItems="center"
          gap={14}
          minHeight={52}
          borderTopWidth={index ? 1 : 0}
          borderTopColor="gray.100"
          onPress={() => onPress(term)}
        >
          <AwesomeIcon icon="clock" type="regular" size="lg" color="gray.600" />
          <Term term={term} typed={typed} />
        </Touchable>
      ))}
  </ScrollView>
);

/** Shows a term with the typed part in bold. */
function Term({ term, typed }: { term: string; typed: string }) {
  // Can't be -1, because the filter above has kept only terms that contain `typed`. For `leite
  // integral` and `inte` it is 6, which gives `leite `, a bold `inte` and `gral`. Only the first
  // occurrence becomes bold.
  const start = term.indexOf(typed);
  return (
    <Text raw fontSize="md" numberOfLines={1} flex={1}>
      {term.slice(0, start)}
      <Text raw fontSize="md" fontWeight="700">
        {typed}
      </Text>
      {term.slice(start + typed.length)}
    </Text>
  );
}

/**
 * The list fills its parent, and its opaque background hides what was drawn there before it.
 * `SearchBar` therefore renders it after the results.
 */
const styles = StyleSheet.create({
  list: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  content: { paddingTop: space.t5, paddingHorizontal: space.t4, paddingBottom: space.t4 },
});
