import { expect, test, vi } from 'vitest';

const phone = vi.hoisted(() => ({
  entries: new Map<string, string>(),
  refuses: (_key: string): boolean => false,
}));
vi.mock('expo-secure-store', () => ({}));
vi.mock('@react-native-async-storage/async-storage', () => ({
  default: {
    async getItem(key: string) {
      if (phone.refuses(key)) throw new Error('refused');
      return phone.entries.get(key) ?? null;
    },
    setItem: async (key: string, text: string) => void phone.entries.set(key, text),
  },
}));

test('a phone that refuses to read an entry keeps it, unless it alone can’t be read', async () => {
  // The extension selects the phones' form.
  const { storage } = await vi.importActual<typeof import('./index')>('./index.ts');
  const readAndReplace = async () => {
    phone.entries.set('words', 'old');
    const read = await storage.getItem('words').catch(() => 'refused');
    await storage.setItem('words', 'new').catch(() => {});
    return [read, phone.entries.get('words')];
  };
  expect(await readAndReplace()).toEqual(['old', 'new']);
  phone.refuses = () => true;
  expect(await readAndReplace()).toEqual(['refused', 'old']);
  phone.refuses = key => key === 'words';
  expect(await readAndReplace()).toEqual(['refused', 'new']);
  phone.refuses = () => true;
  await readAndReplace();
  phone.refuses = () => false;
  expect(await readAndReplace()).toEqual(['old', 'new']);
});
