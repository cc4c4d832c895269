import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useApp } from '~/contexts/app/AppProvider';
import { column } from '~/theme/column';
import { radius, space } from '~/theme/tokens';
import { Collapse } from '~/components/kit/Collapse/Collapse';
import { ProductImage } from '../ProductImage/ProductImage';
import { RenderHtml } from '~/components/kit/RenderHtml/RenderHtml';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';

interface ShowcaseProps {
  imageUrl?: string | null;
  name?: string | null;
  /** Lies over the picture's upper corners. */
  overlay?: ReactNode;
  /** Between the name and the small print: prices, and the way into the cart. */
  children?: ReactNode;
  /** The small print of a retailer that has none of its own. */
  commonNote: string;
  /** HTML. */
  description?: string | null;
  descriptionTitle: string;
  descriptionTestID?: string;
}

/** The white block with which the page of a product or of a combo begins. */
export function Showcase({
  imageUrl,
  name,
  overlay,
  children,
  commonNote,
  description,
  descriptionTitle,
  descriptionTestID,
}: ShowcaseProps) {
  const { company } = useApp();
  const { width } = useWindowDimensions();
  return (
    <View style={styles.block}>
      <View style={column}>
        <View style={styles.picture}>
          <ProductImage imageUrl={imageUrl} size={250} missingSize={90} />
        </View>
        {overlay}
        <Text role="heading" raw fontSize="3xl" fontWeight="600" textAlign="center" mb="t3">
          {name}
        </Text>
        {children}
        <Text fontSize="xs" color="gray.600" raw={Boolean(company?.productObservationTag)} mb="t3">
          {company?.productObservationTag || commonNote}
        </Text>
        {description ? (
          <>
            <Separator />
            <Collapse title={descriptionTitle} testID={descriptionTestID} contentLocation="top">
              <RenderHtml contentWidth={Math.min(width - 2 * space.t4, column.maxWidth)}>
                {description}
              </RenderHtml>
            </Collapse>
          </>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingTop: space.t1,
    paddingHorizontal: space.t4,
    paddingBottom: space['t5/2'],
    borderBottomLeftRadius: radius.hero,
    borderBottomRightRadius: radius.hero,
    backgroundColor: '#fff',
  },
  picture: {
    alignSelf: 'center',
    marginBottom: space.t2,
    borderRadius: radius.control,
    overflow: 'hidden',
  },
});
