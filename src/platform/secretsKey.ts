import { requireOptionalNativeModule } from 'expo';
import { getItemAsync, setItemAsync } from 'expo-secure-store';

/** From modules/phone-system, on Android only. */
type SecretsKey = { delete: (service: string) => Promise<void> };

/** The name of the library's own key. */
const DEFAULT_ALIAS = 'key_v1';
const TEST_KEY = 'tivra.trial';

async function isUsable(keychainService: string): Promise<boolean> {
  try {
    await setItemAsync(TEST_KEY, TEST_KEY, { keychainService });
    return (await getItemAsync(TEST_KEY, { keychainService })) === TEST_KEY;
  } catch {
    return false;
  }
}

async function replaceIfBroken(): Promise<boolean> {
  const key = requireOptionalNativeModule<SecretsKey>('SecretsKey');
  if (!key) return false;
  await key.delete(TEST_KEY);
  // If not even a new key works, none is broken: the phone's store is unavailable for now.
  if (!(await isUsable(TEST_KEY))) return false;
  if (!(await isUsable(DEFAULT_ALIAS))) await key.delete(DEFAULT_ALIAS);
  return true;
}

let replacement: Promise<boolean> | undefined;

/**
 * Phones only. An Android update can break the key that encrypts all secrets, which are lost then.
 * Deletes the broken key, so that the library creates a new one. Resolves to whether a retry
 * may succeed.
 */
export function replaceBrokenKey(): Promise<boolean> {
  replacement ??= replaceIfBroken().finally(() => (replacement = undefined));
  return replacement;
}
