import { saveShippingAddress } from '@/data/address';
import { UploadFile } from '@/core/gateway';
import { toNewRightOwner } from '@/data/profile';
import { deleteBankDetails } from '@/screens/rootStack/account/bankDetails/deleteBankDetails';
import type { AdditionalDataItem } from '@/screens/rootStack/account/information/additionalData';
import {
  declineAdditionalData,
  saveAdditionalData,
  savePersonalInformation,
} from '@/screens/rootStack/account/information/saveInformation';
import { saveBiometry, saveNewsletter } from '@/screens/rootStack/account/settings/documents';
import { declareRightOwner } from '@/screens/rootStack/family/flow/declareRightOwner';
import { saveDependentChildren } from '@/screens/rootStack/family/list/saveDependentChildren';
import { saveBankDetails } from '@/screens/rootStack/grantRequest/bankDetails/saveBankDetails';

import { row } from './row';

const paper = new UploadFile({
  uri: 'file:///paper.pdf',
  name: 'paper.pdf',
  type: 'application/pdf',
});

const child = (firstname: string) => ({
  ...toNewRightOwner({ orgaId: 'org-brindille', rightOwnerType: 'CHILD' }),
  firstname,
  lastname: 'Morel',
  birthdate: '2020-02-03',
  files: [paper],
});

const organizationId = 'org-brindille';

const question = (id: string, type: string) => ({ id, type }) as AdditionalDataItem;

export const personalRows = [
  row({
    operation: 'UpdateRightsOwner',
    person: 'emma',
    creates: true,
    send: (client, isChanged) => declareRightOwner(client, child(isChanged ? 'Max' : 'Zoé')),
  }),
  row({
    operation: 'createHasDependentChildren',
    person: 'emma',
    send: (client) =>
      saveDependentChildren(client, { orgaId: organizationId, hasDependentChildren: true }),
  }),
  row({
    operation: 'updateHasDependentChildren',
    person: 'camille',
    send: (client) =>
      saveDependentChildren(client, {
        orgaId: organizationId,
        hasDependentChildren: false,
      }),
  }),
  row({
    operation: 'updateBankDetails',
    person: 'camille',
    send: (client) =>
      saveBankDetails(client, {
        holder: 'C. Morel',
        iban: 'BE68 5390 0754 7034',
        bic: 'TIVRBEBB',
      }),
  }),
  row({ operation: 'deleteBankDetails', person: 'camille', send: deleteBankDetails }),
  row({
    operation: 'updateSelfPersonalShippingAddress',
    person: 'camille',
    send: (client) =>
      saveShippingAddress(client, {
        label: 'Maison',
        recipient: 'Camille Morel',
        addressLine1: '1 rue Neuve',
        addressLine2: null,
        zipCode: '69001',
        city: 'Lyon',
        countryIsoCode: 'FRA',
      }),
  }),
  row({
    operation: 'updateSelfPersonalInformation',
    person: 'camille',
    send: (client) =>
      savePersonalInformation(client, {
        firstName: 'Camille',
        lastName: 'Petit',
        email: 'camille.petit@tivra.example',
        language: 'FR',
      }),
  }),
  row({
    operation: 'UpdateAdditionalData',
    person: 'camille',
    send: (client) =>
      saveAdditionalData(client, {
        organizationId,
        item: question('ad-family-quotient', 'configurable:numeric'),
        value: '700',
        documents: { stored: [], files: [paper] },
      }),
  }),
  row({
    operation: 'PacRefuseFillingAd',
    person: 'camille',
    send: (client) =>
      declineAdditionalData(client, {
        organizationId,
        item: question('ad-family-quotient', 'configurable:numeric'),
      }),
  }),
  row({
    operation: 'SetCommunicationPreferences',
    person: 'camille',
    send: (client) => saveNewsletter(client, { newsletterOptIn: false, orgId: organizationId }),
  }),
  row({
    operation: 'updateUserBiometryStatus',
    person: 'camille',
    send: (client) => saveBiometry(client, { beneficiaryId: 'camille', isEnabled: false }),
  }),
];
