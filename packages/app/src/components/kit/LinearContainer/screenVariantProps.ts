import type { CompositionColor } from '~/graphql/enums';
import type { ColorPath } from '~/theme/colors';

/** The colour behind the phone's status bar, for a header of each colour scheme. */
export const screenVariantProps = (): Record<CompositionColor, { bgStatusBar: ColorPath }> => ({
  MINIMAL: { bgStatusBar: 'white' },
  PRIMARY: { bgStatusBar: 'client.primary.backgroundColor' },
  SECONDARY: { bgStatusBar: 'client.secondary.backgroundColor' },
});
