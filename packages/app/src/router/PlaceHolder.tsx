import { ActivityIndicator, View } from 'react-native';
import type { Color } from '~/theme/colors';
import { isLight } from '~/theme/isLight';
import { readTag } from '~/platform/readTag';

const backgroundColor = (readTag('SPLASH_COLOR') ?? undefined) as Color | undefined;
const spinnerColor = backgroundColor && !isLight(backgroundColor) ? 'white' : 'black';

/** An empty screen in the splash screen's colour, until there is something to show. */
export const PlaceHolder = ({ isBusy = false }) => (
  <View style={{ flex: 1, justifyContent: 'center', backgroundColor }}>
    {isBusy && <ActivityIndicator size="large" color={spinnerColor} />}
  </View>
);
