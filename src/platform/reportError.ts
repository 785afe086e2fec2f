/** Caught errors end here. They are only logged so far: connect the error reports here. */
// biome-ignore lint/suspicious/noConsole: the one place for it.
export const reportError = (error: unknown) => console.error(error);
