/** Servers and the host app send either an object or its JSON text. Throws on invalid JSON. */
export const recordOf = <Value extends object>(value?: Value | string | null): Value | undefined =>
  typeof value === 'string' && value !== '' ? JSON.parse(value) : value || undefined;
