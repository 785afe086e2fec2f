/**
 * Whether a link leads to that host or one below it. Browsers, phones and web views read unusual addresses
 * differently, so only a host that is written plainly counts, without a user name, an escape or a backslash.
 * A link without a scheme is read as https.
 */
export const isHostOf = (link: string, host: string): boolean => {
  const [, name, nameOnly = ''] =
    /^ *(?:https?:\/\/([\w.-]+)(?::\d*)?|([\w.-]+))(?:[/?#]|$)/i.exec(link) ?? [];
  return `.${(name ?? nameOnly).toLowerCase()}`.endsWith(`.${host}`);
};
