/** undefined, null, false, 0 and '' are absent; an empty list or object is present. */
export const isPresent = <Value>(value: Value): value is Exclude<Value, undefined | null | false | 0 | ''> =>
  Boolean(value);
