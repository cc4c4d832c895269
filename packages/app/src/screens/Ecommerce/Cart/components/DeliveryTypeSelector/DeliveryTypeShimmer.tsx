import { Card } from '~/components/kit/Card/Card';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { space } from '~/theme/tokens';

/** As high as the card with an address in it. */
export const DeliveryTypeShimmer = () => (
  <Card>
    <Shimmer
      shape={{
        gap: space['t5/2'],
        parts: [
          {
            height: 44,
            justifyContent: 'center',
            alignItems: 'center',
            parts: [{ width: 300, maxWidth: '100%', height: 20 }],
          },
          {
            flexDirection: 'row',
            alignItems: 'center',
            gap: space.t3,
            height: 58,
            parts: [
              { width: 30, height: 30, turn: 1 },
              {
                flex: 1,
                gap: space['t3/2'],
                parts: [
                  { width: 70, height: 15, turn: 1 },
                  { width: 150, height: 20, turn: 1 },
                ],
              },
              { width: 7, height: 22, turn: 1 },
            ],
          },
        ],
      }}
    />
  </Card>
);
