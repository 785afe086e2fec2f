/** Servers and the host app send a record as itself or as its JSON text. Throws when it is no JSON. */
export const recordOf = <Value extends object>(value?: Value | string | null): Value | undefined =>
  typeof value === 'string' && value !== '' ? JSON.parse(value) : value || undefined;
