import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { fontSizes, space, touchSize, typeSize } from '~/theme/tokens';

const foldedLines = 4;
const { lineHeight } = typeSize(fontSizes.sm);

/** A text of which only the beginning shows until the customer wants more. */
export function FoldDescription({ description }: { description: string }) {
  const { fontScale } = useWindowDimensions();
  const [isFolded, setFolded] = useState(true);
  const [isLong, setLong] = useState<boolean>();
  return (
    <>
      <Text
        raw
        textAlign="justify"
        numberOfLines={isFolded ? foldedLines : undefined}
        onLayout={({ nativeEvent: { layout } }) =>
          // decided once, while it is folded
          setLong((known) => known ?? Math.round(layout.height / (lineHeight * fontScale)) >= foldedLines)
        }
      >
        {description}
      </Text>
      {isLong && (
        <Touchable
          accessibilityLabel={null}
          aria-expanded={!isFolded}
          onPress={() => setFolded(!isFolded)}
          style={styles.toggle}
        >
          <Text fontWeight="600" color="gray.600">
            {`screen.raffle_details.folded_description_action.${isFolded ? 'expand' : 'collapse'}`}
          </Text>
          <AwesomeIcon icon={isFolded ? 'chevron-down' : 'chevron-up'} size="xs" color="gray.600" />
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.t2,
    minHeight: touchSize,
  },
});
