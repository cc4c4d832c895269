import type { NextPageContext } from 'next';
import MissingPage from './404';
import FailedPage from './500';

/** The framework shows this page for an address that it can't read (status 400), and when a page fails. */
const ErrorPage = ({ status }: { status?: number }) => (status === 400 ? <MissingPage /> : <FailedPage />);
ErrorPage.getInitialProps = ({ res }: NextPageContext) => ({ status: res?.statusCode });
export default ErrorPage;
