/*
 * Turns a record of actions into a list of rows, in the order of its keys. The id of a row gives
 * its text and its test id: "my_data" reads `screen.config.menu_options.my_data` and answers to
 * "selectConfigOption_my_data". A separator precedes each row but the first, so three rows have
 * two.
 */
import { StyleSheet } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Container } from '~/components/kit/Container/Container';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { Separator } from '~/components/kit/Separator/Separator';
import { space } from '~/theme/tokens';

/**
 * Declared outside `Menu`, so it stays the same component between renders and isn't mounted anew.
 */
const Chevron = () => <AwesomeIcon icon="chevron-right" size="sm" color="gray.600" />;

/** The rows of a panel. `options` holds each row's action under its id. */
export const Menu = ({ options }: { options: Record<string, () => void> }) => (
  <Container px="t4">
    {Object.entries(options).map(([id, onPress], index) => (
      <Container key={id}>
        {index > 0 && <Separator />}
        <ListItem
          title={`screen.config.menu_options.${id}`}
          titleProps={{ fontSize: 'md', fontWeight: '400', color: 'gray.600' }}
          SuffixComponent={Chevron}
          testID={`selectConfigOption_${id}`}
          onPress={onPress}
          style={styles.row}
        />
      </Container>
    ))}
  </Container>
);

const styles = StyleSheet.create({ row: { minHeight: 52, paddingVertical: space.t2 } });
