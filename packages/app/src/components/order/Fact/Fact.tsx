import { StyleSheet, View } from 'react-native';
import { AwesomeIcon, type IconName, type IconType } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { space } from '~/theme/tokens';
import { LabelledValue } from '../LabelledValue/LabelledValue';

interface FactProps {
  icon: IconName;
  iconType?: IconType;
  /** A translation key. */
  label: string;
  value?: string | null;
}

/** One detail of an order with its icon: the address, the time or the payment. */
export const Fact = ({ icon, iconType, label, value }: FactProps) => (
  <View style={styles.fact}>
    <AwesomeIcon icon={icon} type={iconType} size="md" color="gray.500" style={styles.icon} />
    <View style={styles.texts}>
      <LabelledValue label={label} value={value} fontWeight="500" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: space.t3 },
  icon: { width: 20, marginTop: 10, textAlign: 'center' },
  texts: { flex: 1 },
});
