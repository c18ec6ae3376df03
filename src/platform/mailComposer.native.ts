import { composeAsync } from 'expo-mail-composer';

import type { ComposeMail } from '@/platform/mailComposer.types';

export const composeMail: ComposeMail = async (mail) => {
  await composeAsync(mail);
};
