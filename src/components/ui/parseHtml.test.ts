import { expect, test } from 'vitest';
import { type HtmlNode, parseHtml } from './parseHtml';

/** b{fontWeight:bold}(text) for an element, with its addresses as @…; texts as they are, "/" between nodes. */
const outline = (nodes: HtmlNode[]): string =>
  nodes
    .map(node => {
      if (typeof node === 'string') return node;
      const style = Object.entries(node.style).map(([name, value]) => `${name}:${value}`);
      const address = node.href ?? node.src;
      return `${node.tag}${style.length ? `{${style}}` : ''}${address ? `@${address}` : ''}(${outline(node.children)})`;
    })
    .join('/');

test.each([
  [
    'plain text with signs',
    '3 < 5 &amp; 7 > 6 &nbsp| &eacute;&#33;&#x21;&unknown;',
    '3 /< 5 & 7 > 6 \u00a0| é!!&unknown;',
  ],
  ['blanks that a page would not show', '<p> a\n  b </p>\n <p>c <b> d</b></p>', 'p(a b )/p(c /b(d))'],
  [
    'styles',
    '<span style="COLOR: #D33E4C !important; font-size:12pt;line-height:1.5">a</span>',
    'span{color:#d33e4c,fontSize:16,lineHeight:24}(a)',
  ],
  ['text without a size', '<p style="font-size:0;line-height:.05;width:0">a</p>', 'p{width:0}(a)'],
  [
    'old attributes',
    '<p align="center"><font color=red>a</font></p>',
    'p{textAlign:center}(font{color:red}(a))',
  ],
  [
    'spaces around',
    '<div style="margin:10px auto;padding-left:1em">a</div>',
    'div{marginTop:10,marginBottom:10,paddingLeft:14}(a)',
  ],
  [
    'links and pictures',
    '<a href="/x?a=1&copy=2">a</a><img src=//img.example/a.png width="40">',
    'a@/x?a=1&copy=2(a)/img{width:40}@https://img.example/a.png()',
  ],
  [
    'what a paragraph and a list entry leave open',
    '<p>a<p>b<ul><li>c<li>d<ul><li>e</ul></ul>f',
    'p(a)/p(b)/ul(li(c)/li(d/ul(li(e))))/f',
  ],
  [
    'a picture inside a paragraph',
    '<p>a<img src="https://a.example/b">c</p>',
    'p(a/img@https://a.example/b()/c)',
  ],
  ['wrong nesting', '</div><b><i>a</b>b</i>c', 'b(i(a))/b/c'],
  ['a stray quote', '<p style="color:red"">a</p><p>b</p>', 'p{color:red}(a)/p(b)'],
  ['scripts', 'a<script>alert("</p>")</script>b<style>p{}</style><SCRIPT src=x>c', 'ab'],
  ['a script that shows when another is taken out', '<scr<script></script>ipt>alert(1)</script>', 'alert(1)'],
  [
    'unknown elements keep their text',
    '<custom onclick="x()"><form>a</form></custom><iframe src=x>b</iframe>',
    'a',
  ],
  [
    'handlers',
    '<b onmouseover="alert(1)" style="position:fixed;background:url(x);width:9999px">a</b>',
    'b(a)',
  ],
  [
    'links that run something',
    '<a href=" java&#10;script:alert(1)">a</a><a href="data:text/html,x">b</a>',
    'a(a)/a(b)',
  ],
  ['pictures that are none', '<img src="javascript:x"><img src="data:image/svg+xml,x">', 'img()/img()'],
  ['names that every object has', '<b style="constructor:abc;__proto__:x;width:1constructor">a</b>', 'b(a)'],
  ['an attribute without a value', '<a download href="/x">a</a>', 'a@/x(a)'],
  ['a tag that never ends', 'a<b title="x', 'a'],
])('%s', (_, html, read) => expect(outline(parseHtml(html, 14))).toBe(read));

test('hostile markup parses in linear time and with bounded depth', () => {
  const many = 50_000;
  const start = performance.now();
  for (const piece of [
    '<a x="',
    '<!--',
    '<script',
    '<b',
    '<',
    "='",
    '&#',
    '<a ="x" b',
    '<div>',
    '<p style="',
  ])
    outline(parseHtml(piece.repeat(many), 14));
  parseHtml(`<${'a'.repeat(many)}`, 14);
  parseHtml(`<p style="font-size:${'1'.repeat(many)}x">`, 14);
  for (const attributes of ['x'.repeat(10 * many), `x${' '.repeat(10 * many)}`, `x=${' '.repeat(many)}`])
    parseHtml(`<p ${attributes}>`, 14);
  expect(performance.now() - start).toBeLessThan(5000);
}, 30_000);
