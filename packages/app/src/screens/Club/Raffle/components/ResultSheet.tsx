/*
 * Shows the outcome of a raffle in a bottom sheet that keeps no state of its own. `result` decides
 * both whether the sheet is open and which icon and texts it holds. The button and the sheet share
 * `onClose`, so the parent has to clear `result` there, or the sheet stays open.
 */
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { Icons } from '~/resources/icons/Icons';
import { useTheme } from '~/theme/ThemeContext';

export type RaffleResult = 'winner' | 'lose';

const Winner = Icons.raffle_winner_icon;
const Lose = Icons.raffle_lose_icon;

/** Whether the customer has won a prize. */
export function ResultSheet({ result, onClose }: { result?: RaffleResult; onClose: () => void }) {
  const color = useTheme().colors.client.primary.backgroundColor;
  // The hook-free lookup needs a complete key even while there is no result. The 'lose' texts
  // chosen then aren't shown, because the label and the content both wait for `result`.
  const texts = textsIn(`screen.raffle_details.result_sheet.${result ?? 'lose'}`);
  return (
    <ContentSheet open={Boolean(result)} onClose={onClose} label={result && texts('title')}>
      {result && (
        <Container alignItems="center" gap="t4">
          {result === 'winner' ? (
            <Winner size={120} color={color} aria-hidden />
          ) : (
            <Lose size={95} color={color} aria-hidden />
          )}
          <Text role="heading" fontSize="lg" fontWeight="700" textAlign="center">
            {texts('title')}
          </Text>
          <Text fontSize="md" color="gray.600" textAlign="center">
            {texts('message')}
          </Text>
          <Button width="100%" variant="primary" testID="button_raffle_close_result_sheet" onPress={onClose}>
            component.button.ok
          </Button>
        </Container>
      )}
    </ContentSheet>
  );
}
