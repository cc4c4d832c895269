/*
 * Turns the tree of `parseHtml` into native views and texts. `drawBlock` makes a box for a block
 * element and hands its children to `drawChildren`, which gathers neighbouring inline nodes into
 * paragraphs and calls `drawBlock` again for each block among them. Text styles travel down as an
 * argument, while `drawing` passes through unchanged.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type GestureResponderEvent, type TextStyle } from 'react-native';
import { openAddress } from '~/platform/openAddress';
import { outsideScheme } from '~/platform/outsideAddress';
import { space } from '~/theme/tokens';
import { HtmlImage } from './HtmlImage';
import type { HtmlElement, HtmlNode } from './parseHtml';
import { splitStyle } from './tagStyles';

type Drawing = { styleOf: (tag: string) => TextStyle | undefined; contentWidth: number };

/** The props of a link. The `href` makes it a real link in browsers, but a press always goes through `openAddress`. */
function linkOf({ tag, attributes: { href } }: HtmlElement) {
  // An `a` whose address has no accepted scheme gets no link props, so its content shows as
  // ordinary text.
  if (tag !== 'a' || !outsideScheme(href)) return undefined;
  return {
    role: 'link' as const,
    href,
    onPress(event: GestureResponderEvent) {
      // Without this a browser would also follow the `href` by itself.
      event.preventDefault();
      void openAddress(href);
    },
  };
}

const drawInline = (nodes: HtmlNode[], drawing: Drawing): ReactNode =>
  nodes.map((node, index) => {
    // Spaces around a line break would indent the next line: "1,\n 5" becomes "1,\n5". No-break
    // spaces stay.
    if (typeof node === 'string') return node.replace(/ *\n */g, '\n');
    const link = linkOf(node);
    // An `a` that leads nowhere must not look like a link, so it loses its style too.
    const style = node.tag === 'a' && !link ? undefined : splitStyle(drawing.styleOf(node.tag)).text;
    return (
      <Text key={index} style={style} {...link}>
        {drawInline(node.children, drawing)}
      </Text>
    );
  });

/** Draws the texts between two blocks, without the blanks around them: those only indent the HTML. */
function drawParagraph(nodes: HtmlNode[], text: TextStyle, drawing: Drawing, key: number): ReactNode {
  // Only the outer ends are trimmed. A blank between two nodes separates words, as in "tipo
  // <b>1</b>".
  const trimmed = nodes.map((node, index) => {
    if (typeof node !== 'string') return node;
    const begun = index === 0 ? node.trimStart() : node;
    return index === nodes.length - 1 ? begun.trimEnd() : begun;
  });
  // A paragraph that held only blanks gives `false` here, which `drawChildren` filters out.
  return (
    trimmed.some(Boolean) && (
      <Text key={key} style={text}>
        {drawInline(trimmed, drawing)}
      </Text>
    )
  );
}

/**
 * Keeps the order of the children: "Oi<p>A</p>B" gives the paragraph "Oi", the block and the
 * paragraph "B".
 */
function drawChildren({ tag, children }: HtmlElement, text: TextStyle, drawing: Drawing): ReactNode[] {
  const drawn: ReactNode[] = [];
  let items = 0;
  let paragraph: HtmlNode[] = [];
  const endParagraph = () => {
    // Empty paragraphs are pushed as well, so `drawn.length` grows with every push and no two keys
    // are equal.
    drawn.push(drawParagraph(paragraph, text, drawing, drawn.length));
    paragraph = [];
  };
  for (const node of children) {
    if (typeof node === 'string' || !node.isBlock) {
      paragraph.push(node);
      continue;
    }
    endParagraph();
    const block = drawBlock(node, text, drawing, drawn.length);
    drawn.push(
      node.tag === 'li' ? (
        <View key={drawn.length} style={styles.item}>
          <Text style={[text, styles.marker]}>{tag === 'ol' ? `${++items}.` : '•'}</Text>
          {block}
        </View>
      ) : (
        block
      ),
    );
  }
  // Inline nodes after the last block are still waiting in `paragraph`.
  endParagraph();
  return drawn.filter(Boolean);
}

/** Draws a block element; `inherited` is the style of the texts around it. */
export function drawBlock(element: HtmlElement, inherited: TextStyle, drawing: Drawing, key?: number) {
  const { tag, attributes } = element;
  if (tag === 'img') return <HtmlImage key={key} {...attributes} maxWidth={drawing.contentWidth} />;

  // A `View` passes no text style to the texts inside it, so `text` is merged into the inherited
  // style and handed on, the tag's own values winning.
  const { text, box } = splitStyle(drawing.styleOf(tag));
  // "h3" gives the level "3"; another tag gives `undefined`, and then no heading props are added.
  const [, level] = tag.match(/^h([1-6])$/) ?? [];
  const link = linkOf(element);
  const Box = link ? Pressable : View;
  return (
    <Box
      key={key}
      {...(level && { role: 'heading', 'aria-level': Number(level) })}
      {...link}
      style={[tag === 'li' ? styles.itemText : styles.block, box]}
    >
      {drawChildren(element, { ...inherited, ...text }, drawing)}
    </Box>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.t2 },
  item: { flexDirection: 'row' },
  marker: { minWidth: space.t5 },
  itemText: { flex: 1, gap: space.t1 },
});
