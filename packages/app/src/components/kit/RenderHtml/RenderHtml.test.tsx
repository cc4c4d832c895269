/*
 * Renders short pieces of HTML and checks the texts, links and styles that reach the screen. Most
 * cases compare `lines`, which gives one string for each outermost text, so nested inline tags
 * read as a single line.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { RenderHtml } from './RenderHtml';

/**
 * Records the address and keeps a press from really opening anything.
 */
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

/**
 * Joins the strings of nested texts in reading order.
 */
const textOf = (element: TestInstance): string =>
  element.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

/** The texts on the screen, each paragraph by itself. */
const lines = () =>
  screen.container
    .queryAll((element) => element.type === 'Text' && element.parent?.type !== 'Text')
    .map(textOf);

// The items without end tags must still become separate ones. An unknown name such as `&nada;`
// stays as written, but `&#x110000;` lies past the last Unicode character and leaves nothing.
test.each([
  ['Texto sem marcas', ['Texto sem marcas']],
  [
    '<p>Arroz\n  <b>tipo 1</b>,<br> 5&nbsp;kg</p><p>Fei&ccedil;&#227;o &amp; cia.',
    ['Arroz tipo 1,\n5\u00a0kg', 'Feição & cia.'],
  ],
  ['Menos <i>sal<div>e açúcar</div></i> hoje', ['Menos', 'sal', 'e açúcar', 'hoje']],
  ['<ol><li>Lave<li>Corte</ol><ul><li>Sirva</li></ul>', ['1.', 'Lave', '2.', 'Corte', '•', 'Sirva']],
  ['<table><tr><th>Sódio<td>2 mg</table>', ['Sódio', '2 mg']],
  ['3 < 4 && 5 > 4 &nada; &#x110000;', ['3 < 4 && 5 > 4 &nada;']],
])('%j reads as it does in a browser', async (html, shown) => {
  await render(<RenderHtml>{html}</RenderHtml>);
  expect(lines()).toEqual(shown);
});

// Whatever surrounds it, each piece must come down to the one text "Oferta".
test.each([
  '<script>alert(1)</script>Oferta',
  '<ScRiPt src=//x.example/a.js></sCrIpT >Oferta',
  'Oferta<script>alert(1)',
  '<style>*{display:none}</style>Oferta',
  '<iframe src="https://x.example"><b>moldura</b></iframe>Oferta',
  '<object data="x.swf">objeto</object><svg onload=alert(1)><text>svg</text></svg>Oferta',
  '<!-- <b>nota</b> -->Oferta<!---->',
  '<p onclick="alert(1)" style="position:fixed">Oferta</p>',
  '<img src=x onerror=alert(1)>Oferta',
  '<img src="javascript:alert(1)" width=1 height=1>Oferta',
  '<a href="javascript:alert(1)">Oferta</a>',
  '<a href="&#106;ava&#10;script:alert(1)">Oferta</a>',
  '<form action="https://x.example"><input value="senha"><textarea>senha</textarea>Oferta</form>',
])('%j leaves only text', async (html) => {
  await render(<RenderHtml>{html}</RenderHtml>);
  expect(lines()).toEqual(['Oferta']);
  expect(screen.queryByRole('link')).toBeNull();
  // An address could survive in a prop without being a text or a link, so the whole tree is
  // searched as well.
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/alert|example/);
});

// The parser stops nesting at its greatest depth, and the `<a ` pieces never close with ">", so
// they remain plain text: one paragraph in all.
test('thousands of unclosed tags neither crash nor stop the app', async () => {
  await render(<RenderHtml>{`${'<b>'.repeat(50_000)}${'<a '.repeat(50_000)}`}</RenderHtml>);
  expect(lines()).toHaveLength(1);
});

test('a link opens outside of the app', async () => {
  await render(<RenderHtml>{'<a href="https://pomarim.example/termos?a=1&amp;b=2">Termos</a>'}</RenderHtml>);
  // The link's `onPress` calls `preventDefault`, so the event must have one.
  await fireEvent.press(screen.getByRole('link', { name: 'Termos' }), { preventDefault() {} });
  expect(openURL).toHaveBeenCalledWith('https://pomarim.example/termos?a=1&b=2');
});

test("a caller's style for a div replaces the kit's grey", async () => {
  const { rerender } = await render(<RenderHtml>Nota</RenderHtml>);
  // The second style for `div` names no colour, so the text falls back to the darker one that
  // `RenderHtml` starts from.
  expect(screen.getByText('Nota')).toHaveStyle({ color: '#4A5568' });
  await rerender(<RenderHtml tagsStyles={{ div: { fontSize: 16 } }}>Nota</RenderHtml>);
  expect(screen.getByText('Nota')).toHaveStyle({ color: '#1A202C', fontSize: 16 });
});
