/** Only nothing, false, 0 and the empty text are absent; an empty list or record is present. */
export const isPresent = <Value>(value: Value): value is Exclude<Value, undefined | null | false | 0 | ''> =>
  Boolean(value);
