/*
 * Lets the customer type a search, and shows suggestions below the field while the focus is within
 * the form. The text and the open state live in the header's context, so two mounted copies of the
 * field stay in step. Without scripts the browser submits the form to the results page with the
 * text as q, the same address that the scripted search opens.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';
import { onDismissKey } from '~/platform/dismissKey';
import { usePage } from '../shell/PageContext';
import { useEarlyText } from '../shell/useEarlyText';
import { AutoSuggestOptions } from './AutoSuggestOptions';
import { useWebHeader } from './WebHeaderProvider';

/** A plain HTML form, so that customers can search even before the page's scripts have run. */
export function SearchField({ className, isFocused = false }: { className?: string; isFocused?: boolean }) {
  const { slug } = usePage();
  const header = useWebHeader();
  const { searchValue, onChangeSearchValue, isInputAutoSuggestOpen, toggleInputAutoSuggestOpen } = header;
  const form = useRef<HTMLFormElement>(null);
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => {
    // Takes the focus when the drawer opens, without letting the browser scroll the page to the
    // field.
    if (isFocused) input.current?.focus({ preventScroll: true });
  }, [isFocused]);

  useEarlyText(input, searchValue, (text) => {
    onChangeSearchValue(text);
    // Both copies of the field can get here. The focus check keeps one that the customer isn't
    // using from opening the list.
    if (document.activeElement === input.current) toggleInputAutoSuggestOpen(true);
  });

  const closeSuggestions = useEffectEvent(() => {
    // Each copy registers for the dismiss key, so only the one with the focus reacts. Without text
    // no list is visible, and false says that nothing was closed.
    if (!searchValue || !form.current?.contains(document.activeElement)) return false;
    // Has to come before the closing call: focusing the field from a suggestion triggers onFocus,
    // which asks for the list to open. The later call then wins.
    input.current?.focus();
    toggleInputAutoSuggestOpen(false, 0);
    return true;
  });
  useEffect(() => {
    if (!isInputAutoSuggestOpen) return;
    return onDismissKey(
      () => closeSuggestions(),
      () => false, // going back leaves the page, as with any list below a field
    );
  }, [isInputAutoSuggestOpen]);

  return (
    <form
      ref={form}
      role="search"
      action={`/${slug}/busca`}
      className={className}
      onSubmit={(event) => {
        // Stops the browser's own submit, which would reload the whole page. A blank text only
        // loses the focus, because onSearch ignores it.
        event.preventDefault();
        input.current?.blur();
        header.onSearch();
      }}
      onFocus={() => toggleInputAutoSuggestOpen(true)}
      onBlur={() => toggleInputAutoSuggestOpen(false)}
    >
      <div className="search">
        <button
          type="submit"
          aria-label={textOf('component.web_header.header_middle.search_placeholder')}
          tabIndex={-1}
        >
          <AwesomeIcon icon="search" size="2xl" color="gray.500" />
        </button>
        <input
          ref={input}
          type="search"
          name="q"
          value={searchValue}
          placeholder={textOf('component.web_header.header_middle.search_placeholder')}
          aria-label={textOf('component.web_header.header_middle.search_placeholder')}
          data-testid="searchProducts"
          autoComplete="off"
          onChange={(event) => {
            onChangeSearchValue(event.target.value);
            // The field may still have the focus after the list was dismissed, so no focus event
            // would open it again. Typing does.
            toggleInputAutoSuggestOpen(true);
          }}
        />
        {searchValue ? (
          <button
            type="button"
            aria-label={textOf('component.button.clear')}
            onClick={() => {
              // This button vanishes along with the text, so the focus is moved to the field.
              onChangeSearchValue('');
              input.current?.focus();
            }}
          >
            <AwesomeIcon icon="xmark" size="lg" />
          </button>
        ) : null}
      </div>
      <AutoSuggestOptions />
    </form>
  );
}
