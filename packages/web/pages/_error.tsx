import type { NextPageContext } from 'next';
import MissingPage from './404';
import FailedPage from './500';

/** What the framework answers with by itself: to an address that can't be read, or in place of a page that broke. */
const ErrorPage = ({ status }: { status?: number }) => (status === 400 ? <MissingPage /> : <FailedPage />);
ErrorPage.getInitialProps = ({ res }: NextPageContext) => ({ status: res?.statusCode });
export default ErrorPage;
