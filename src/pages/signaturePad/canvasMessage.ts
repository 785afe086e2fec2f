/** A message or an error from the canvas page. */
export interface CanvasMessage {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: the page is our own, and each message has a shape of its own.
  args: any;
}

export const postedMessage = (text: string): CanvasMessage | undefined => {
  try {
    const args = JSON.parse(text);
    return { name: args.type, args };
  } catch {
    // Not a message from the canvas page.
    return undefined;
  }
};

/** The page also writes "#&executeFunction<-name&&arguments<-JSON&" into its address. */
export const messageInHash = (url: string): CanvasMessage | undefined => {
  try {
    const address = decodeURIComponent(url);
    if (!address.includes('#')) return undefined;
    const hash = decodeURIComponent(address.slice(address.lastIndexOf('#')));
    const pairs = Array.from(hash.matchAll(/&(.*?)&/gs), ([, segment]) => segment!.split('<-'));
    const values = new Map(pairs.filter(pair => pair.length === 2) as [string, string][]);
    const name = values.get('executeFunction');
    const args = JSON.parse(values.get('arguments') ?? 'null');
    return name && args ? { name, args } : undefined;
  } catch {
    // Not a URL from the canvas page.
    return undefined;
  }
};
