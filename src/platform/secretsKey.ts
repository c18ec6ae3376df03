import { requireOptionalNativeModule } from 'expo';
import { getItemAsync, setItemAsync } from 'expo-secure-store';

/** From modules/phone-system. */
type SecretsKey = { delete: (service: string) => Promise<void> };

/** The name of the library's own key. */
const USUAL = 'key_v1';
const TRIAL = 'tivra.trial';

async function isUsable(keychainService: string): Promise<boolean> {
  try {
    await setItemAsync(TRIAL, TRIAL, { keychainService });
    return (await getItemAsync(TRIAL, { keychainService })) === TRIAL;
  } catch {
    return false;
  }
}

async function replaceIfBroken(): Promise<boolean> {
  const key = requireOptionalNativeModule<SecretsKey>('SecretsKey');
  if (!key) return false;
  await key.delete(TRIAL);
  // If not even a new key works, none is broken: the phone's store is unavailable for now.
  if (!(await isUsable(TRIAL))) return false;
  if (!(await isUsable(USUAL))) await key.delete(USUAL);
  return true;
}

let replacement: Promise<boolean> | undefined;

/**
 * Phones only. An Android update can break the key that encrypts all secrets, which are lost then.
 * Deletes the broken key, so that the library creates a new one. Resolves to whether it is worth
 * trying again.
 */
export function replaceBrokenKey(): Promise<boolean> {
  replacement ??= replaceIfBroken().finally(() => (replacement = undefined));
  return replacement;
}
