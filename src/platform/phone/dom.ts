/** An element with its properties and children. */
export const h = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  props: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] => {
  const element = Object.assign(document.createElement(tag), props);
  element.append(...children);
  return element;
};

export const addStyle = (css: string) => document.head.append(h('style', {}, css));

// An open dialog of the app keeps the focus to itself; the phone's own surfaces lie outside it.
window.addEventListener(
  'focus',
  event => {
    if (event.target instanceof Element && event.target.closest('.phone')) event.stopPropagation();
  },
  true,
);
