/*
 * Shows the outline of a swiper page while its steps can't be shown: a picture, lines of text and
 * two buttons, centred as one block. The shapes are constants nested into one another, so their
 * sizes don't follow the window.
 */
import { space } from '~/theme/tokens';
import { Shimmer, type Shape } from '../Shimmer/Shimmer';

const picture: Shape = { width: 300, height: 200, borderRadius: 6 };

const texts: Shape = {
  parts: [
    { width: 300, height: 30, marginTop: 60, turn: 1 },
    { width: 300, height: 16, marginTop: 20, turn: 1 },
    { width: 300, height: 16, marginTop: 12, turn: 1 },
    { width: 80, height: 16, marginTop: space.t3, alignSelf: 'center', turn: 1 },
  ],
};

const buttons: Shape = {
  marginTop: space.t16,
  parts: [
    { width: 300, height: 50 },
    { width: 200, height: 20, marginTop: space.t3, alignSelf: 'center' },
  ],
};

const page: Shape = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: space.t4,
  parts: [picture, texts, buttons],
};

export const SwiperShimmer = () => <Shimmer shape={page} />;
