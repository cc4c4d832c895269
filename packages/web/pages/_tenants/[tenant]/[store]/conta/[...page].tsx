/*
 * Pairs the app's screens with `privatePage` for addresses under `conta`.
 */
import { AppScreenPage } from '../../../../../src/pages/AppScreenPage';
import { privatePage } from '../../../../../src/server/privatePage';

export default AppScreenPage;

export const getServerSideProps = privatePage('conta');
