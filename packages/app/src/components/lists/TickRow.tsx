import type { ComponentProps, ReactNode } from 'react';
import { CheckboxBase } from '~/components/kit/Checkbox/CheckboxBase';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { translate } from '~/i18n/translate';

interface TickRowProps extends Pick<
  ComponentProps<typeof ListItem>,
  'title' | 'subtitle' | 'titleProps' | 'controlAfter' | 'minHeight' | 'children'
> {
  /** What the check box ticks, for its spoken label. */
  name: string;
  isChecked: boolean;
  onToggle: () => void;
  /** Shown between the check box and the texts. */
  picture?: ReactNode;
  /** Belongs to the check box, `rowTestID` to the whole row. */
  testID: string;
  rowTestID?: string;
}

/**
 * A row with a check box, which a press anywhere on the row ticks. Keyboards and screen readers stop only at the check
 * box.
 */
export const TickRow = ({ name, isChecked, onToggle, picture, testID, rowTestID, ...row }: TickRowProps) => (
  <ListItem
    {...row}
    raw
    controlBefore={
      <>
        <CheckboxBase
          iconSize={10}
          checked={isChecked}
          accessibilityLabel={translate('accessibility.component.checkbox.label', { name })}
          onChange={onToggle}
          testID={testID}
        />
        {picture}
      </>
    }
    onPress={onToggle}
    role={undefined}
    accessible={false}
    tabIndex={-1}
    testID={rowTestID}
    py="t2"
  />
);
