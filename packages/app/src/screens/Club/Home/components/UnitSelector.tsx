/*
 * Draws a bar with the name of the favourite unit, in the colours of the theme's header.
 * `UnitChoice` hands its child the `choose` function, which a press on the bar calls. The
 * component has no state: the name comes from the session context.
 */
import { PlaceBar } from '~/components/home/PlaceBar';
import { Container } from '~/components/kit/Container/Container';
import { UnitChoice } from '~/components/store/UnitChoice';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { translate } from '~/i18n/translate';
import { useTheme } from '~/theme/ThemeContext';

/** Shows the chosen unit, and lets the customer choose another one. */
export function UnitSelector() {
  const { favoriteUnit } = useConsumer();
  return (
    <Container colorScheme={useTheme().components.header.colorScheme}>
      <UnitChoice>
        {(choose) => (
          <PlaceBar
            icon="store"
            label={translate('screen.club_home.your_store', { store: favoriteUnit?.name })}
            onPress={choose}
          />
        )}
      </UnitChoice>
    </Container>
  );
}
