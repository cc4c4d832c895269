import { textOf } from '~/components/kit/Text/Text';
import { StoreContactsInForms } from '~/components/store/StoreContactsInForms/StoreContactsInForms';
import { LogoBar } from './LogoBar';

/** The retailer has closed the whole shop for a while: how to reach them otherwise. */
export const ClosedPage = () => (
  <>
    <LogoBar />
    <div className="notice">
      <h1>{textOf('screen.unavailable.title')}</h1>
      <p>{textOf('screen.unavailable.subtitle')}</p>
      <StoreContactsInForms alignSelf="stretch" maxWidth="360px" mx="auto" mt="t4" />
    </div>
  </>
);
