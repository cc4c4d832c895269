/*
 * Lays out a step: an optional heading, a search field, an optional shortcut button and the list
 * passed as children. It filters nothing itself; the text goes up through `onSearch`, and the
 * caller returns it as `search` with a list already narrowed.
 */
import type { ReactNode } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { Screen } from '~/components/frame/Screen/Screen';
import { SearchInput } from '~/components/kit/SearchInput/SearchInput';
import { Text } from '~/components/kit/Text/Text';
import { useHeaderColors } from '~/theme/colorScheme';
import { column } from '~/theme/column';

type StepFrameProps = {
  /**
   * Without it no heading is drawn, as on the state step.
   */
  title?: string;
  search: string;
  onSearch: (text: string) => void;
  /**
   * Also serves as the accessible name of the search field, so it must make sense when read aloud.
   */
  placeholder: string;
  /** A button that leads to the unit by another step. */
  shortcut?: { label: string; onPress: () => void } | null;
  children: ReactNode;
};

/** The frame of a step: a search field above a list. */
export const StepFrame = ({ title, search, onSearch, placeholder, shortcut, children }: StepFrameProps) => (
  <Screen noScroll backgroundColor="white" bgStatusBar={useHeaderColors().backgroundColor}>
    {title ? (
      <Text role="heading" fontSize="3xl" fontWeight="600" mb="t5" {...column}>
        {title}
      </Text>
    ) : null}
    <SearchInput
      value={search}
      onChangeText={onSearch}
      ContainerProps={column}
      placeholder={placeholder}
      accessibilityLabel={placeholder}
      testID="search"
    />
    {shortcut ? (
      <Button {...column} outline bgColor="gray.300" color="gray.800" mt="t3" onPress={shortcut.onPress}>
        {shortcut.label}
      </Button>
    ) : null}
    {children}
  </Screen>
);
