import { StyleSheet } from 'react-native';
import { radius, shadows, space } from '~/theme/tokens';

/** Most exclusive offers need less, so that they are as high as their placeholder. */
export const exclusiveHeight = 210;

export const styles = StyleSheet.create({
  card: {
    ...shadows.card,
    flexGrow: 1,
    width: '100%',
    padding: space.t2,
    borderRadius: radius.control,
    backgroundColor: '#fff',
  },
  exclusive: { flexDirection: 'row', minHeight: exclusiveHeight, padding: space.t3 },
  half: { width: '50%', paddingLeft: space['t3/2'] },
  rest: { flex: 1, marginRight: space['t3/2'] },
  picture: { height: 160, marginVertical: space.t1, justifyContent: 'center' },
  /** The upper corner of the picture, which begins below the coloured heading. */
  addToList: { position: 'absolute', top: 46, right: 18 },
  earlier: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space['t3/2'] },
  finePrint: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: space.t2 },
  small: { fontSize: 11, lineHeight: 14 },
});
