import { View } from 'react-native';
import { readTag } from '../utils/readTag';

const backgroundColor = readTag('SPLASH_COLOR') ?? undefined;

/** Carries the splash screen's colour on until there is something to show. */
export const PlaceHolder = () => <View style={{ flex: 1, backgroundColor }} />;
