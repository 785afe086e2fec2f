import { type ReactNode, useMemo, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { Button } from './Button';
import { Picture } from './Picture';
import type { PictureSize } from './Picture.types';
import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';
import { Text } from './Text';

interface Props {
  html: string;
  /** The base text style. */
  style?: StyleProp<TextStyle>;
  /** Styles by tag name; an inline style wins. */
  tagStyles?: Record<string, TextStyle>;
  /** The maximum width of images. */
  width?: number;
  onLinkPress?: (address: string) => void;
}

/** Renders server markup with native views: nothing in it can run or load a page. */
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

/** Neither `View` nor our `Text` passes text styles down, so `inherited` carries them. */
const lines = (content: HtmlNode[], inherited: TextStyle, drawing: Drawing, list?: string) => {
  const drawn: ReactNode[] = [];
  let line: HtmlNode[] = [];
  const endLine = () => {
    // A trailing <br> adds no empty line.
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
  for (const [index, node] of content.entries()) {
    if (typeof node === 'string' || !node.block) {
      // A <br> after a picture ends the picture's line.
      if (!(isBreak(node) && isPicture(content[index - 1]))) line.push(node);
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
  /** The bullet or number of a list item. */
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
  return press ? (
    <Button activeOpacity={1} onPress={press}>
      {view}
    </Button>
  ) : (
    view
  );
};

/** At its natural or given width, but never wider than the text. */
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
const isPicture = (node?: HtmlNode) => typeof node === 'object' && node.tag === 'img';

/** A large font would be clipped by a line height meant for a small one. */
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
const link: TextStyle = { color: CommonStyle.shopBlue };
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
  hr: { height: 1, backgroundColor: Colors.GrayE0, marginTop: 8, marginBottom: 8 },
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
