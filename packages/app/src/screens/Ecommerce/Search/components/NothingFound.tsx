/*
 * Chooses the message for a search that succeeded but has no products.
 */
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { translate } from '~/i18n/translate';
import { useSearch } from '../SearchProvider';

/** Says that no product matches the search term, or the filters. */
export function NothingFound() {
  const { search: term, departmentId } = useSearch().searchParams;
  // The term is named only when no department is set; a term narrowed down to nothing by brand or
  // price still gets this message.
  return term && !departmentId ? (
    <NegativeScreen
      bg={null}
      title={translate('screen.search.not_found_title', { term })}
      subtitle="screen.search.not_found_subtitle"
    />
  ) : (
    <NegativeScreen bg={null} title="screen.search.filter.title" subtitle="screen.search.filter.subtitle" />
  );
}
