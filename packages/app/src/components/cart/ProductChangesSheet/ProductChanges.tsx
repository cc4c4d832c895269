import { useState } from 'react';
import { useAvailableHeight } from '~/hooks/useAvailableHeight';
import { translate } from '~/i18n/translate';
import { space } from '~/theme/tokens';
import { Accordion } from '~/components/kit/Accordion/Accordion';
import { ScrollView } from '~/components/kit/BottomSheet/scrolling';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { useProductChanges } from './useProductChanges';

/** Tells what becomes of the cart. Only an answer closes it. */
export function ProductChanges() {
  const { isOpen, changedItems, isExpiredCart, isLoadingStores, onClose, onConfirm } = useProductChanges();
  const [headerHeight, setHeaderHeight] = useState(0);
  const maxHeight = useAvailableHeight(headerHeight + 2 * space.t5);
  const groups = [
    ['component.product_changes.price_change', changedItems.productsWillChangePrice],
    ['component.product_changes.quantity_change', changedItems.productsWillChangeQuantity],
    ['component.product_changes.out_of_stock', changedItems.productsOutOfStock],
  ] as const;
  const shown = groups.filter(([, names]) => names.length);

  return (
    <ContentSheet
      open={isOpen}
      onClose={() => {}}
      title="component.product_changes.title"
      isClosable={false}
      onHeaderLayout={setHeaderHeight}
    >
      <ScrollView style={{ maxHeight }} showsVerticalScrollIndicator={false}>
        <Text fontSize="md" mb="t4">
          {isExpiredCart
            ? 'component.product_changes.expired_subtitle'
            : 'component.product_changes.subtitle'}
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
          {isExpiredCart ? null : (
            <Button flex={1} variant="cancel" loading={isLoadingStores} onPress={onClose}>
              component.button.cancel
            </Button>
          )}
          <Button flex={1} testID="continue" loading={isLoadingStores} onPress={onConfirm}>
            component.button.continue
          </Button>
        </Container>
      </ScrollView>
    </ContentSheet>
  );
}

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
