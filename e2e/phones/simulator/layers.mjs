// React Native adds the children of a plain view not to that view, but to the nearest one above that forms a stacking
// context (`ViewShadowNode.cpp`). So when a mounted view starts or stops forming one, its children get another native
// parent: an iPhone's camera stops, a field loses the focus, Android's modal closes.

const PRESS_HANDLER = /^on(Pointer|Click|Touch|Responder|StartShouldSet|MoveShouldSet|ShouldBlock)/;
const HAS_STATE = /Camera|TextInput|ModalHost|WebView|Video|Pager/;

const formsStackingContext = ({ name, props }) =>
  name !== 'RCTView' ||
  props.collapsable === false ||
  ['box-only', 'none'].includes(props.pointerEvents) ||
  (props.opacity ?? 1) !== 1 ||
  (props.overflow ?? 'visible') !== 'visible' ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  props.display === 'none' ||
  props.zIndex != null ||
  props.transform?.length > 0 ||
  ['nativeID', 'accessible', 'accessibilityElementsHidden', 'accessibilityViewIsModal', 'elevation'].some(
    name => props[name],
  ) ||
  Object.keys(props).some(name => props[name] && PRESS_HANDLER.test(name));

const allOf = views => views.flatMap(({ node, children }) => [node, ...allOf(children)]);

/**
 * The names of the views that lose their state when a mounted view's `previous` version becomes `node`. What has been
 * invisible, such as a list's first rows, has none yet.
 */
export const interruptedBy = (previous, node, children) =>
  formsStackingContext(previous) === formsStackingContext(node) || previous.props.opacity === 0
    ? []
    : allOf(children)
        .map(({ name }) => name)
        .filter(name => HAS_STATE.test(name));
