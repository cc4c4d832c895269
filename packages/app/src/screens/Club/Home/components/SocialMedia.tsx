/*
 * Queries the social network addresses of the customer's favourite unit and draws one icon link
 * for each network that has an address. Without a unit the query is skipped and the section stays
 * away. A press passes the address on to be opened, and a snackbar shows it as text if that
 * doesn't work.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Container } from '~/components/kit/Container/Container';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useAskAgain } from '~/contexts/connection/useAskAgain';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { translate } from '~/i18n/translate';
import { openAddress } from '~/platform/openAddress';
import { pageAddress } from '~/platform/outsideAddress';
import { space, touchSize } from '~/theme/tokens';
import { useSocialMediaQuery } from '../socialMediaQuery';

/**
 * The icons appear in this order. Each name is at once the field read from the answer, the icon's
 * name, the React key and the accessibility label, so a network added here also needs its field in
 * the query.
 */
const networks = ['facebook', 'instagram', 'whatsapp', 'youtube', 'linkedin', 'twitter', 'tiktok'] as const;

/** With at most this many networks, there is room for their names. */
const fewNetworks = 2;

/** The links to the chosen unit's pages on social networks. */
export function SocialMedia() {
  const unit = useConsumer().favoriteUnit?.id_erp;
  const { data, loading, error, refetch } = useSocialMediaQuery({
    variables: { unit },
    skip: !unit,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: false,
  });
  // A refetch that fails again is swallowed, as nothing awaits this promise and a rejection would
  // go unhandled.
  useAskAgain(Boolean(error), () => refetch().catch(() => {}));
  const { showSnackbar } = useSnackBar();

  async function open(address: string) {
    // Where `pageAddress` gives null or undefined, the address is tried as it came.
    if (await openAddress(pageAddress(address) ?? address)) return;
    showSnackbar(`${translate('screen.club_home.social_media_error')}\n${address}`, 'warning');
  }

  // Links that are already there stay while the network is asked again, so the shimmer shows on a
  // first load only.
  if (loading && !data) return <Shimmer shape={placeholder} />;
  // Networks with a null, missing or empty address drop out. With two left, their names stand
  // beside the icons; with three, the icons stand alone.
  const shown = networks.flatMap((name) => {
    const address = data?.socialMedia?.[name];
    return address ? [{ name, address }] : [];
  });
  // A first query that has failed ends here too, so the section is left out instead of showing an
  // error.
  if (!shown.length) return null;
  return (
    <Container py="t7" px="t4" gap="t1">
      <Text role="heading" fontWeight="700" letterSpacing={0.4} color="gray.600" textAlign="center">
        screen.club_home.social_media
      </Text>
      <Container flexDirection="row" justifyContent="center" flexWrap="wrap">
        {shown.map(({ name, address }) => (
          <Touchable
            key={name}
            role="link"
            hitSlop={0}
            accessibilityLabel={name}
            flexDirection="row"
            alignItems="center"
            justifyContent="center"
            gap="t2"
            px="t2"
            minWidth={touchSize}
            minHeight={touchSize}
            onPress={() => void open(address)}
          >
            <AwesomeIcon icon={name} type="brands" size="2xl" color="gray.600" />
            {shown.length <= fewNetworks && (
              <Text raw color="gray.600">
                {name}
              </Text>
            )}
          </Touchable>
        ))}
      </Container>
    </Container>
  );
}

const placeholder = { height: 40, width: 'auto', margin: space.t4, borderRadius: 5 } as const;
