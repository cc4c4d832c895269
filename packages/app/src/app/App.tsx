import { View } from 'react-native';
import { openPage } from '../gallery/openPage';
import { UpdateRoot } from './UpdateRoot';

const GalleryPage = openPage();

/** The outermost frame; black behind everything, as a phone is. */
export const App = () => (
  <View style={{ flex: 1, backgroundColor: 'black' }}>{GalleryPage ? <GalleryPage /> : <UpdateRoot />}</View>
);
