import { Switch as NativeSwitch } from 'react-native';
import { useTheme } from '~/theme/ThemeContext';
import { Container, type ContainerProps } from '../Container/Container';
import { Text, textOf } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

type SwitchProps = Omit<ContainerProps, 'children'> & {
  value: boolean;
  label: string;
  /** Receives the value before the press; the caller has to store the opposite. */
  onPress: (value: boolean) => void;
};

/** React Native Web would give the knob of a switch that is on a colour of its own. */
const browserColors = { activeThumbColor: '#fff' };

export function Switch({ value, label, onPress, ...props }: SwitchProps) {
  const { gray, client } = useTheme().colors;
  return (
    <Touchable
      role={undefined}
      accessible={false}
      tabIndex={-1}
      accessibilityLabel={null}
      onPress={() => onPress(value)}
    >
      <Container flexDirection="row" alignItems="center" {...props}>
        <NativeSwitch
          {...browserColors}
          trackColor={{ false: gray[300], true: client.primary.backgroundColor }}
          thumbColor="#fff"
          value={value}
          onValueChange={() => onPress(value)}
          aria-label={textOf(label)}
        />
        <Text ml="t5/2">{label}</Text>
      </Container>
    </Touchable>
  );
}
