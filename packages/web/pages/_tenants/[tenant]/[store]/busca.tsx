/*
 * Pairs the search screen with `resultsPage`, run on each request.
 */
import { SearchPage } from '../../../../src/pages/SearchPage';
import { resultsPage } from '../../../../src/server/searchPage';

export default SearchPage;

export const getServerSideProps = resultsPage;
