import { platformSwitch } from '~/platform/platformSwitch';
import { readTag } from '~/platform/readTag';
import { Container } from '../Container/Container';
import { Text, type TextProps } from '../Text/Text';

type VersionTagProps = { styles?: Partial<TextProps> };

// On Android, the store and the update check name a version by its build number.
const tags = platformSwitch({
  iOS: { version: 'APP_VERSION_CODE_IOS', build: 'APP_BUILD_CODE_IOS' },
  android: { version: 'APP_BUILD_CODE_ANDROID', build: 'APP_BUILD_CODE_ANDROID' },
});

/** The app's version; browsers show none. */
export const VersionTag = ({ styles }: VersionTagProps) =>
  tags ? (
    <Container flexDirection="row" justifyContent="center">
      <Text
        color="gray.500"
        {...styles}
        i18nProps={{ version: readTag(tags.version) ?? '', build: readTag(tags.build) ?? '' }}
      >
        screen.config.version
      </Text>
    </Container>
  ) : null;
