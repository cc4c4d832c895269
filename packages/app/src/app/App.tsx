import { View } from 'react-native';
import { openPage } from '~/gallery/openPage';
import { AppTree } from './AppTree';

const GalleryPage = openPage();

/** The outermost view. Its black background shows wherever no screen does. */
export const App = () => (
  <View style={{ flex: 1, backgroundColor: 'black' }}>{GalleryPage ? <GalleryPage /> : <AppTree />}</View>
);
