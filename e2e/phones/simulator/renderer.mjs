// The native half of the renderer: keeps the tree that React commits, lays it out and reports sizes.
// A node is one immutable version of a view; `node.view` is what all its versions share.
import { interruptedBy } from './layers.mjs';
import { Box, isTextView, screenSize } from './layout.mjs';

/** `Node.DOCUMENT_POSITION_CONTAINED_BY` */
const CONTAINED_BY = 16;

export const textOf = node =>
  node.name === 'RCTRawText' ? node.props.text : node.children.map(textOf).join('');

export const descendants = (node, isIncluded = () => true, found = []) => {
  if (!isIncluded(node)) return found;
  found.push(node);
  for (const child of node.children) descendants(child, isIncluded, found);
  return found;
};

/** The view's place on the screen, without transforms and scroll offsets. A span has that of its text. */
export const frameOf = ({ view }) => {
  if (!view.box) return view.parent ? frameOf({ view: view.parent }) : { x: 0, y: 0, width: 0, height: 0 };
  const frame = view.box.layout;
  for (let inner = view; inner.parent && inner.node.name !== 'ModalHostView'; inner = inner.parent) {
    if (inner.parent.node.name === 'ModalHostView') break;
    const { x, y } = inner.parent.box.layout;
    frame.x += x;
    frame.y += y;
  }
  return frame;
};

/** NaN and Infinity crash the native side or make a view vanish, and Android crashes on a text without a size. */
const wrongNumbers = props =>
  Object.entries(props).flatMap(([name, value]) => {
    if (value && typeof value === 'object') return wrongNumbers(value);
    const isText = name === 'fontSize' || name === 'lineHeight';
    const isWrong = typeof value === 'number' && !(Number.isFinite(value) && (value > 0 || !isText));
    return isWrong ? `${name} is ${value}` : [];
  });

export const createRenderer = ({ onProblem, onViewUpdate, onCommand, defer }) => {
  const rootView = { tag: 1, children: [] };
  const mounted = new Map();
  const measured = new Set();
  let dispatchEvent;
  let viewCount = 0;
  let newestRoot = 0;

  const send = ({ view }, event, payload = {}) =>
    mounted.has(view.tag) && dispatchEvent(view.handle, event, { target: view.tag, ...payload });

  const unmount = view => {
    for (const child of view.children) unmount(child);
    mounted.delete(view.tag);
    measured.delete(view);
    view.box?.free();
    Object.assign(view, { box: undefined, parent: undefined, node: undefined, children: [] });
  };

  const mount = (node, parent, isSpan) => {
    const { view } = node;
    if (view.node === node) return view;
    const [previous, oldChildren] = [view.node, view.children];
    if (node.props !== previous?.props)
      for (const problem of wrongNumbers(node.props)) onProblem(`${node.name}: ${problem}`);
    for (const name of previous ? interruptedBy(previous, node, oldChildren) : [])
      onProblem(`${name} gets another native parent and loses its state`);
    Object.assign(view, { node, parent });
    mounted.set(view.tag, view);
    view.children = node.children.map(child => mount(child, view, isSpan || isTextView(node)));
    if (!isSpan) {
      view.box ??= new Box();
      view.box.update(
        node,
        view.children.map(child => child.box),
      );
      if (node.props.onLayout) measured.add(view);
    }
    const kept = new Set(view.children);
    for (const child of oldChildren) if (!kept.has(child)) unmount(child);
    onViewUpdate(node, previous);
    return view;
  };

  const commit = children => {
    mount({ name: 'root', props: screenSize, children, view: rootView }).box.calculate();
    for (const view of measured) {
      const { layout } = view.box;
      const key = Object.values(layout).join();
      if (key !== view.reportedLayout) defer(() => send({ view }, 'topLayout', { layout }));
      view.reportedLayout = key;
    }
  };

  const isWithin = (view, ancestor) => !!view && (view === ancestor || isWithin(view.parent, ancestor));
  const rectOf = node => Object.values(frameOf(node));
  const dom = {
    getBoundingClientRect: rectOf,
    measureInWindow: (node, callback) => callback(...rectOf(node)),
    measure(node, callback) {
      const [x, y, width, height] = rectOf(node);
      const relative = node.view.box?.layout ?? { x: 0, y: 0 };
      callback(relative.x, relative.y, width, height, x, y);
    },
    measureLayout(node, ancestor, _onFail, callback) {
      const [[x, y, ...size], [left, top]] = [rectOf(node), rectOf(ancestor)];
      callback(x - left, y - top, ...size);
    },
    setNativeProps: (node, props) => Object.assign(node.view.node?.props ?? {}, props),
    compareDocumentPosition: (node, other) => (isWithin(other.view, node.view) ? CONTAINED_BY : 0),
    getParentNode: node => node.view.parent?.handle,
    getChildNodes: node => node.view.children.map(child => child.handle),
    isConnected: node => mounted.has(node.view.tag),
    linkRootNode: () => ({ view: rootView }),
  };

  const clone = (node, props, children) => ({
    ...node,
    props: props ? { ...node.props, ...props } : node.props,
    children,
  });

  const uiManager = {
    ...dom,
    createNode(tag, name, _rootTag, props, handle) {
      viewCount++;
      return { name, props: props ?? {}, children: [], view: { tag, handle, children: [] } };
    },
    cloneNodeWithNewChildren: node => clone(node, undefined, []),
    cloneNodeWithNewProps: (node, props) => clone(node, props, node.children),
    cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, props, []),
    appendChild(parent, child) {
      if (child.name === 'RCTRawText' && !/Text/.test(parent.name))
        onProblem(`"${child.props.text}" is rendered outside a Text`);
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (set, child) => set.push(child),
    /** The newest root covers the others. */
    completeRoot(rootTag, children) {
      newestRoot = Math.max(newestRoot, rootTag);
      if (rootTag === newestRoot) commit(children);
    },
    registerEventHandler: handler => (dispatchEvent = handler),
    findShadowNodeByTag_DEPRECATED: tag => mounted.get(tag)?.node,
    dispatchCommand(node, name, args) {
      (node.view.commands ??= []).push([name, ...args]);
      onCommand(node, name, args);
    },
    setIsJSResponder: ({ view }, isResponder, blocksNative) =>
      (view.blocksNativeDrags = isResponder && blocksNative),
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation() {},
    unstable_getCurrentEventPriority: () => 0,
  };

  return {
    uiManager,
    dom,
    send,
    root: () => rootView.node ?? { name: 'root', props: {}, children: [], view: rootView },
    viewCount: () => viewCount,
    dispose: () => unmount(rootView),
  };
};
