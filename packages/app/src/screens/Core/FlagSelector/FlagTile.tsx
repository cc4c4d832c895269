/*
 * Draws one flag as a radio button, with its logo in a frame and a drawn dot beside the name. It
 * keeps no state: the parent says whether it is checked and receives the press.
 */
import { Container } from '~/components/kit/Container/Container';
import { Image } from '~/components/kit/Image/Image';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';

type FlagTileProps = {
  name: string;
  /**
   * With null the image gets no address, and the name below still identifies the flag.
   */
  logo: string | null;
  isChecked: boolean;
  onPress: () => void;
};

/**
 * The frame keeps its border when unchecked and only makes it transparent, so checking doesn't
 * shift the logo.
 */
export const FlagTile = ({ name, logo, isChecked, onPress }: FlagTileProps) => (
  <Touchable
    role="radio"
    aria-checked={isChecked}
    accessibilityLabel={name}
    hitSlop={0}
    alignItems="center"
    onPress={onPress}
  >
    <Container
      borderWidth={4}
      borderRadius={12}
      borderColor={isChecked ? 'client.secondary.backgroundColor' : 'transparent'}
      width="100%"
      style={{ overflow: 'hidden' }}
    >
      <Image source={{ uri: logo ?? undefined }} aria-hidden width="100%" aspectRatio={1 / 0.42} />
    </Container>
    <Container flexDirection="row" alignItems="center" gap="t2" mt="t2">
      <Container
        width={22}
        height={22}
        borderRadius={11}
        borderWidth={isChecked ? 7 : 2}
        borderColor={isChecked ? 'gray.800' : 'gray.400'}
      />
      <Text
        raw
        fontSize="xl"
        fontWeight={isChecked ? '600' : '400'}
        color={isChecked ? 'gray.800' : 'gray.600'}
      >
        {name}
      </Text>
    </Container>
  </Touchable>
);
