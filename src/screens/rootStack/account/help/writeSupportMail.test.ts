import { createI18n } from '@/i18n';

import { writeSupportMail } from './writeSupportMail';

const phone = {
  os: 'ios',
  name: 'iOS',
  osVersion: '26.0',
  brand: 'Apple',
  appVersion: '1.2.3',
  uniqueId: 'phone',
} as const;

const site = (name?: string) => ({
  beneficiaryUrl: null,
  organization: name ? { id: name, name } : null,
});

const user = {
  id: '7',
  login: 'lea.petit',
  firstName: 'Léa',
  lastName: 'O’Neil & <Petit>',
  kalumsitesInfo: [site('Zinc "& Co"'), site(), site('Atelier')],
};

const write = (language: string, writer?: typeof user) =>
  writeSupportMail('help@tivra.example', writer, phone, createI18n(language));

test('includes the user, their companies and the phone', () => {
  const { body = '', ...mail } = write('fr', user);
  expect(mail).toEqual({ recipients: ['help@tivra.example'], subject: 'Contact Support' });
  const [request, details] = body.split(
    '~~~~~~~~Ne pas modifier les informations ci-dessous~~~~~~~~',
  );
  expect(request).toMatch(/\n{6}$/);
  expect(details?.trim().split(/\s*\n\s*/)).toEqual([
    'Mon ID utilisateur : [7]',
    'Mon login : [lea.petit]',
    'Entreprise(s) : ["Zinc \\"& Co\\"",null,"Atelier"]',
    'Nom : [O’Neil & <Petit>]',
    'Prénom : [Léa]',
    'Version OS : [iOS] [26.0]',
    'Modèle : [Apple]',
    'Version app : [1.2.3]',
  ]);
});

test('translates the body, but not the subject', () => {
  const mails = ['en', 'nl'].map((language) => write(language, user));
  expect(new Set(mails.map(({ subject }) => subject))).toEqual(new Set(['Contact Support']));
  expect(mails.map(({ body }) => body?.split(/[: ]/)[0])).toEqual(['Please', 'Leg']);
});

test('writes a mail even before the user has loaded', () => {
  expect(write('fr')).toEqual({ recipients: ['help@tivra.example'], subject: 'Contact Support' });
});
