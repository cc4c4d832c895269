import type { RefCallBack } from 'react-hook-form';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';
import { OptionField } from '../Picker/OptionField';
import { useOptionSheet } from '../Picker/useOptionSheet';

export type ChoiceProps = {
  ref: RefCallBack;
  id: string;
  /** The spoken name. */
  name: string;
  title?: string;
  options: readonly string[];
  /** -1 while nothing is chosen. */
  chosen: number;
  error?: string;
  disabled: boolean;
  testID?: string;
  /** Receives -1 when the customer clears the choice. */
  onChoose: (index: number) => void;
  onBlur: () => void;
};

export function Choice({ title, options, chosen, onChoose, onBlur, ref, disabled, ...props }: ChoiceProps) {
  const openSheet = useOptionSheet();
  const choose = (index: number) => {
    onChoose(index);
    onBlur(); // a phone sends no blur event here, and some forms check a field only then
  };
  return (
    <OptionField
      {...props}
      ref={ref}
      disabled={disabled}
      value={options[chosen]}
      onOpen={() => openSheet({ title, options, chosen, onChoose: choose, onClear: () => choose(-1) })}
    >
      {disabled ? null : (
        <Container px="t4">
          <AwesomeIcon icon="chevron-down" size="lg" />
        </Container>
      )}
    </OptionField>
  );
}
