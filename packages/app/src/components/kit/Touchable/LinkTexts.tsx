import { View, type ViewProps } from 'react-native';
import { metrics } from '~/platform/metrics';

const asOne = metrics.is_ios && ({ accessible: true, role: 'link' } as const);

/** The texts of a card that `holdsButtons`. An iPhone's screen reader reads and presses them in place of the card. */
export const LinkTexts = (props: ViewProps) => <View {...props} {...asOne} />;
