import { CheckboxBase } from '~/components/kit/Checkbox/CheckboxBase';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { translate } from '~/i18n/translate';
import { itemCount } from './itemCount';

interface ChoiceRowProps {
  name: string;
  /** How many the list has. */
  items?: number;
  isChecked: boolean;
  onToggle: () => void;
  testID: string;
}

/** A list that something can be put on. For keyboards and screen readers its box alone is a stop. */
export const ChoiceRow = ({ name, items, isChecked, onToggle, testID }: ChoiceRowProps) => (
  <ListItem
    raw
    title={name}
    subtitle={items === undefined ? undefined : itemCount(items)}
    controlBefore={
      <CheckboxBase
        iconSize={10}
        checked={isChecked}
        accessibilityLabel={translate('accessibility.component.checkbox.label', { name })}
        onChange={onToggle}
        testID={testID}
      />
    }
    onPress={onToggle}
    role={undefined}
    accessible={false}
    tabIndex={-1}
    py="t2"
  />
);
