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

// An open modal of the app traps the focus, and the simulated phone's controls are outside it.
window.addEventListener(
  'focus',
  event => {
    if (event.target instanceof Element && event.target.closest('.phone')) event.stopPropagation();
  },
  true,
);
