import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { cacheHelper } from '~/client/cacheHelper';
import { RECENT_SEARCHES } from '~/client/localState';
import { useCached } from '~/client/useCached';
import { withTerm } from './recentTerms';

export interface SearchBarOptions {
  /** Gets what is searched for, cut of outer blanks; the empty text where the field was emptied. */
  onSearch: (term: string) => void;
  initialSearch?: string;
}

const none: string[] = [];

export function useSearchBar({ onSearch, initialSearch = '' }: SearchBarOptions) {
  const [search, onChangeSearch] = useState(initialSearch);
  const [isInputFocused, onToggleInputFocused] = useState(false);
  /** What the results are for, whatever has been typed since. */
  const [searched, setSearched] = useState(initialSearch);
  const inputRef = useRef<TextInput>(null);
  const recentSearches = useCached(RECENT_SEARCHES)?.searchTerms ?? none;

  const leaveWith = (term: string) => {
    onToggleInputFocused(false);
    inputRef.current?.blur();
    onChangeSearch(term);
  };
  const onRecentSearchClick = (term: string) => {
    leaveWith(term);
    setSearched(term);
    onSearch(term);
  };

  return {
    search,
    onChangeSearch,
    isInputFocused,
    onToggleInputFocused,
    inputRef,
    recentSearches,
    onRecentSearchClick,
    onSubmitSearch(text = search) {
      const term = text.trim(); // keyboards end a suggestion with a blank
      onRecentSearchClick(term);
      if (term) cacheHelper.writeQuery(RECENT_SEARCHES, { searchTerms: withTerm(recentSearches, term) });
    },
    onCancel: () => leaveWith(searched),
  };
}
