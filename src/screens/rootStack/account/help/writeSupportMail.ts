import type { CURRENT_USER } from '@/core/session';
import type { ResultOf } from '@/graphql/graphql';
import type { I18n } from '@/i18n';
import type { Mail } from '@/platform/mailComposer.types';
import type { System } from '@/platform/system.types';

type User = Pick<
  NonNullable<ResultOf<typeof CURRENT_USER>['authenticatedUser']>,
  'id' | 'login' | 'firstName' | 'lastName' | 'kalumsitesInfo'
>;

/** Adds the user's account and device details to the mail for the support team. */
export function writeSupportMail(
  recipient: string,
  user: User | null | undefined,
  system: System,
  i18n: I18n,
): Mail {
  const mail = { recipients: [recipient], subject: 'Contact Support' };
  if (!user) return mail;

  const organizations = (user.kalumsitesInfo ?? []).map((site) => site?.organization?.name ?? null);
  const body = i18n.t('helpScreen.bodyMessage', {
    userId: user.id,
    login: user.login,
    organizations: JSON.stringify(organizations),
    userLastName: user.lastName ?? '',
    userFirstName: user.firstName ?? '',
    nameOS: system.name,
    versionOS: system.osVersion,
    modele: system.brand,
    appVersion: system.appVersion,
  });
  return { ...mail, body };
}
