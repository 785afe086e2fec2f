/**
 * Whether a link leads to that host or one below it. The link is parsed as a web view would: a host that
 * only stands in the path, the query or the user name doesn't count. Without a scheme it is read as https.
 */
export const isHostOf = (link: string, host: string): boolean => {
  const name = hostNameOf(link);
  return name === host || name.endsWith(`.${host}`);
};

const hostNameOf = (link: string) => {
  const hasScheme = /^\s*([a-z][a-z\d+.-]*:|\/)/i.test(link);
  try {
    const { protocol, hostname } = new URL(hasScheme ? link : `https://${link}`);
    return /^https?:$/.test(protocol) ? hostname : '';
  } catch {
    return '';
  }
};
