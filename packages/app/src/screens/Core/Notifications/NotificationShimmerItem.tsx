/*
 * Draws four grey message rows with separators while the real ones load. All rows share one
 * constant shape, so nothing is computed for each of them.
 */
import { Container } from '~/components/kit/Container/Container';
import { Separator } from '~/components/kit/Separator/Separator';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { space } from '~/theme/tokens';

/**
 * Two bars stand for title and body and take the width left over by the narrow block at the end,
 * which has the place of the marker.
 */
const message: Shape = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: space.t4,
  marginVertical: space.t2,
  parts: [
    {
      flex: 1,
      parts: [
        { width: '100%', height: 18 },
        { width: '100%', height: 12, marginTop: 8 },
      ],
    },
    { width: '8%', height: 30, borderRadius: 8 },
  ],
};

/** The placeholder for the first messages. */
export const NotificationShimmerItem = () => (
  <Container p="t4">
    {Array.from({ length: 4 }, (_, index) => (
      <Container key={index}>
        <Shimmer shape={message} />
        <Separator my="t4" />
      </Container>
    ))}
  </Container>
);
