/*
 * A container with the card's shadow, corners, padding and white ground; the caller's `style`
 * comes last, so it can override them.
 */
import { StyleSheet } from 'react-native';
import { radius, shadows, space } from '~/theme/tokens';
import { Container, type ContainerProps } from '../Container/Container';

export const Card = ({ style, ...props }: ContainerProps) => (
  <Container {...props} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: { ...shadows.card, borderRadius: radius.card, padding: space.t4, backgroundColor: '#fff' },
});
