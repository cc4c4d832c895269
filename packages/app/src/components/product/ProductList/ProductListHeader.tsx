/*
 * Puts the count, the right word for it, and the quoted search text and category into one
 * sentence, such as: 1 Resultado para "minas frescal" em "Frios". The pieces are nested in a
 * single text, so they wrap together like a sentence.
 */
import { memo } from 'react';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import type { FontSize, SpaceToken } from '~/theme/tokens';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { Text, textOf } from '~/components/kit/Text/Text';

/**
 * Without a search text or a category, that part is left out along with its preposition.
 */
type ProductListHeaderProps = Omit<ContainerProps, 'children'> & {
  totalFound?: number | null;
  searchedText?: string | null;
  selectedCategory?: string | null;
};

const wordOf = (name: 'result' | 'results' | 'for' | 'in') => textOf(`component.product_list.header.${name}`);

/** Says how many products were found, for which words and in which category. */
export const ProductListHeader = memo(function ProductListHeader({
  totalFound,
  searchedText,
  selectedCategory,
  ...props
}: ProductListHeaderProps) {
  const px = useBreakpointValue<SpaceToken>({ base: 't2', sm: 't4', md: 't6' });
  const fontSize = useBreakpointValue<FontSize>({ base: 'sm', sm: 'md' });
  // The spaces around the word belong to the string, because JSX drops line breaks between
  // elements.
  const quoted = (word: 'for' | 'in', text?: string | null) =>
    text ? (
      <>
        {` ${wordOf(word)} `}
        <Text raw fontSize={fontSize} fontStyle="italic">{`"${text}"`}</Text>
      </>
    ) : null;
  // A count of 0 is printed in normal weight, and a missing one prints nothing. Both take the
  // plural word, since the singular is for exactly 1.
  return (
    <Container px={px} mb="t3" {...props}>
      <Text raw fontSize={fontSize}>
        {totalFound ? (
          <Text raw fontSize={fontSize} fontWeight="700">
            {totalFound}
          </Text>
        ) : (
          totalFound
        )}
        {` ${wordOf(totalFound === 1 ? 'result' : 'results')}`}
        {quoted('for', searchedText)}
        {quoted('in', selectedCategory)}
      </Text>
    </Container>
  );
});
