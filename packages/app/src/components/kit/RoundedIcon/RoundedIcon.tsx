/*
 * Centres an icon in a thinly outlined circle. The shop front is drawn for the type "Svg" and also
 * for the name "store", whatever its type; other icons go to `AwesomeIcon`.
 */
import { Store } from '~/resources/icons/shopIcons';
import { fontSizes, type FontSize } from '~/theme/tokens';
import { AwesomeIcon, type IconName, type IconType } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';

type RoundedIconProps = {
  name?: IconName;
  /** "Svg" is the drawn shop front. */
  type?: IconType | 'Svg';
  /**
   * Also used as the corner radius, which is more than enough for a full circle.
   */
  containerSize?: number;
  iconSize?: FontSize;
};

export function RoundedIcon({
  name,
  type = 'solid',
  containerSize = 60,
  iconSize = '3xl',
}: RoundedIconProps) {
  // `Store` needs a number, while `AwesomeIcon` takes the name of the size.
  const side = fontSizes[iconSize];
  return (
    <Container
      width={containerSize}
      height={containerSize}
      borderRadius={containerSize}
      borderWidth={1}
      borderColor="rgba(0, 0, 0, 0.1)"
      alignItems="center"
      justifyContent="center"
    >
      {type === 'Svg' || name === 'store' ? (
        <Store width={side} height={side} />
      ) : (
        <AwesomeIcon icon={name} type={type} size={iconSize} />
      )}
    </Container>
  );
}
