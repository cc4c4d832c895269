/*
 * Holds the state that the header's bars, search fields and dialogs share, and hands it out
 * through a context. Typed text goes into the state, and after a pause a search for it supplies
 * the suggestions; submitting moves to the results page, whose q parameter in turn sets the field.
 * The dialogs and the drawer are plain flags, which the bars set and other components read.
 */
import Router from 'next/router';
import { createContext, useContext, useEffect, useState, type PropsWithChildren } from 'react';
import { useOpenLogin } from '~/components/account/LoginGuards/useOpenLogin.site';
import { textOf } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useProductsListLazyQuery } from '~/graphql/catalogue/productsList';
import { textsIn } from '~/i18n/textsIn';
import { useRoute } from '~/navigation/library.site';
import { debounceTime } from '~/utils/debounceTime';
import { usePage, type Page } from '../shell/PageContext';
import { useOnPageLeft } from '../shell/useOnPageLeft';
import { EWebHeaderType } from './headerType';

/**
 * An option has either a link or an action. The menu tells them apart by the presence of link, and
 * uses the label as the key, so labels must differ.
 */
export type AccountOption = { label: string } & ({ link: string } | { action: () => void });

const textKeys = textsIn('component.web_header.header_middle.my_account_menu_options');
const suggestionDelay = 400;
/** A press on a suggestion first takes the focus from the field. The suggestions have to stay until the press ends. */
const closingDelay = 500;

/**
 * Encoding keeps the text in one parameter: "a & b" becomes q=a%20%26%20b, where a bare & would
 * end the value after "a ".
 */
const resultsPage = (slug: string, text: string) => `/${slug}/busca?q=${encodeURIComponent(text)}`;

/** Finds up to five products for the typed text. Products for an earlier text are never shown. */
function useEagerSearch(text: string, { slug, storeId }: Page) {
  const [search, { data, loading, variables }] = useProductsListLazyQuery();
  useEffect(() => {
    debounceTime(
      () => {
        // Checked inside the delayed function, so that clearing the field also replaces a search
        // still waiting for the earlier text.
        if (!text) return;
        void Router.prefetch(resultsPage(slug, text)); // loads the code of the results page
        const firstProducts = { page: 1, pageSize: 5, storeId, sortBy: 'RELEVANCE' } as const;
        // A failed search is only logged. The customer sees no suggestions and can still submit
        // the text.
        search({ variables: { ...firstProducts, search: text } }).catch(console.warn);
      },
      suggestionDelay,
      'suggestions',
    );
  }, [text, slug, storeId, search]);
  // After "arr" grows to "arroz", the variables still hold "arr" until the next search starts.
  // Until then the result counts as outdated, and the hook returns no products and no loading
  // flag.
  const isCurrent = Boolean(text) && variables?.search === text;
  return {
    eagerSearchProducts: (isCurrent && data?.ecommerceProducts?.products) || [],
    isEagerSearchLoading: isCurrent && loading,
  };
}

function useAccountOptions(): AccountOption[] {
  const { slug } = usePage();
  const { isLoggedIn, handleLogout } = useConsumer();
  const openLogin = useOpenLogin();
  // Guests get a single option, which opens the login.
  if (!isLoggedIn) return [{ label: textOf(textKeys('log_in')), action: () => openLogin() }];
  const entry = (name: string, page: string) => ({
    label: textOf(textKeys(name)),
    link: `/${slug}/conta/${page}`,
  });
  return [
    entry('my_data', 'dados-pessoais'),
    entry('my_addresses', 'meus-enderecos'),
    entry('orders', 'pedidos'),
    entry('change_password', 'alterar-senha'),
    {
      label: textOf(textKeys('log_out')),
      action: () => {
        // Leaves for the start page without waiting for the logout to finish.
        void handleLogout();
        void Router.push(`/${slug}`);
      },
    },
  ];
}

function useWebHeaderValue(headerType: EWebHeaderType) {
  const page = usePage();
  // Object() turns missing params into an empty object, so a page without q gives an empty text.
  const pageSearch = String(Object(useRoute().params).q ?? '');
  // Remembers which page search the text belongs to. On the results for "leite", typing "café"
  // stores both, and the text stays until q itself changes.
  const [text, setText] = useState({ pageSearch, value: pageSearch });
  // when the customer comes to the results of another search, the field shows that search
  if (text.pageSearch !== pageSearch) setText({ pageSearch, value: pageSearch });
  const searchValue = text.value;

  const [isStoreBottomSheetOpen, toggleStoreBottomSheetOpen] = useState(false);
  const [isAddressBottomSheetOpen, toggleAddressBottomSheetOpen] = useState(false);
  const [isBottomSearchOpen, toggleBottomSearchOpen] = useState(false);
  const [isInputAutoSuggestOpen, setAutoSuggestOpen] = useState(false);

  // The header stays mounted between pages, so an open dialog would otherwise follow the customer
  // to the next one.
  useOnPageLeft(() => {
    toggleStoreBottomSheetOpen(false);
    toggleAddressBottomSheetOpen(false);
  });

  useEffect(() => {
    // The change event fires when the width crosses 768 pixels in either direction, and each time
    // the drawer and the list close.
    const wide = matchMedia('(min-width: 768px)');
    const close = () => {
      toggleBottomSearchOpen(false);
      setAutoSuggestOpen(false);
    };
    wide.addEventListener('change', close);
    return () => wide.removeEventListener('change', close);
  }, []);

  return {
    headerType,
    searchValue,
    // Stores the current page search with the text. With an older one, the comparison during
    // rendering would overwrite what was typed.
    onChangeSearchValue: (value: string) => setText({ pageSearch, value }),
    onSearch() {
      // Spaces alone don't count as a search. The suggestions also use the trimmed text, so a
      // trailing space starts no new search.
      const search = searchValue.trim();
      if (!search) return;
      setAutoSuggestOpen(false);
      void Router.push(resultsPage(page.slug, search));
    },
    ...useEagerSearch(searchValue.trim(), page),
    isStoreBottomSheetOpen,
    toggleStoreBottomSheetOpen,
    isAddressBottomSheetOpen,
    toggleAddressBottomSheetOpen,
    isBottomSearchOpen,
    toggleBottomSearchOpen,
    isInputAutoSuggestOpen,
    // Opens with a delay of 0 and closes after 500 ms, unless the caller passes its own delay.
    // Both directions share one key, so focus that moves from the field to a suggestion replaces
    // the pending close.
    toggleInputAutoSuggestOpen: (isOpen: boolean, delay = isOpen ? 0 : closingDelay) =>
      debounceTime(() => setAutoSuggestOpen(isOpen), delay, 'suggestion list'),
    myAccountOptions: useAccountOptions(),
  };
}

/**
 * The default is an empty object, so a component outside the provider reads undefined for every
 * value and fails when it calls a function from it.
 */
const WebHeaderContext = createContext({} as ReturnType<typeof useWebHeaderValue>);

export const useWebHeader = () => useContext(WebHeaderContext);

export type WebHeaderProps = PropsWithChildren<{ headerType?: EWebHeaderType }>;

export const WebHeaderProvider = ({ headerType = EWebHeaderType.FULL, children }: WebHeaderProps) => (
  <WebHeaderContext value={useWebHeaderValue(headerType)}>{children}</WebHeaderContext>
);
