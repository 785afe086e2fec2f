import type { TextStyle } from 'react-native';

export type HtmlNode = string | HtmlElement;
export interface HtmlElement {
  tag: string;
  /** A block element, or an inline one that contains a block. */
  block: boolean;
  style: TextStyle;
  /** Only set for an allowed scheme. */
  href?: string;
  src?: string;
  children: HtmlNode[];
}

function words(list: string) {
  return new Set(list.split(' '));
}
const inlineTags = words('a b big br del em font i ins label mark s small span strike strong sub sup u');
const blockTags = words(
  'article blockquote center dd div dl dt figcaption figure h1 h2 h3 h4 h5 h6 hr img li ol p section table tbody td tfoot th thead tr ul',
);
const childless = words('br hr img');
const MAX_DEPTH = 40;

// These patterns must stay unambiguous: backtracking would let hostile markup freeze the app.
const unread =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|title|textarea|iframe|object|noscript|template|svg|math|select)\b[\s\S]*?(?:<\/\1[^<>]*>?|$)/gi;
const tag = /<(\/?)([a-z][a-z\d]*)(?![a-z\d])((?:[^>=]|=(?!\s*["'])|=\s*(?:"[^"]*"|'[^']*'))*)>/;
// The value is optional, so that a name without one is consumed instead of rescanned from each letter.
const attribute = /([^\s=/"']+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+)))?/g;
const endlessTag = /<\/?[a-z][\s\S]*/;
const declaration = /<[!?/][^>]*>?/;
const text = /(<?[^<]+|<)/;
const tokens = new RegExp([tag, endlessTag, declaration, text].map(({ source }) => source).join('|'), 'gi');

/** Parses server markup, keeping only allowed tags, styles and URLs, and repairs wrong nesting. */
export const parseHtml = (html: string, fontSize: number): HtmlNode[] => {
  const root: HtmlElement = { tag: '', block: true, style: {}, children: [] };
  let open = [root];
  // Whitespace collapses after other whitespace and at the start of a line.
  let afterBlank = true;
  const close = (name: string) => {
    const at = open.findLastIndex(element => element.tag === name);
    if (at > 0) open = open.slice(0, at);
  };

  for (const [, slash, tagName, attributes = '', plain] of html.replace(unread, '').matchAll(tokens)) {
    if (plain) {
      const line = plain.replace(/[ \t\r\n\f]+/g, ' ');
      const shown: string = afterBlank && line.startsWith(' ') ? line.slice(1) : line;
      if (!shown) continue;
      afterBlank = shown.endsWith(' ');
      open.at(-1)!.children.push(decodeEntities(shown));
    }
    const name = tagName?.toLowerCase() ?? '';
    const block = blockTags.has(name);
    if (!block && !inlineTags.has(name)) continue;
    if (block || name === 'br') afterBlank = true;
    if (slash) {
      close(name);
      continue;
    }
    // A paragraph ends where the next block begins, a list entry where the next one does.
    if (block && name !== 'img') close('p');
    if (name === 'li' && open.at(-1)!.tag === 'li') close('li');
    if (block) for (const around of open) around.block = true;
    const element = { tag: name, block, ...readAttributes(attributes, fontSize), children: [] };
    open.at(-1)!.children.push(element);
    if (!childless.has(name) && open.length < MAX_DEPTH) open.push(element);
  }
  return root.children;
};

const readAttributes = (list: string, fontSize: number) => {
  const given: Record<string, string> = {};
  for (const [, name, ...values] of list.matchAll(attribute))
    given[name!.toLowerCase()] = decodeEntities(values.find(value => value !== undefined) ?? '');
  const { align = '', color = '', width = '', height = '', href = '', src = '', style = '' } = given;
  const css = `text-align:${align};color:${color};width:${width};height:${height};${style}`;
  return {
    style: readStyle(css, fontSize),
    href: addressOf(href, /^(https?:|tel:|sms:|\/|\?)/i),
    src: addressOf(src, /^https?:/i),
  };
};

const addressOf = (value: string, allowed: RegExp) => {
  // A scheme may be hidden behind blanks and control characters, which browsers skip.
  const address = value.replace(/[^!-\uffff]/g, '').replace(/^\/\//, 'https://');
  return allowed.test(address) ? address : undefined;
};

const readStyle = (css: string, fontSize: number): TextStyle => {
  const style: TextStyle = {};
  for (const rule of css.toLowerCase().split(';')) {
    const [name = '', value = ''] = rule.replace('!important', '').split(':');
    if (!Object.hasOwn(readers, name.trim())) continue;
    const read = readers[name.trim()]?.(value.trim(), style.fontSize ?? fontSize);
    for (const [key, found] of Object.entries(read ?? {}))
      if (found !== undefined) Object.assign(style, { [key]: found });
  }
  return style;
};

const colour = (value: string) =>
  /^(#[\da-f]{3,8}|[a-z]+|rgba?\([\d\s.,%]+\))$/.test(value) ? value : undefined;
const scales = new Map(Object.entries({ '': 1, px: 1, pt: 4 / 3 }));
const length = (value: string, fontSize: number) => {
  const unit = value.replace(/^[\d.]+/, '');
  const size = Number.parseFloat(value) * (/^r?em$/.test(unit) ? fontSize : (scales.get(unit) ?? Number.NaN));
  return size <= 2000 ? size : undefined;
};
// Pages close the gap between pictures with "font-size:0". Android crashes on a text without a size.
const textSize = (value: string, fontSize: number) => {
  const size = length(value, fontSize) ?? 0;
  return size >= 1 ? size : undefined;
};
const sides = (kind: 'margin' | 'padding') => (value: string, fontSize: number) => {
  const [top = '', right = top, bottom = top, left = right] = value.split(/\s+/);
  const each = Object.entries({ Top: top, Right: right, Bottom: bottom, Left: left });
  return Object.fromEntries(each.map(([side, size]) => [`${kind}${side}`, length(size, fontSize)]));
};
const oneOf = <Value extends string>(value: string, ...values: Value[]) =>
  values.find(each => value.includes(each));

const readers: Record<string, ((value: string, fontSize: number) => TextStyle) | undefined> = {
  color: value => ({ color: colour(value) }),
  background: value => ({ backgroundColor: colour(value) }),
  'background-color': value => ({ backgroundColor: colour(value) }),
  'font-size': (value, fontSize) => ({ fontSize: textSize(value, fontSize) }),
  'font-weight': value => ({ fontWeight: /bold|[6-9]00/.test(value) ? 'bold' : 'normal' }),
  'font-style': value => ({ fontStyle: oneOf(value, 'italic', 'normal') }),
  'line-height': (value, fontSize) => ({
    lineHeight: textSize(/^[\d.]+$/.test(value) ? `${value}em` : value, fontSize),
  }),
  'text-align': value => ({ textAlign: oneOf(value, 'left', 'center', 'right', 'justify') }),
  'text-decoration': value => ({ textDecorationLine: oneOf(value, 'underline', 'line-through', 'none') }),
  width: (value, fontSize) => ({ width: length(value, fontSize) }),
  height: (value, fontSize) => ({ height: length(value, fontSize) }),
  margin: sides('margin'),
  padding: sides('padding'),
};
for (const kind of ['margin', 'padding'] as const)
  for (const side of ['Top', 'Right', 'Bottom', 'Left'] as const)
    readers[`${kind}-${side.toLowerCase()}`] = (value, fontSize) => ({
      [`${kind}${side}`]: length(value, fontSize),
    });

// The Latin-1 entities, in order from code point 160.
const latin =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml';
const entities = new Map<string, string>([
  ...latin.split(' ').map((name, index) => [name, String.fromCharCode(160 + index)] as const),
  ...Object.entries({ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", ensp: '\u2002', emsp: '\u2003' }),
  ...Object.entries({
    ndash: '–',
    mdash: '—',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    bull: '•',
    hellip: '…',
    oelig: 'œ',
    OElig: 'Œ',
    euro: '€',
    trade: '™',
    permil: '‰',
    le: '≤',
    ge: '≥',
    minus: '−',
    prime: '′',
    Prime: '″',
    larr: '←',
    rarr: '→',
    thinsp: '\u2009',
  }),
]);

const decodeEntities = (text: string) =>
  text.replace(
    /&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z]+\d*))(?:;|(?![\w=]))/gi,
    (whole, decimal, hex, name) => {
      if (name) return entities.get(name) ?? whole;
      const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
      return code <= 0x10ffff ? String.fromCodePoint(code) : '';
    },
  );
