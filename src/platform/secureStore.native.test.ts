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

test('a removal wins over a write in flight', async () => {
  const write = secureStore.set('token', 'secret');
  await secureStore.remove('token');
  await write;
  expect(await secureStore.get('token')).toBeNull();
});

test('finds a session that was missing before the iPhone’s first unlock', async () => {
  expect(secureStore.peek('session')).toBeNull();
  expect(await secureStore.get('session')).toBeNull();
  mockStored.set('session', 'secret');
  expect(await secureStore.get('session')).toBe('secret');
});
