import Document, { Head, Html, Main, NextScript, type DocumentContext } from 'next/document';
import { StyleSheet } from 'react-native-web';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fontSheet } from '~/theme/fontSheet.web';
import { shimmerWebImage } from '~/utils/images';

/** The files in `src/styles`. Where two rules disagree, the later file wins. */
const sheets = [
  'page',
  'header',
  'suggestions',
  'strips',
  'showcase',
  'departments',
  'accountPages',
  'search',
  'footer',
  'dialogs',
  'login',
  'shopOutline',
  'notice',
  'waiting',
];

/** Written into the page itself: the browser would show nothing until a separate file had loaded. */
const siteSheet = sheets
  .map((name) => readFileSync(join(process.cwd(), 'src/styles', `${name}.css`), 'utf8'))
  .join('')
  .replace(/\/\*[^]*?\*\//g, '')
  .replace(/\s+/g, ' ')
  .replace(/ ?([{};,]) ?/g, '$1');

/** The style sheets need it as a value, because it is made by a function. */
const loadingPicture = `body{--loading-picture:url(${shimmerWebImage({ w: 96, h: 96 })})}`;

/** The content policy allows this script by its hash, so the page must hold it exactly as the file does. */
const earlyPress = readFileSync(join(process.cwd(), 'src/shell/earlyPress.js'), 'utf8');

export default class PageDocument extends Document<{ appSheet: { id: string; textContent: string } }> {
  static async getInitialProps(ctx: DocumentContext) {
    const props = await Document.getInitialProps(ctx); // renders the page, which adds its styles to the app's sheet
    return { ...props, appSheet: StyleSheet.getSheet() };
  }
  render() {
    const { id, textContent } = this.props.appSheet;
    return (
      <Html lang="pt-BR">
        <Head>
          <style dangerouslySetInnerHTML={{ __html: fontSheet + loadingPicture + siteSheet }} />
          <style id={id} dangerouslySetInnerHTML={{ __html: textContent }} />
        </Head>
        <body>
          <script dangerouslySetInnerHTML={{ __html: earlyPress }} />
          <Main />
          <NextScript />
        </body>
      </Html>
    );
  }
}
