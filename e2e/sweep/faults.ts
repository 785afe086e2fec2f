/** A fault replaces the response without reaching the server, or changes the JSON of the true one. */
export type Fault =
  { drop: true } | { status: number; type: string; body: string } | { change: (body: unknown) => unknown };

/** The fields that say whether a request succeeded. */
const ENVELOPE = /^(ResultState|ResultCode|code|returnCode|success|status|state)$/i;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

type Replacer = (value: unknown, path: string) => unknown;

/** A deep copy in which a value is replaced unless `replace` returns undefined. Paths read "Data[].Title". */
const mapValues = (value: unknown, replace: Replacer, path = ''): unknown => {
  const replaced = path && !ENVELOPE.test(path) ? replace(value, path) : undefined;
  if (replaced !== undefined) return replaced;
  if (Array.isArray(value)) return value.map(entry => mapValues(entry, replace, `${path}[]`));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [
      key,
      mapValues(field, replace, path ? `${path}.${key}` : key),
    ]),
  );
};

const replacing = (replace: Replacer): Fault => ({ change: body => mapValues(body, replace) });

const rejected = (body: unknown) =>
  isRecord(body) && 'ResultState' in body
    ? { ResultState: false, ResultCode: 500, ResultMessage: '服务繁忙' }
    : { code: 10002, message: '服务繁忙' };

export const faults = {
  cut: { drop: true },
  'null data': replacing(() => null),
  rejected: { change: rejected },
  'null values': replacing(value => (isRecord(value) ? undefined : null)),
  'null lists': replacing(value => (Array.isArray(value) ? null : undefined)),
  'empty lists': replacing(value => (Array.isArray(value) ? [] : undefined)),
  'null entries': replacing((_, path) => (path.endsWith('[]') ? null : undefined)),
  'HTTP 500': { status: 500, type: 'application/json', body: '{"Message":"An error has occurred."}' },
  'Wi-Fi login page': { status: 200, type: 'text/html', body: '<h1>请登录 Wi-Fi</h1>' },
} satisfies Record<string, Fault>;

export const nullField = (field: string) => replacing((_, path) => (path === field ? null : undefined));

export const fieldsOf = (body: unknown) => {
  const fields = new Set<string>();
  mapValues(body, (value, path) => {
    if (value !== null && !path.endsWith('[]')) fields.add(path);
  });
  return [...fields];
};

/** Whether the fault makes a difference to this true response; `body` is undefined for a web page. */
export const affects = (fault: Fault, body: unknown) =>
  !('change' in fault) || (body !== undefined && JSON.stringify(fault.change(body)) !== JSON.stringify(body));
