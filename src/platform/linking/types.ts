/** Opens URLs in the system: its browser, the dialler, the settings page "app-settings:". */
export interface Linking {
  /** Rejects when nothing can open the address. */
  openURL(url: string): Promise<void>;
  canOpenURL(url: string): Promise<boolean>;
}

/**
 * URLs that would run script or read files. Neither `Linking` nor a web page may open them, however they are
 * written: browsers ignore leading whitespace and line breaks within the scheme.
 */
export const isRefusedUrl = (url: string): boolean =>
  /^(javascript|data|blob|file|vbscript):/i.test(stripped(url));

// biome-ignore lint/suspicious/noControlCharactersInRegex: control characters are what is stripped.
const stripped = (url: string) => url.replace(/^[\u0000-\u0020]+|[\t\n\r]/g, '');
