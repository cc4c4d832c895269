/*
 * Shows a bordered notice with a warning icon, an optional title and a list of messages. One
 * colour, chosen from the theme and the props, is shared by the border, the icon and the texts, so
 * that they stay alike.
 */
import type { ColorValue } from '~/theme/colors';
import { isLight } from '~/theme/isLight';
import { useTheme } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '../Container/Container';
import { Text } from '../Text/Text';

type DisclaimerProps = Omit<ContainerProps, 'children'> & {
  title?: string;
  messages: readonly string[];
  /** For a white background. Otherwise the text's colour suits the retailer's primary colour. */
  negative?: boolean;
  /**
   * Affects the messages alone; the title has weight 700 either way.
   */
  bold?: boolean;
  color?: ColorValue;
};

export function Disclaimer({ title, messages, negative, bold, color: given, ...props }: DisclaimerProps) {
  const { primary, primaryLight } = useTheme().colors.client;
  // a light primary colour, such as yellow, can't be read on white
  const onWhite = isLight(primary.backgroundColor) ? primaryLight.color : primary.backgroundColor;
  // `negative` comes first, so a given `color` has no effect with it. With a light primary colour,
  // `negative` gives `primaryLight.color`; with a dark one, the primary background colour itself.
  // Without `negative`, the given colour is used, or else `primary.color`.
  const color = negative ? onWhite : (given ?? primary.color);
  return (
    <Container
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      my="t2"
      mx="t4"
      py="t2"
      px="t3"
      borderRadius={radius.card}
      borderWidth={1}
      borderColor={color}
      {...props}
    >
      <Container mr="t4">
        <AwesomeIcon icon="circle-exclamation" size="2xl" color={color} />
      </Container>
      <Container flex={1} alignItems="flex-start" justifyContent="center">
        {title ? (
          <Text fontSize="md" fontWeight="700" color={color} mb="t2">
            {title}
          </Text>
        ) : null}
        {messages.map((message, index) => (
          <Text
            key={index}
            fontWeight={bold ? '700' : '400'}
            color={color}
            mb={index < messages.length - 1 ? 't2' : 't0'}
          >
            {message}
          </Text>
        ))}
      </Container>
    </Container>
  );
}
