/*
 * Shows at most four lines of a text and offers a toggle if the text fills them. The first layout
 * decides whether it is long; until then, and for short texts, there is neither a toggle nor a
 * press on the text. A press on the folded text only unfolds it, while the toggle works both ways.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { FoldToggle } from '~/components/kit/FoldToggle/FoldToggle';
import { Text } from '~/components/kit/Text/Text';
import { fontSizes, typeSize } from '~/theme/tokens';

const foldedLines = 4;
const { lineHeight } = typeSize(fontSizes.sm);

/** A text of which only the first lines show until the customer opens it. */
export function FoldDescription({ description }: { description: string }) {
  const { fontScale } = useWindowDimensions();
  const [isFolded, setFolded] = useState(true);
  // Undefined means not measured yet. The first layout sets true or false, and `??` keeps that
  // answer when unfolding changes the height.
  const [isLong, setLong] = useState<boolean>();
  // With a line height of 20 and a font scale of 2, a height of 160 gives 160 / 40 = 4 lines and
  // counts as long; 120 gives 3 and does not. Rounding absorbs fractions of a point.
  return (
    <>
      <Text
        raw
        textAlign="justify"
        numberOfLines={isFolded ? foldedLines : undefined}
        onPress={isLong && isFolded ? () => setFolded(false) : undefined}
        onLayout={({ nativeEvent: { layout } }) =>
          // measured only once, while the text is folded
          setLong((known) => known ?? Math.round(layout.height / (lineHeight * fontScale)) >= foldedLines)
        }
      >
        {description}
      </Text>
      {isLong && (
        <FoldToggle
          label={`screen.raffle_details.folded_description_action.${isFolded ? 'expand' : 'collapse'}`}
          isOpen={!isFolded}
          onPress={() => setFolded(!isFolded)}
        />
      )}
    </>
  );
}
