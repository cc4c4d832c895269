/*
 * Draws the chevron button that leaves a screen, running the caller's action if there is one and
 * the navigator's otherwise.
 */
import type { ColorValue } from '~/theme/colors';
import { useIsCramped } from '~/hooks/useIsCramped';
import { useNavigation } from '~/navigation/library';
import { IconButton } from '../IconButton/IconButton';
import { isSecondClick } from '../Touchable/isSecondClick';

type BackButtonProps = {
  tintColor?: ColorValue;
  /** Runs in place of going back. */
  onPress?: () => void;
};

export function BackButton({ tintColor, onPress }: BackButtonProps) {
  const { goBack } = useNavigation();
  // Where space is short the words are only spoken; otherwise they stand beside the chevron.
  const text = useIsCramped()
    ? { accessibilityLabel: 'component.button.back' }
    : {
        label: 'component.button.back',
        LabelProps: { fontSize: 'md', fontWeight: '400', mt: 't1/2', color: tintColor } as const,
      };
  // A second click is dropped here, as it could otherwise go back two screens. The action is
  // called without the press event.
  return (
    <IconButton
      {...text}
      iconName="chevron-left"
      iconSize="2xl"
      iconColor={tintColor}
      ml={2}
      testID="backButton"
      series="back"
      onPress={(event) => isSecondClick(event) || (onPress ?? goBack)()}
    />
  );
}
