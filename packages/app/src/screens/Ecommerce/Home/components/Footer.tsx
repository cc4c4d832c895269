/*
 * Shows the selected store's footer notes as HTML in small grey text.
 */
import { useWindowDimensions } from 'react-native';
import { Container } from '~/components/kit/Container/Container';
import { RenderHtml } from '~/components/kit/RenderHtml/RenderHtml';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import { useNotesFooterQuery } from '~/graphql/catalogue/notesFooter';
import { pageValue } from '~/theme/pageValue';
import { useTheme } from '~/theme/ThemeContext';
import { space, typeSize } from '~/theme/tokens';

export function Footer() {
  const { store } = useStoreBlock(useNotesFooterQuery, 'cache-and-network');
  const { colors, fontSizes } = useTheme();
  // The renderer takes its width as a number: that of the window, less one `space.t4` for each
  // side.
  const { width } = useWindowDimensions();
  // Until the notes have arrived, or if the store has none, the padding is left out as well.
  if (!store?.notesFooter) return null;
  return (
    <Container px={pageValue('--page-inset', space.t4)} pt="t6">
      <RenderHtml
        tagsStyles={{ div: { ...typeSize(fontSizes.xs), color: colors.gray[600] } }}
        contentWidth={width - 2 * space.t4}
      >
        {store.notesFooter}
      </RenderHtml>
    </Container>
  );
}
