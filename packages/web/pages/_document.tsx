import Document, { Head, Html, Main, NextScript, type DocumentContext } from 'next/document';
import { StyleSheet } from 'react-native-web';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fontSheet } from '~/theme/fontSheet.web';

/** Inside the page, since another file would keep it from being shown. */
const siteSheet = readFileSync(join(process.cwd(), 'src/site.css'), 'utf8')
  .replace(/\/\*[^]*?\*\//g, '')
  .replace(/\s+/g, ' ');

/** The content policy names it by what the file holds. */
const earlyPress = readFileSync(join(process.cwd(), 'src/shell/earlyPress.js'), 'utf8');

export default class Doc extends Document<{ rnw: { id: string; textContent: string } }> {
  static async getInitialProps(ctx: DocumentContext) {
    const props = await Document.getInitialProps(ctx); // renders the page, which fills the sheet
    return { ...props, rnw: StyleSheet.getSheet() };
  }
  render() {
    const { id, textContent } = this.props.rnw;
    return (
      <Html lang="pt-BR">
        <Head>
          <style dangerouslySetInnerHTML={{ __html: fontSheet + siteSheet }} />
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
