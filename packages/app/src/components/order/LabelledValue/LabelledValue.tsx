import { useWindowDimensions, View } from 'react-native';
import { Text, type TextProps } from '~/components/kit/Text/Text';

interface LabelledValueProps extends Pick<TextProps, 'fontSize' | 'fontWeight'> {
  /** A translation key. */
  label: string;
  value?: string | null;
  /** In a row of values that share its width: the least width of this one at the phone's normal text size. */
  width?: number;
}

/** One detail of an order, with its name in small letters above it. */
export function LabelledValue({ label, value, width, fontSize, fontWeight }: LabelledValueProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={width ? { flexGrow: 1, flexShrink: 1, flexBasis: width * fontScale } : undefined}>
      <Text fontSize="xs" color="gray.600">
        {label}
      </Text>
      <Text raw fontSize={fontSize} fontWeight={fontWeight}>
        {value}
      </Text>
    </View>
  );
}
