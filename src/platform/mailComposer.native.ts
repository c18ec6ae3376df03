import { Linking } from 'react-native';

import type { ComposeMail } from '@/platform/mailComposer.types';

/** Opens the user's own mail app, whichever it is. */
export const composeMail: ComposeMail = ({ recipients, subject, body = '' }) =>
  Linking.openURL(
    `mailto:${recipients.join(',')}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`,
  );
