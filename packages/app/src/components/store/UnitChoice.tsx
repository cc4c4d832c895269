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
 * Gives its children the way to choose a unit of the club: in a sheet above them, or, where a club without a shop may
 * have several flags to choose from first, on a screen of its own.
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
