import type { Action } from 'redux';

type Tagged<Group, Name> = {
  [Key in keyof Group]: Group[Key] extends (...args: infer Args) => infer Created
    ? (...args: Args) => Created & { subApp: Name }
    : never;
};

/** The same creators; their actions carry the sub-app's name, which loads its watchers. */
export const subAppActions = <
  Name extends string,
  Group extends Record<string, (...args: never[]) => Action>,
>(
  subApp: Name,
  group: Group,
) =>
  Object.fromEntries(
    Object.entries(group).map(([name, create]) => [
      name,
      (...args: never[]) => ({ ...create(...args), subApp }),
    ]),
  ) as unknown as Tagged<Group, Name>;
