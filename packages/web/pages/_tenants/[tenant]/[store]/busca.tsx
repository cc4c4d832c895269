import { SearchPage } from '../../../../src/pages/SearchPage';
import { wordPage } from '../../../../src/server/searchPage';

export default SearchPage;

export const getServerSideProps = wordPage;
