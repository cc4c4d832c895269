import { StyleSheet } from 'react-native';
import { Image } from '~/components/kit/Image/Image';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { LinkProps } from '~/navigation/useLink';

interface BannerProps {
  uri: string | null | undefined;
  label: string;
  /** Without it the banner is only a picture. */
  onPress?: () => void;
  link?: LinkProps;
  /** Runs when the picture can't be loaded. */
  onError: () => void;
}

/** A banner that fills its slide. */
export function Banner({ uri, label, onPress, link, onError }: BannerProps) {
  const picture = { source: { uri: uri ?? undefined }, onError, style: styles.picture };
  return onPress ? (
    <Touchable
      {...link}
      accessibilityLabel={label}
      dimTo={0.7}
      hitSlop={0}
      onPress={onPress}
      style={styles.picture}
    >
      <Image {...picture} aria-hidden />
    </Touchable>
  ) : (
    <Image {...picture} alt={label} />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
