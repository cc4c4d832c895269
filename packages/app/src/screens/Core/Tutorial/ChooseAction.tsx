/*
 * Shows one button or two, depending on what the tutorial's context says about this visit and this
 * retailer. Two appear on a first visit where the customer can either buy online or see a store's
 * offers; otherwise one button finishes or goes back.
 */
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { useTutorial } from './TutorialProvider';

/** The buttons of the last slide. */
export function ChooseAction() {
  const { isFirstTime, canChooseStoreType, loadingOnline, ...actions } = useTutorial();
  const { composition } = useTheme().colors.client;
  const pair = useColorScheme().composeClientColors({ colorScheme: composition });
  const look = { size: 'lg', color: pair?.color, bgColor: pair?.backgroundColor } as const;

  // On a repeat visit the button merely goes back, so it doesn't wait for the shop's data.
  if (!isFirstTime || !canChooseStoreType) {
    return (
      <Button {...look} loading={isFirstTime && loadingOnline} onPress={actions.handleFinishTutorial}>
        {isFirstTime ? 'screen.tutorial.finish_tutorial' : 'screen.tutorial.back_button'}
      </Button>
    );
  }
  return (
    <Container gap="t3">
      <Button {...look} loading={loadingOnline} onPress={actions.handleBuyOnline}>
        screen.tutorial.buy_online
      </Button>
      <Button {...look} onPress={actions.handleBuyInPlace}>
        screen.tutorial.physical_store_offers
      </Button>
    </Container>
  );
}
