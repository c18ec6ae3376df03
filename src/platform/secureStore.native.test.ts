import { secureStore } from '@/platform/secureStore.native';

const mockStored = new Map<string, string>();

jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => mockStored.get(name) ?? null,
  getItemAsync: async (name: string) => mockStored.get(name) ?? null,
  // Phones write slowly, and one entry after the other.
  setItemAsync: async (name: string, secret: string) => {
    mockStored.set(name, secret);
    await new Promise((resolve) => setTimeout(resolve, 20));
  },
  deleteItemAsync: async (name: string) => void mockStored.delete(name),
}));

test('a removal wins over a write in progress', async () => {
  const writing = secureStore.set('token', 'theirs');
  await secureStore.remove('token');
  await writing;
  expect(await secureStore.get('token')).toBeNull();
});

test('finds a session that was missing before the iPhone’s first unlock', async () => {
  expect(secureStore.peek('session')).toBeNull();
  expect(await secureStore.get('session')).toBeNull();
  mockStored.set('session', 'theirs');
  expect(await secureStore.get('session')).toBe('theirs');
});
