/*
 * Stacks the picture, overlay, name, prices, note and description in one centred column. It keeps
 * no state: the content comes in as props, except the retailer's own note, which comes from the
 * app's context. The description with its separator is left out when it is null or empty.
 */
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
  /** Shown over the picture's upper corners. */
  overlay?: ReactNode;
  /** The prices and the cart's buttons, between the name and the note. */
  children?: ReactNode;
  /** The note for retailers that haven't written their own. */
  commonNote: string;
  /** May contain HTML. */
  description?: string | null;
  /**
   * Heads the collapsible description, so it has no effect without one.
   */
  descriptionTitle: string;
  descriptionTestID?: string;
}

/** The white block at the top of a product's or a combo's page. */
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
  // A retailer's own note is finished text and is drawn `raw`; `commonNote` is a text key and is
  // not. Both places that read `productObservationTag` must agree, or a key would appear on the
  // screen or a note would be looked up as a key.
  const { company } = useApp();
  // The HTML is given its width in numbers: the window less the block's padding on both sides, but
  // no more than the column's maximum. The `2 * space.t4` there repeats `paddingHorizontal` of
  // `styles.block`, so change them together.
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

/**
 * `overflow: 'hidden'` makes the picture follow its rounded corners. The overlay is drawn outside
 * that box and isn't clipped by it.
 */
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
