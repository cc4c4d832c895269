/*
 * Pairs the search screen with `departmentPage`, run on each request.
 */
import { SearchPage } from '../../../../src/pages/SearchPage';
import { departmentPage } from '../../../../src/server/searchPage';

export default SearchPage;

export const getServerSideProps = departmentPage;
