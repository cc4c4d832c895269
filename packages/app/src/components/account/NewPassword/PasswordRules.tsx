/*
 * Shows the rules for a new password as a bulleted list.
 */
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { translate } from '~/i18n/translate';

export function PasswordRules() {
  // All rules share one text: "a; b" gives "• a;" and "• b". A trailing semicolon would add an
  // empty bullet.
  const rules = translate('common.password_forms.new_password.rules').split(';');
  return (
    <Container mb="t5" gap="t1">
      {rules.map((rule, index) => (
        <Text key={rule} raw>
          <Text raw fontWeight="700">
            •
          </Text>
          {` ${rule.trim()}${index < rules.length - 1 ? ';' : ''}`}
        </Text>
      ))}
    </Container>
  );
}
