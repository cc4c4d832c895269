/*
 * Shows an offer's activation button in one of two states. The offer comes from the surrounding
 * `OfferProvider` and its state from `useActivation`. A press goes through `useLoggedinAction` to
 * `activateOffer`; success comes back through `useActivation`, and a failure appears in a snack
 * bar.
 */
import { StyleSheet } from 'react-native';
import { errorMessage } from '~/client/errorMessage';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { Button } from '~/components/kit/Button/Button';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { activateOffer, useActivation } from '~/contexts/offers/activatedOffers';
import { translate } from '~/i18n/translate';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { touchSize } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { useOffer } from '../OfferProvider';

/**
 * The keys are also the values that `standsIn` allows. On a card, half past two on 5 March reads
 * "05/03 às 14:30".
 */
const patterns = { card: "dd/MM 'às' HH:mm", details: 'dd/MM/yy - HH:mm' };

/** Activates the offer, which the till ignores until then. Afterwards the button shows the time of the activation. */
export function ActivateButton({ standsIn }: { standsIn: keyof typeof patterns }) {
  const { item } = useOffer();
  const { isActivated, activatedAt } = useActivation(item);
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const { composeClientColors } = useColorScheme();
  const colours = composeClientColors(useTheme().components.productCards);
  const activate = useLoggedinAction(() => {
    // Removes the message of an earlier failure before the new attempt.
    hideSnackbar();
    activateOffer(item).catch((error: unknown) => showSnackbar(errorMessage(error), 'danger'));
  }, true);

  // The hooks all stand above this return, because React needs them in the same order in both
  // states.
  if (isActivated) {
    const moment = dateHelper.formatInstant(activatedAt, patterns[standsIn]);
    const text = translate('screen.club_offers_activatable.activated_discount');
    return (
      <Button
        outline
        disabled
        size={standsIn === 'card' ? 'xs' : 'md'}
        fontWeight="400"
        color="gray.600"
        about={item.name}
        testID="activateOffer_button"
        style={[styles.button, styles.done]}
      >
        {`${text} ${moment}`.trim()}
      </Button>
    );
  }
  // On a card the text colour is fixed; elsewhere it comes from the theme's product cards.
  const look =
    standsIn === 'card'
      ? ({ size: 'sm', outline: true, color: 'gray.800' } as const)
      : ({ size: 'md', color: colours?.color } as const);
  return (
    <Button
      {...look}
      bgColor={colours?.backgroundColor}
      about={item.name}
      testID="activateOffer_button"
      onPress={activate}
      style={styles.button}
    >
      screen.club_offers_activatable.activate_discount
    </Button>
  );
}

/**
 * `minHeight` keeps the button tall enough to touch even in the sizes 'xs' and 'sm'.
 */
const styles = StyleSheet.create({
  button: { minHeight: touchSize, paddingHorizontal: 0 },
  done: { borderColor: 'transparent' },
});
