import { pressGuards } from './pressGuards';

/** The raw value from a query string without its "?"; nothing when the name is absent. */
const GetUrlQueryString = (query: string, name: string): string | undefined =>
  query
    .split('&')
    .find(pair => pair.startsWith(`${name}=`))
    ?.slice(name.length + 1);

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

const getRandomString = (length: number): string =>
  Array.from({ length }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

/** A random UUID; Hermes has no `crypto.randomUUID`. */
const genId = (): string =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(Math.random() * 16).toString(16));

// Misspelt, but used across the app under this name.
export const Hepler = { NoDoublePress: pressGuards.main, GetUrlQueryString, getRandomString, genId };
