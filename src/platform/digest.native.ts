import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

export const digest = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
