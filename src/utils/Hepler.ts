const PRESS_WINDOW = 500;
let lastPress = Number.NEGATIVE_INFINITY;

/** One guard for every button of the main pages: a press this soon after another one is dropped. */
const NoDoublePress = {
  onPress<Result>(action: () => Result): Result | undefined {
    const now = performance.now();
    if (now - lastPress < PRESS_WINDOW) return undefined;
    lastPress = now;
    return action();
  },
};

/** The raw value in a query text without its "?"; nothing when the name is absent. */
const GetUrlQueryString = (query: string, name: string): string | undefined =>
  query
    .split('&')
    .find(pair => pair.startsWith(`${name}=`))
    ?.slice(name.length + 1);

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

const getRandomString = (length: number): string =>
  Array.from({ length }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

/** A random UUID; the engine of phones has no generator of its own. */
const genId = (): string =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(Math.random() * 16).toString(16));

// "Hepler" is the name that the whole app knows.
export const Hepler = { NoDoublePress, GetUrlQueryString, getRandomString, genId };
