import { View } from 'react-native';
import { openPage } from '~/gallery/openPage';
import { AppTree } from './AppTree';

const GalleryPage = openPage();

/** The outermost frame; black behind everything, as a phone is. */
export const App = () => (
  <View style={{ flex: 1, backgroundColor: 'black' }}>{GalleryPage ? <GalleryPage /> : <AppTree />}</View>
);
