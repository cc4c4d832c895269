/*
 * Draws the payment screen from what `usePix` returns. `Pix` checks the login and mounts
 * `PixScreen`, which calls the hook once and hands everything to `Payment`. That shows the
 * outcome, an offer to try again, or the code with its steps and the button to report the payment.
 * Until the order arrives, shimmers take the place of the request line, the code and the total, so
 * the layout is there from the start.
 */
import { View } from 'react-native';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Image } from '~/components/kit/Image/Image';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';
import { platformSwitch } from '~/platform/platformSwitch';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { PixOutcome } from './PixOutcome';
import { PixSteps } from './PixSteps';
import { circle } from './PixStyles';
import { usePix } from './usePix';

/** Shows an order's Pix code. The customer pays with it at the bank, then checks here whether the store knows of it. */
export function Pix() {
  const { params } = useNavigator<'pix'>();
  const { isLoggedIn } = useConsumer();
  // `usePix` is called one component further down, so it doesn't run without a login, and a logout
  // discards its state.
  if (!isLoggedIn) return <NotLoggedInScreen {...statusBar} />;
  // Another order's id mounts a new `PixScreen`. Without the key, component state such as a copied
  // code could carry over from the order before.
  return <PixScreen key={params?.id} />;
}

/** The line that asks for the payment. Until the order is known, it may be paid already. */
const request: Shape = {
  width: 320,
  maxWidth: '100%',
  height: 22,
  alignSelf: 'center',
  marginTop: space['t1/2'],
  marginBottom: space.t4,
};

/**
 * `Pix` uses this although it stands further up, which works because the component runs only after
 * the whole module has been evaluated.
 */
const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

function PixScreen() {
  const pix = usePix();
  const styles = useStyles();
  return (
    <Screen {...statusBar} ScrollViewProps={{ contentContainerStyle: styles.content }}>
      <Payment {...pix} />
    </Screen>
  );
}

function Payment({
  settled,
  hasFailed,
  onTryAgain,
  onPaid,
  onOpenDetails,
  ...pix
}: ReturnType<typeof usePix>) {
  // The outcome is checked first, so it stays on the screen even if `hasFailed` is set as well.
  if (settled) return <PixOutcome {...settled} onOpenDetails={onOpenDetails} />;
  if (hasFailed) return <TryAgain onPress={onTryAgain} />;
  return (
    <>
      {pix.order ? (
        <Text raw fontSize="md" textAlign="center" mt="t1/2" mb="t4">
          <Text fontSize="md">screen.pix.subtitle_1</Text>{' '}
          <Text fontSize="md" fontWeight="700">
            screen.pix.subtitle_2
          </Text>
        </Text>
      ) : (
        <Shimmer shape={request} />
      )}
      <CodeCard {...pix} />
      <PixSteps />
      <Button variant="cancel" mt="t3" testID="paid" loading={pix.state.loading} onPress={onPaid}>
        screen.pix.paid
      </Button>
    </>
  );
}

/** The QR code is only for browsers, because a phone can't scan its own screen. */
const showsQrCode = platformSwitch({ web: true });

/**
 * Taken from the hook's return type, so a change there shows up here as a type error.
 */
type CodeCardProps = Pick<ReturnType<typeof usePix>, 'state' | 'order' | 'onCopyCode'>;

function CodeCard({ state, order, onCopyCode }: CodeCardProps) {
  const styles = useStyles();
  // The fallback to `{}` leaves both values undefined while there is no order or it has no online
  // payment.
  const { copyAndPasteLink, qrcode } = order?.onlinePayment ?? {};
  // `qrcode` is used as the bare base64 text of a PNG, hence the data URI prefix added to it. When
  // it is missing or empty, no image is drawn, and the code can still be copied as text.
  return (
    <Card>
      <View style={styles.label}>
        <View style={[circle, styles.circle]}>
          <AwesomeIcon icon="copy" size="sm" color="gray.600" />
        </View>
        <Text fontSize="md" fontWeight="600">
          screen.pix.input_label
        </Text>
      </View>
      {showsQrCode && qrcode ? (
        <Image
          source={{ uri: `data:image/png;base64,${qrcode}` }}
          alt="QR Code"
          width={200}
          maxWidth="100%"
          aspectRatio={1}
          alignSelf="center"
          mt="t3"
        />
      ) : null}
      <View style={styles.code}>
        {order ? (
          <Text raw selectable numberOfLines={1}>
            {copyAndPasteLink}
          </Text>
        ) : (
          <Shimmer shape={{ width: '100%' }} />
        )}
      </View>
      <Button variant={state.codeCopied ? 'secondary' : 'primary'} testID="copy" onPress={onCopyCode}>
        {state.codeCopied ? 'screen.pix.button_copied' : 'screen.pix.button_default'}
      </Button>
      <View style={styles.total}>
        <Text color="gray.600">screen.pix.total</Text>
        {order ? (
          <Text raw fontSize="xl" fontWeight="700">
            {currency(order.orderTotalValue)}
          </Text>
        ) : (
          <Shimmer shape={{ width: 96, height: 26 }} />
        )}
      </View>
    </Card>
  );
}

/**
 * The code's box has a minimum height and centres its content, so it keeps its size when the text
 * replaces the shimmer. `circle` here adds only the theme's border colour and is applied after the
 * shared style, so it wins over a colour set there.
 */
const useStyles = makeStyles(({ colors, input }) => ({
  content: { flexGrow: 1, padding: space.t4 },
  label: { flexDirection: 'row', alignItems: 'center', gap: space['t5/2'] },
  circle: { borderColor: input.borderColor },
  code: {
    minHeight: 48,
    justifyContent: 'center',
    marginVertical: space.t3,
    paddingHorizontal: space.t4,
    borderWidth: 1,
    borderColor: input.borderColor,
    borderRadius: radius.panel,
    backgroundColor: colors.gray[100],
  },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: space.t2,
    marginTop: space.t4,
  },
}));
