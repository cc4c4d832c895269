import Document, { Head, Html, Main, NextScript, type DocumentContext } from 'next/document';
import { StyleSheet } from 'react-native-web';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { textOf } from '~/components/kit/Text/Text';
import { fontSheet } from '~/theme/fontSheet.web';
import { shimmerWebImage } from '~/utils/images';
import { earlyPress, lostScripts } from '../src/shell/inlineScripts.mjs';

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
  'highContrast',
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
          {/* the development server names a script that it doesn't have */}
          {__DEV__ ? null : (
            <script
              data-message={textOf('errors.no_answer')}
              data-action={textOf('error.try_again')}
              dangerouslySetInnerHTML={{ __html: lostScripts }}
            />
          )}
          <script dangerouslySetInnerHTML={{ __html: earlyPress }} />
          <Main />
          <NextScript />
        </body>
      </Html>
    );
  }
}
