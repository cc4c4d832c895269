/*
 * Shows a measure and its unit as two lines in a grey circle, whose radius is half its side. Each
 * line is its own key, so the two must differ.
 */
import { Container } from '../Container/Container';
import { Text } from '../Text/Text';

type RoundedDistanceProps = { measure: string; unit?: string };

export const RoundedDistance = ({ measure, unit = 'km' }: RoundedDistanceProps) => (
  <Container
    width={60}
    height={60}
    borderRadius={30}
    alignItems="center"
    justifyContent="center"
    bg="gray.100"
  >
    {[measure, unit].map((line) => (
      <Text key={line} raw fontSize="md" fontWeight="600" lineHeight={18} maxFontSizeMultiplier={1.2}>
        {line}
      </Text>
    ))}
  </Container>
);
