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
  switch (useWebHeader().headerType) {
    case EWebHeaderType.FULL:
      return (
        <>
          <HeaderTop />
          <HeaderMiddle />
          <HeaderBottom />
        </>
      );
    case EWebHeaderType.COMPACT:
    case EWebHeaderType.MINIMAL:
      return <HeaderMiddle />;
    default:
      return null;
  }
}

/** The choice of a store and of a delivery address, which the bars open. */
function HeaderDialogs() {
  const header = useWebHeader();
  const { isLoggedIn, addressData, saveAddressCache } = useConsumer();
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
          onChange={saveAddressCache}
        />
      ) : null}
    </>
  );
}
