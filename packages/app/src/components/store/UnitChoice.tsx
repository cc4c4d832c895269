import { useState, type ReactNode } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { IAppType } from '~/contexts/app/appType';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { lateComponent } from '~/hooks/lateComponent';
import { useNavigator } from '~/navigation/useNavigator';

const UnitSheet = lateComponent(
  async () => (await import('./StoreBottomSheet/StoreBottomSheet')).StoreBottomSheet,
);

/**
 * Gives its children a function with which the customer chooses a club unit. It opens a sheet; in an app without a shop
 * it opens a screen, because there the customer may have to choose a retailer flag first.
 */
export function UnitChoice({ children }: { children: (choose: () => void) => ReactNode }) {
  const { handleChangeFavoriteUnit } = useConsumer();
  const { appType } = useApp();
  const { push } = useNavigator();
  const [sheet, setSheet] = useState<{ isOpen: boolean }>();

  const choose = () =>
    appType === IAppType.ClubOnly
      ? push('select_store_new', { gestureEnabled: true, autoSelectStore: false })
      : setSheet({ isOpen: true });
  return (
    <>
      {children(choose)}
      {sheet && (
        <UnitSheet
          isClub
          isOpen={sheet.isOpen}
          onClose={() => setSheet({ isOpen: false })}
          onChange={handleChangeFavoriteUnit}
        />
      )}
    </>
  );
}
