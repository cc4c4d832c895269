/*
 * Shows the flags as a radio group above a continue button. A tap on a tile only checks and
 * previews the flag; continue hands it to `onSelectFlag`, whose answer is the next step to push.
 * An empty answer means that the provider has opened the club or that the customer has already
 * left, so nothing is pushed.
 */
import { useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { selectedFlagIdReactiveVar } from '~/client/variables';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Screen } from '~/components/frame/Screen/Screen';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { useNavigation } from '~/navigation/library';
import type { NativeStackNavigationProp } from '~/navigation/navigators';
import { useHeaderColors } from '~/theme/colorScheme';
import { column } from '~/theme/column';
import { FlagTile } from './FlagTile';
import { useFlagSelector } from './FlagSelectorProvider';
import type { UnitSteps } from './unitSteps';

/** Asks for one of the retailer's flags: the brands of its stores. */
export function FlagScreen() {
  const { push } = useNavigation<NativeStackNavigationProp<UnitSteps>>();
  const { isLoadingConfigs } = useApp();
  const { flags, previewFlag, onSelectFlag } = useFlagSelector();
  const { showSnackbar } = useSnackBar();
  // Read once, on the first render: the stored flag wins over the default one. With 'hiper' stored
  // and 'bairro' as default, 'hiper' is checked. With neither, nothing is checked and the button
  // stays disabled.
  const [checkedId, setCheckedId] = useState(
    () => selectedFlagIdReactiveVar() ?? flags.find((flag) => flag.default)?.id,
  );

  const [goOn, isContinuing] = useOneAtATime(async (flagId: string) => {
    // A failure leaves the customer here with the same tile checked, so continue can be pressed
    // again.
    try {
      const step = await onSelectFlag(flagId);
      if (step) push(step);
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
  });

  return (
    <Screen
      backgroundColor="white"
      bgStatusBar={useHeaderColors().backgroundColor}
      Footer={
        <Container {...column} px="t6" py="t4">
          <Button
            size="lg"
            disabled={!checkedId}
            loading={isContinuing || isLoadingConfigs}
            testID="button_select_flag"
            onPress={() => checkedId && void goOn(checkedId)}
          >
            component.button.continue
          </Button>
        </Container>
      }
    >
      <Container role="radiogroup" aria-label={translate('screen.select_unit.title_flag')} gap="t5">
        {flags.map((flag) => (
          <FlagTile
            key={flag.id}
            name={flag.name}
            logo={flag.logoSelectorRetailerFlag}
            isChecked={flag.id === checkedId}
            onPress={() => {
              // The check doesn't wait for the preview. Continue uses `checkedId`, so a quick
              // press after the tap already takes the new flag.
              setCheckedId(flag.id);
              void previewFlag(flag.id);
            }}
          />
        ))}
      </Container>
    </Screen>
  );
}
