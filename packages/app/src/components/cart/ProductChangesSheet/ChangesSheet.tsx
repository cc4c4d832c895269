/*
 * Lays out a sheet with a subtitle, one accordion for each kind of change that has products, a
 * closing message and the caller's buttons. The groups come ready sorted in `changedItems`, and
 * the caller decides when the sheet is open. The only state is the header's height, which the
 * sheet reports after layout and which limits the height of the scrolling part.
 */
import { useState, type ReactNode } from 'react';
import { useAvailableHeight } from '~/hooks/useAvailableHeight';
import { translate } from '~/i18n/translate';
import { space } from '~/theme/tokens';
import { Accordion } from '~/components/kit/Accordion/Accordion';
import { ScrollView } from '~/components/kit/BottomSheet/scrolling';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import type { ChangedItems } from './sortChanges';

interface ChangesSheetProps {
  open: boolean;
  /** Without it, only the buttons can close the sheet. */
  onClose?: () => void;
  title: string;
  subtitle: string;
  changedItems: ChangedItems;
  /** The buttons, which stand side by side. */
  children: ReactNode;
}

/** Lists the cart's products whose price or quantity changes, or that are out of stock. */
export function ChangesSheet({ open, onClose, title, subtitle, changedItems, children }: ChangesSheetProps) {
  const [headerHeight, setHeaderHeight] = useState(0);
  // The header counts as 0 until its layout is reported. The report then triggers a render with
  // the right limit.
  const maxHeight = useAvailableHeight(headerHeight + 2 * space.t5);
  const groups = [
    ['component.product_changes.price_change', changedItems.productsWillChangePrice],
    ['component.product_changes.quantity_change', changedItems.productsWillChangeQuantity],
    ['component.product_changes.out_of_stock', changedItems.productsOutOfStock],
  ] as const;
  // Empty groups go before the positions are counted, because the rounded corners depend on them.
  // If only the out-of-stock group has names, it is both first and last and is rounded at top and
  // bottom.
  const shown = groups.filter(([, names]) => names.length);

  return (
    <ContentSheet
      open={open}
      onClose={onClose ?? (() => {})}
      title={title}
      isClosable={Boolean(onClose)}
      onHeaderLayout={setHeaderHeight}
    >
      <ScrollView style={{ maxHeight }} showsVerticalScrollIndicator={false}>
        <Text fontSize="md" mb="t4">
          {subtitle}
        </Text>
        {shown.map(([label, names], index) => (
          <Accordion
            key={label}
            title={<GroupTitle label={label} count={names.length} />}
            roundTop={index === 0}
            roundBottom={index === shown.length - 1}
          >
            {names.map((name, position) => (
              <Text raw key={position} py="t1">
                {name}
              </Text>
            ))}
          </Accordion>
        ))}
        <Text color="gray.600" my="t4">
          component.product_changes.message
        </Text>
        <Container flexDirection="row" gap="t2">
          {children}
        </Container>
      </ScrollView>
    </ContentSheet>
  );
}

/**
 * The outer text is raw, so the label is translated by hand, while the innermost text gets a key.
 * The spaces inside the strings are needed, since JSX drops line breaks between elements. A count
 * of 1 reads "Variação de preço: 1 produto".
 */
const GroupTitle = ({ label, count }: { label: string; count: number }) => (
  <Text raw flexShrink={1}>
    {`${translate(label)} `}
    <Text raw fontSize="lg" fontWeight="700">
      {`${count} `}
    </Text>
    <Text fontWeight="700">
      {count === 1 ? 'component.product_changes.product_one' : 'component.product_changes.product_other'}
    </Text>
  </Text>
);
