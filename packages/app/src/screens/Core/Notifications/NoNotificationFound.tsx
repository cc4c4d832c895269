/*
 * Fills the free space with a tilted bell, a heading and a line of text, for when there are no
 * messages.
 */
import { StyleSheet } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';

export const NoNotificationFound = () => (
  <Container flex={1} alignItems="center" justifyContent="center" p="t4">
    <AwesomeIcon icon="bell" type="regular" size="8xl" color="gray.600" style={styles.ringing} />
    <Text role="heading" fontSize="3xl" fontWeight="600" color="gray.600" textAlign="center" mt="t4">
      screen.notifications.no_notifications_found.title
    </Text>
    <Text fontSize="md" color="gray.600" textAlign="center" mt="t4">
      screen.notifications.no_notifications_found.description
    </Text>
  </Container>
);

/**
 * Defined below the component that uses it, which works because the component reads it only when
 * it renders, after the module has loaded.
 */
const styles = StyleSheet.create({ ringing: { transform: [{ rotate: '-20deg' }] } });
