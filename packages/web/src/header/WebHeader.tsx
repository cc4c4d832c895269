import { AddressBottomSheet } from '~/components/address/AddressBottomSheet/AddressBottomSheet';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { StoreModal } from '../stores/StoreModal';
import { HeaderBottom } from './HeaderBottom';
import { HeaderMiddle } from './HeaderMiddle';
import { HeaderTop } from './HeaderTop';
import { EWebHeaderType } from './headerType';
import { useWebHeader, WebHeaderProvider, type WebHeaderProps } from './WebHeaderProvider';

/** The page's header. Its type decides which of the three bars it shows. */
export const WebHeader = (props: WebHeaderProps) => (
  <WebHeaderProvider {...props}>
    <header>
      <Bars />
    </header>
    <HeaderDialogs />
  </WebHeaderProvider>
);

function Bars() {
  const { headerType } = useWebHeader();
  if (headerType === EWebHeaderType.HEADLESS) return null;
  const isFull = headerType === EWebHeaderType.FULL;
  // the search field keeps the focus on the way to another page, because its bar is always the second of three children
  return (
    <>
      {isFull ? <HeaderTop /> : null}
      <HeaderMiddle />
      {isFull ? <HeaderBottom /> : null}
    </>
  );
}

/** The choice of a store and of a delivery address, which the bars open. */
function HeaderDialogs() {
  const header = useWebHeader();
  const { isLoggedIn, addressData } = useConsumer();
  return (
    <>
      <StoreModal
        isOpen={header.isStoreBottomSheetOpen}
        onClose={() => header.toggleStoreBottomSheetOpen(false)}
      />
      {isLoggedIn ? (
        <AddressBottomSheet
          isOpen={header.isAddressBottomSheetOpen}
          onClose={() => header.toggleAddressBottomSheetOpen(false)}
          current={addressData}
          saveOnCache
        />
      ) : null}
    </>
  );
}
