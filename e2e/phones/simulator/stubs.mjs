/** A native module whose other methods do nothing. */
export const stub = (members = {}) =>
  new Proxy(members, {
    get: (_, name) =>
      name in members || name === 'then' || typeof name === 'symbol' ? members[name] : async () => {},
  });

export const withConstants = (constants, members) =>
  stub({ getConstants: () => constants, ...constants, ...members });

export const stubs = (names, create = stub) => Object.fromEntries(names.map(name => [name, create()]));
