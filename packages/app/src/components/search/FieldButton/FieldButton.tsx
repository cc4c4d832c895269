import type { IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { touchSize } from '~/theme/tokens';

interface FieldButtonProps {
  icon: IconName;
  accessibilityLabel: string;
  testID: string;
  onPress: () => void;
}

/** A button at the end of the search field, to search by voice or barcode. */
export const FieldButton = ({ icon, ...props }: FieldButtonProps) => (
  <IconButton
    {...props}
    iconName={icon}
    iconSize={20}
    iconColor="gray.600"
    width={touchSize}
    height={touchSize}
    justifyContent="center"
  />
);
