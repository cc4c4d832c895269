/*
 * Checks what Text makes of its children and which style wins: translated keys, bold parts,
 * unbroken amounts and colours. Only the colour test sets a theme; the others render without a
 * provider.
 */
import { render, screen } from '@testing-library/react-native';
import { themeOf } from '~/theme/theme';
import { ThemeContext } from '~/theme/ThemeContext';
import { Text } from './Text';

const theme = themeOf({ secondary: '#FFC233', secondaryText: '#2B1C00' });

test('a key shows its text, anything else shows as it is', async () => {
  await render(
    <>
      <Text>component.image_not_found.label</Text>
      <Text raw>component.image_not_found.label</Text>
      <Text>Morango 250 g</Text>
      <Text>{12}</Text>
      {/* names of whole groups of texts */}
      <Text>screen</Text>
      <Text>component.image_not_found</Text>
      <Text capitalize raw>
        ÉPOCA de OURO 500 ML
      </Text>
    </>,
  );
  // In the order of the children above. In the last one "ML" becomes "ml" and not "Ml": a no-break
  // space ties it to 500 first, so "500 ML" counts as one word when the capitals are set.
  for (const text of [
    'Imagem não encontrada',
    'component.image_not_found.label',
    'Morango 250 g',
    '12',
    'screen',
    'component.image_not_found',
    'Época De Ouro 500 ml',
  ]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

// Splitting at the marks gives an empty part, "Entre" and " ou cadastre-se"; the parts at odd
// indices are bold.
test('the parts between marks are bold', async () => {
  await render(<Text>**Entre** ou cadastre-se</Text>);
  expect(screen.getByText('Entre')).toHaveStyle({ fontFamily: 'Figtree_700Bold' });
  expect(screen.getByText('Entre ou cadastre-se')).toHaveStyle({ fontFamily: 'Figtree_400Regular' });
});

// The address contains the mark itself, so it would be cut in two if parameters were split like
// the text around them.
test('a parameter is never read as a mark', async () => {
  const email = 'a**b@exemplo.com';
  await render(<Text i18nProps={{ username: email }}>screen.auth.password_form.username_found_prefix</Text>);
  const bold = screen.getByText(/@exemplo/, { exact: false });
  // The address may carry one invisible word joiner, U+2060. Replacing by a string removes just
  // the first, so a second one would fail here.
  expect(String(bold.props.children).replace('\u2060', '')).toBe(email);
});

test('an amount stays on one line with its currency or its unit', async () => {
  // The default normalizer turns a no-break space into a plain one, the very difference tested
  // here, so the texts are compared untouched.
  const exact = { normalizer: (text: string) => text };
  await render(
    <>
      <Text raw>R$ 7,90</Text>
      <Text raw>
        {'R$ -7,90'}
        <Text raw>/kg</Text>
      </Text>
      <Text raw>Leite 2 litros, 4 UN. de 1,5 L, 3 mãos</Text>
    </>,
  );
  expect(screen.getByText('R$\u00a07,90', exact)).toBeOnTheScreen();
  expect(screen.getByText('R$\u00a0-7,90/kg', exact)).toBeOnTheScreen();
  // "3 mãos" keeps its plain space: the m is no unit here, because a letter follows it, and the
  // pattern counts accented letters too.
  const measured = 'Leite 2\u00a0litros, 4\u00a0UN. de 1,5\u00a0L, 3 mãos';
  expect(screen.getByText(measured, exact)).toBeOnTheScreen();
});

// Follows the order of the style list: the default gray, then the scheme's colour, then the text's
// own, each replacing the one before.
test('a text’s own colour overrides that of its colour scheme', async () => {
  await render(
    <ThemeContext value={theme}>
      <Text colorScheme="SECONDARY">esquema</Text>
      <Text colorScheme="SECONDARY" color="white">
        própria
      </Text>
      <Text>nenhuma</Text>
    </ThemeContext>,
  );
  expect(screen.getByText('esquema')).toHaveStyle({ color: '#2B1C00' });
  expect(screen.getByText('própria')).toHaveStyle({ color: '#ffffff' });
  expect(screen.getByText('nenhuma')).toHaveStyle({ color: '#1A202C' });
});
