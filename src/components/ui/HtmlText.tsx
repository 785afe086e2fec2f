import { type ReactNode, useMemo, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture } from './Picture';
import type { PictureSize } from './Picture.types';
import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';
import { Text } from './Text';

interface Props {
  html: string;
  /** The text where its markup says nothing else. */
  style?: StyleProp<TextStyle>;
  /** How elements look, by their name; a style that the server wrote into one wins. */
  tagStyles?: Record<string, TextStyle>;
  /** The room for pictures. */
  width?: number;
  onLinkPress?: (address: string) => void;
}

/** A server's text with its markup, drawn from our own views: nothing in it can run or load a page. */
export const HtmlText = ({ html, style, tagStyles, width, onLinkPress }: Props) => {
  const window = useWindowDimensions();
  const { text, box } = split({ fontSize: 14, ...StyleSheet.flatten(style) });
  const nodes = useMemo(() => parseHtml(html, text.fontSize!), [html, text.fontSize]);
  const drawing: Drawing = {
    width: width ?? window.width,
    styleOf: ({ tag, href, style: own }) => ({
      ...(href && onLinkPress && link),
      ...defaults[tag],
      ...tagStyles?.[tag],
      ...own,
    }),
    pressOf: ({ href }) => (href && onLinkPress ? () => onLinkPress(href) : undefined),
  };
  return <View style={box}>{lines(nodes, text, drawing)}</View>;
};

interface Drawing {
  width: number;
  styleOf(element: HtmlElement): TextStyle;
  pressOf(element: HtmlElement): (() => void) | undefined;
}

/** Lines of text and the blocks between them. Neither a view nor our `Text` hands a style down: `inherited` does. */
const lines = (content: HtmlNode[], inherited: TextStyle, drawing: Drawing, list?: string) => {
  const drawn: ReactNode[] = [];
  let line: HtmlNode[] = [];
  const endLine = () => {
    // A break at the end of a line only ends it.
    if (line.length > 1 && isBreak(line.at(-1)!)) line.pop();
    if (line.length > 0)
      drawn.push(
        <Text key={drawn.length} style={inherited}>
          {line.map((node, key) => inline(node, key, inherited, drawing))}
        </Text>,
      );
    line = [];
  };
  let entry = 0;
  for (const node of content) {
    if (typeof node === 'string' || !node.block) {
      line.push(node);
      continue;
    }
    endLine();
    const mark = node.tag === 'li' ? (list === 'ol' ? `${++entry}. ` : '• ') : undefined;
    drawn.push(
      <Block
        key={drawn.length}
        {...{ element: node, inherited, drawing, mark }}
        first={drawn.length === 0}
      />,
    );
  }
  endLine();
  return drawn;
};

const inline = (node: HtmlNode, key: number, inherited: TextStyle, drawing: Drawing): ReactNode => {
  if (typeof node === 'string') return node;
  if (isBreak(node)) return '\n';
  const style = { ...inherited, ...withRoom(drawing.styleOf(node), inherited) };
  return (
    <Text key={key} style={style} onPress={drawing.pressOf(node)}>
      {node.children.map((child, index) => inline(child, index, style, drawing))}
    </Text>
  );
};

interface BlockProps {
  element: HtmlElement;
  inherited: TextStyle;
  drawing: Drawing;
  /** What stands before a list entry. */
  mark?: string;
  first: boolean;
}

const Block = ({ element, inherited, drawing, mark, first }: BlockProps) => {
  const { width, height, ...style } = drawing.styleOf(element);
  if (element.tag === 'img')
    return element.src && <HtmlPicture source={element.src} given={{ width, height }} room={drawing.width} />;

  const { text, box } = split(style);
  const inner = { ...inherited, ...withRoom(text, inherited) };
  const content = lines(element.children, inner, drawing, element.tag);
  const press = drawing.pressOf(element);
  const view = (
    <View
      style={[
        !first && element.tag === 'p' && styles.paragraph,
        frames[element.tag],
        { minHeight: height },
        box,
      ]}
    >
      {mark && <Text style={inner}>{mark}</Text>}
      {mark ? <View style={styles.cell}>{content}</View> : content}
    </View>
  );
  return press ? <Pressable onPress={press}>{view}</Pressable> : view;
};

/** As wide as it is or was given, but never wider than the text; its height follows once it is known. */
const HtmlPicture = ({ source, given, room }: { source: string; given: TextStyle; room: number }) => {
  const [own, setOwn] = useState<PictureSize>();
  const width = Math.min(Number(given.width ?? own?.width ?? room), room);
  const known = own ?? given;
  const ratio = known.width && known.height ? Number(known.width) / Number(known.height) : 1.6;
  return (
    <Picture source={source} style={[styles.picture, { width, height: width / ratio }]} onLoad={setOwn} />
  );
};

const isBreak = (node: HtmlNode) => typeof node !== 'string' && node.tag === 'br';

/** Large letters in lines made for small ones would be cut off. */
const withRoom = (style: TextStyle, { lineHeight = 0 }: TextStyle): TextStyle => {
  const needed = (style.fontSize ?? 0) * 1.3;
  return (style.lineHeight ?? lineHeight) < needed ? { ...style, lineHeight: needed } : style;
};

const split = (style: TextStyle): { text: TextStyle; box: ViewStyle } => {
  const entries = Object.entries(style);
  const ofText = ([name]: [string, unknown]) => /^(color|font|letter|line|text)/.test(name);
  return {
    text: Object.fromEntries(entries.filter(ofText)),
    box: Object.fromEntries(entries.filter(entry => !ofText(entry))),
  };
};

const bold: TextStyle = { fontWeight: 'bold' };
const struck: TextStyle = { textDecorationLine: 'line-through' };
const link: TextStyle = { color: '#2057b3' };
const defaults: Record<string, TextStyle | undefined> = {
  b: bold,
  strong: bold,
  th: bold,
  h1: { ...bold, fontSize: 20 },
  h2: { ...bold, fontSize: 18 },
  h3: { ...bold, fontSize: 16 },
  h4: bold,
  h5: bold,
  h6: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: struck,
  del: struck,
  strike: struck,
  center: { textAlign: 'center' },
  hr: { height: 1, backgroundColor: '#e0e0e0', marginTop: 8, marginBottom: 8 },
};

const styles = StyleSheet.create({
  paragraph: { marginTop: 8 },
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
  picture: { alignSelf: 'center' },
});
const frames: Record<string, ViewStyle | undefined> = {
  li: styles.row,
  tr: styles.row,
  td: styles.cell,
  th: styles.cell,
};
