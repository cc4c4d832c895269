import { useCallback, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { cacheHelper } from '~/client/cacheHelper';
import { RECENT_SEARCHES } from '~/client/localState';
import { useCached } from '~/client/useCached';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { useNavigation } from '~/navigation/library';
import { platformSwitch } from '~/platform/platformSwitch';
import { afterPress } from './afterPress';
import { withTerm } from './recentTerms';

export interface SearchBarOptions {
  /** Receives the term without spaces around it, or an empty text if the customer has emptied the field. */
  onSearch: (term: string) => void;
  initialSearch?: string;
}

const none: string[] = [];

const isBrowser = platformSwitch({ web: true });

export function useSearchBar({ onSearch, initialSearch = '' }: SearchBarOptions) {
  const [search, onChangeSearch] = useState(initialSearch);
  const [isInputFocused, onToggleInputFocused] = useState(false);
  /** The term that the results belong to, whatever the customer has typed since. */
  const [searched, setSearched] = useState(initialSearch);
  const inputRef = useRef<TextInput>(null);
  const recentSearches = useCached(RECENT_SEARCHES)?.searchTerms ?? none;
  const navigation = useNavigation();

  const leaveField = (term: string) => {
    onToggleInputFocused(false);
    inputRef.current?.blur();
    onChangeSearch(term);
  };
  const onRecentSearchClick = (term: string) => {
    leaveField(term);
    setSearched(term);
    onSearch(term);
  };

  /** For a customer who has emptied the field, but goes on with the results: the field names them again. */
  const keepResults = useCallback(
    () => onChangeSearch((text) => (text.trim() ? text : searched)),
    [searched],
  );

  /**
   * Takes the keyboard's focus when the sheet of one of the field's buttons has closed, because the field's text hides
   * that button by now. The results stay in sight until the customer goes on with the field.
   */
  const returnToField = () => {
    if (!isBrowser || !search || !navigation.isFocused()) return; // a phone would open its keyboard
    inputRef.current?.focus();
    onToggleInputFocused(false);
  };

  const { isBottomSheetOpen } = useBottomSheet();
  const hasLeftEmpty = !isInputFocused && !search.trim() && Boolean(searched);
  useEffect(() => {
    if (!hasLeftEmpty) return;
    return afterPress(() => {
      // the customer has only followed a result, or is asked something about it
      if (!navigation.isFocused() || isBottomSheetOpen) return keepResults();
      onChangeSearch('');
      setSearched('');
      onSearch('');
    });
  }, [hasLeftEmpty, isBottomSheetOpen, keepResults, navigation, onSearch]);

  return {
    search,
    onChangeText(text: string) {
      onToggleInputFocused(true);
      onChangeSearch(text);
    },
    isInputFocused,
    onToggleInputFocused,
    keepResults,
    returnToField,
    inputRef,
    recentSearches,
    onRecentSearchClick,
    onSubmitSearch(text = search) {
      const term = text.trim(); // phones put a space after a suggested word
      onRecentSearchClick(term);
      if (term) cacheHelper.writeQuery(RECENT_SEARCHES, { searchTerms: withTerm(recentSearches, term) });
    },
    onCancel: () => leaveField(searched),
  };
}
