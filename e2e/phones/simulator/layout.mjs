// Lays views out with Yoga, as React Native does on a phone.
import Yoga from 'yoga-layout';

export const screenSize = { width: 390, height: 844 };

const config = Yoga.Config.create();
config.setErrata(Yoga.ERRATA_ALL);

const constant = (kind, value) => Yoga[`${kind}_${value.replace(/-/g, '_').toUpperCase()}`];
const setterOf = name => `set${name[0].toUpperCase()}${name.slice(1)}`;

const setters = {
  flexDirection: (box, value) => box.setFlexDirection(constant('FLEX_DIRECTION', value)),
  flexWrap: (box, value) => box.setFlexWrap(constant('WRAP', value === 'nowrap' ? 'no-wrap' : value)),
  justifyContent: (box, value) => box.setJustifyContent(constant('JUSTIFY', value)),
  position: (box, value) => box.setPositionType(constant('POSITION_TYPE', value)),
  display: (box, value) => box.setDisplay(constant('DISPLAY', value)),
  overflow: (box, value) => box.setOverflow(constant('OVERFLOW', value)),
  gap: (box, value) => box.setGap(Yoga.GUTTER_ALL, value),
  rowGap: (box, value) => box.setGap(Yoga.GUTTER_ROW, value),
  columnGap: (box, value) => box.setGap(Yoga.GUTTER_COLUMN, value),
  inset: (box, value) => box.setPosition(Yoga.EDGE_ALL, value),
};
for (const name of ['alignItems', 'alignSelf', 'alignContent'])
  setters[name] = (box, value) => box[setterOf(name)](constant('ALIGN', value));
for (const name of ['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'])
  setters[name] = (box, value) => box[setterOf(name)](value);
for (const name of ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'])
  setters[name] = (box, value) => box[setterOf(name)](value);
for (const side of ['', 'Top', 'Right', 'Bottom', 'Left', 'Start', 'End', 'Horizontal', 'Vertical']) {
  const edge = constant('EDGE', side || 'all');
  setters[`margin${side}`] = (box, value) => box.setMargin(edge, value);
  setters[`padding${side}`] = (box, value) => box.setPadding(edge, value);
  setters[`border${side}Width`] = (box, value) => box.setBorder(edge, value);
  if (/Top|Right|Bottom|Left|Start|End/.test(side))
    setters[side.toLowerCase()] = (box, value) => box.setPosition(edge, value);
}

/** Views that the native side gives a size. */
const intrinsicSizes = {
  ModalHostView: screenSize,
  RCTSwitch: { width: 51, height: 31 },
  AndroidSwitch: { width: 46, height: 27 },
};

export const isTextView = ({ name }) => /^RCTText$|TextInput/.test(name);

/** There are no fonts here: a Chinese character is as wide as high, any other a little over half of that. */
const textWidth = (node, fontSize) =>
  node.name === 'RCTRawText'
    ? [...node.props.text].reduce((sum, char) => sum + fontSize * (char > '\u2e80' ? 1 : 0.56), 0)
    : node.children.reduce((sum, child) => sum + textWidth(child, node.props.fontSize ?? fontSize), 0);

const measureText = (node, available, mode) => {
  const { numberOfLines, lineHeight, fontSize = 14 } = node.props;
  const wanted = Math.ceil(textWidth(node, 14));
  const width = mode === Yoga.MEASURE_MODE_UNDEFINED ? wanted : Math.min(wanted, available);
  const lines = Math.min(Math.ceil(wanted / width) || 1, numberOfLines || 999);
  return { width, height: lines * (lineHeight ?? fontSize * 1.2) };
};

/** One Yoga node. It lives as long as its view, so a commit lays out only what has changed. */
export class Box {
  #yoga = Yoga.Node.create(config);
  #children = [];
  #style = '';
  #node;

  update(node, children) {
    const isNew = !this.#node;
    if (node.props !== this.#node?.props) this.#setStyle({ ...intrinsicSizes[node.name], ...node.props });
    this.#node = node;
    if (!isTextView(node)) return this.#setChildren(children);
    if (isNew) this.#yoga.setMeasureFunc((available, mode) => measureText(this.#node, available, mode));
    this.#yoga.markDirty();
  }

  #setStyle(props) {
    const entries = Object.entries(props).filter(([name, value]) => setters[name] && value != null);
    const style = JSON.stringify(entries);
    if (style === this.#style) return;
    this.#style = style;
    // Built on a fresh node, so that a removed property gets its default back.
    const fresh = Yoga.Node.create(config);
    for (const [name, value] of entries) setters[name](fresh, value);
    this.#yoga.copyStyle(fresh);
    fresh.free();
  }

  #setChildren(children) {
    const old = this.#children;
    if (children.length === old.length && children.every((child, index) => child === old[index])) return;
    for (const child of old) this.#yoga.removeChild(child.#yoga);
    for (const [index, child] of children.entries()) this.#yoga.insertChild(child.#yoga, index);
    this.#children = children;
  }

  calculate() {
    this.#yoga.calculateLayout(screenSize.width, screenSize.height);
  }

  /** Relative to the parent. */
  get layout() {
    const { left, top, width, height } = this.#yoga.getComputedLayout();
    return { x: left || 0, y: top || 0, width: width || 0, height: height || 0 };
  }

  free() {
    this.#yoga.free();
  }
}
