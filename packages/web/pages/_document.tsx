import Document, { Head, Html, Main, NextScript, type DocumentContext } from 'next/document';
import { StyleSheet } from 'react-native-web';
import { fontSheet } from '~/theme/fontSheet.web';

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
          <link rel="icon" href="data:," />
          <style dangerouslySetInnerHTML={{ __html: fontSheet }} />
          <style id={id} dangerouslySetInnerHTML={{ __html: textContent }} />
        </Head>
        <body>
          <Main />
          <NextScript />
        </body>
      </Html>
    );
  }
}
