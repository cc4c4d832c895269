import { useState } from 'react';
import { PlaceBar } from '~/components/home/PlaceBar';
import { Container } from '~/components/kit/Container/Container';
import { useApp } from '~/contexts/app/AppProvider';
import { IAppType } from '~/contexts/app/appType';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { lateComponent } from '~/hooks/lateComponent';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { useTheme } from '~/theme/ThemeContext';

const UnitSheet = lateComponent(
  async () => (await import('~/components/store/StoreBottomSheet/StoreBottomSheet')).StoreBottomSheet,
);

/** Names the unit that the page is about. A club without a shop may have several flags to choose from first. */
export function UnitSelector() {
  const { favoriteUnit, handleChangeFavoriteUnit } = useConsumer();
  const { appType } = useApp();
  const { push } = useNavigator();
  const [sheet, setSheet] = useState<{ isOpen: boolean }>();

  const choose = () =>
    appType === IAppType.ClubOnly
      ? push('select_store_new', { gestureEnabled: true, autoSelectStore: false })
      : setSheet({ isOpen: true });
  return (
    <Container colorScheme={useTheme().components.header.colorScheme}>
      <PlaceBar
        icon="store"
        label={translate('screen.club_home.your_store', { store: favoriteUnit?.name })}
        onPress={choose}
      />
      {sheet && (
        <UnitSheet
          isClub
          isOpen={sheet.isOpen}
          onClose={() => setSheet({ isOpen: false })}
          onChange={handleChangeFavoriteUnit}
        />
      )}
    </Container>
  );
}
