import { decodeEntities } from './entities';

export type HtmlElement = {
  tag: string;
  attributes: Partial<Record<string, string>>;
  children: HtmlNode[];
  /** Whether it stands on lines of its own, because of its tag or because of a block inside. */
  isBlock: boolean;
};

/** A text contains a line break for each `<br>`. */
export type HtmlNode = string | HtmlElement;

const setOf = (names: string) => new Set(names.split(' '));

const blocks = setOf(
  'address article aside blockquote center dd details div dl dt figcaption figure footer form h1 h2 h3 h4 h5 h6 header hr ' +
    'img li main nav ol p pre section summary table tbody td tfoot th thead tr ul',
);
const empty = setOf('area base br col embed hr img input link meta param source track wbr');
/** Elements whose content isn't shown as text. */
const hiddenContent = setOf(
  'audio iframe math noscript object script select style svg template textarea title video',
);
/** Elements that end where the next one of their kind begins, even without an end tag. */
const closedByNext = setOf('dd dt li option p td th tr');

/** Tags nested deeper than this are dropped: hostile HTML could otherwise overflow the phone's stack. */
const maxDepth = 60;

const markup = /<!--[^]*?-->|<[!?][^>]*>|<(\/?)([a-z][a-z\d]*)((?:"[^"]*"|'[^']*'|[^"'<>])*)>/gi;
const readAttributes = /(?:^|\s)(href|src|alt|width|height)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/gi;

function attributesOf(text: string) {
  const attributes: HtmlElement['attributes'] = {};
  for (const [, name, double, single, plain] of text.matchAll(readAttributes)) {
    attributes[name.toLowerCase()] = decodeEntities(double ?? single ?? plain);
  }
  return attributes;
}

/** Reads HTML as forgivingly as a browser does, and keeps only what the app can show. */
export function parseHtml(html: string): HtmlElement {
  const elementOf = (tag: string, attributes: HtmlElement['attributes'] = {}): HtmlElement => ({
    tag,
    attributes,
    children: [],
    isBlock: blocks.has(tag),
  });
  const open = [elementOf('div')];
  const close = (depth: number) => {
    while (open.length > depth) {
      const inner = open.pop() as HtmlElement;
      open[open.length - 1].isBlock ||= inner.isBlock;
    }
  };
  const addText = (text: string) => {
    const { children } = open[open.length - 1];
    const last = children.length - 1;
    if (typeof children[last] === 'string') children[last] += text;
    else if (text) children.push(text);
  };
  const addSourceText = (text: string) => addText(decodeEntities(text.replace(/[ \t\r\n\f]+/g, ' ')));

  const lowerCase = html.toLowerCase();
  let position = 0;
  markup.lastIndex = 0;
  for (let match = markup.exec(html); match; match = markup.exec(html)) {
    addSourceText(html.slice(position, match.index));
    const [, slash, name = '', attributes] = match;
    const tag = name.toLowerCase();

    if (slash) {
      const depth = open.map((element) => element.tag).lastIndexOf(tag);
      if (depth > 0) close(depth);
    } else if (hiddenContent.has(tag)) {
      const end = lowerCase.indexOf(`</${tag}`, markup.lastIndex);
      markup.lastIndex = end < 0 ? html.length : end;
    } else if (tag === 'br') {
      addText('\n');
    } else if (tag && open.length < maxDepth) {
      if (closedByNext.has(tag) && open[open.length - 1].tag === tag) close(open.length - 1);
      const element = elementOf(tag, attributesOf(attributes));
      open[open.length - 1].children.push(element);
      open.push(element);
      if (empty.has(tag)) close(open.length - 1);
    }
    position = markup.lastIndex;
  }
  addSourceText(html.slice(position));
  close(1);
  return open[0];
}
