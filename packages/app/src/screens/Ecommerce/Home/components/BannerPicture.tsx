import { StyleSheet } from 'react-native';
import { Image } from '~/components/kit/Image/Image';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { ActionLink } from '~/contexts/actionLink/actionTarget';
import { useActionAddress } from '~/contexts/actionLink/useActionAddress';
import type { StoreBanner } from '~/graphql/catalogue/ecommerceBanners';

type BannerPictureProps = {
  banner: StoreBanner;
  onAction: (action: ActionLink) => void;
  /** The picture can't be had. */
  onError: () => void;
};

/** A banner fills its slide. One without an action is only a picture. */
export function BannerPicture({ banner, onAction, onError }: BannerPictureProps) {
  const { media, action } = banner;
  const addressOf = useActionAddress();
  const label = banner.name || 'Banner';
  const picture = { source: { uri: media?.path ?? undefined }, onError, style: styles.picture };
  return action ? (
    <Touchable
      {...addressOf(action)}
      accessibilityLabel={label}
      dimTo={0.7}
      hitSlop={0}
      onPress={() => onAction(action)}
      style={styles.picture}
    >
      <Image {...picture} aria-hidden />
    </Touchable>
  ) : (
    <Image {...picture} role="img" aria-label={label} />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
