import { textOf } from '~/components/kit/Text/Text';
import { StoreContactsInForms } from '~/components/store/StoreContactsInForms/StoreContactsInForms';
import { LogoBar } from './LogoBar';

/** Tells customers that the retailer has closed the shop for a while, and how to reach its stores. */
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
