import { useMemo } from 'react';
import { useTheme } from '~/theme/ThemeContext';
import { typeSize } from '~/theme/tokens';
import { drawBlock } from './drawBlock';
import { parseHtml } from './parseHtml';
import { useTagStyles, type TagStyles } from './tagStyles';

type RenderHtmlProps = {
  children: string;
  /** Added to the kit's own styles, except that a style for `div` replaces the kit's. */
  tagsStyles?: TagStyles;
  /** The greatest width of a picture. */
  contentWidth?: number;
};

/**
 * Shows HTML from the server as texts and pictures of the app. Scripts, frames, styles and event handlers
 * have no counterpart here, so nothing of them is left.
 */
export function RenderHtml({ children, tagsStyles, contentWidth = 100 }: RenderHtmlProps) {
  const { colors, fontSizes, fontWeights } = useTheme();
  const ownStyles = useTagStyles();
  const root = useMemo(() => parseHtml(children), [children]);
  const styleOf = (tag: string) => {
    const given = tagsStyles?.[tag];
    return given && tag !== 'div' ? { ...ownStyles[tag], ...given } : (given ?? ownStyles[tag]);
  };
  const text = { ...fontWeights['400'], ...typeSize(fontSizes.sm), color: colors.gray[800] };
  return drawBlock(root, text, { styleOf, contentWidth });
}
