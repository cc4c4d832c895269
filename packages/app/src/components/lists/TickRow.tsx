import type { ComponentProps, ReactNode } from 'react';
import { CheckboxBase } from '~/components/kit/Checkbox/CheckboxBase';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { translate } from '~/i18n/translate';

interface TickRowProps extends Pick<
  ComponentProps<typeof ListItem>,
  'title' | 'subtitle' | 'titleProps' | 'controlAfter' | 'minHeight' | 'children'
> {
  /** What is ticked. */
  name: string;
  isChecked: boolean;
  onToggle: () => void;
  /** Stands between the box and the texts. */
  picture?: ReactNode;
  /** Of the box. */
  testID: string;
  rowTestID?: string;
}

/** A row that a press anywhere on it ticks. For keyboards and screen readers its box alone is a stop. */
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
