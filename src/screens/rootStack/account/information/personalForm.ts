import type { AdditionalDataItem } from './additionalData';

export enum PersonalFormSections {
  COMPLETE_NAME,
  EMAIL,
  ADDITIONAL_DATA,
}

/** The user as the gateway knows them; a change is sent with all the rest. */
export type Identity = { firstName: string; lastName: string; email: string; language: string };

export type PersonalFormProps = {
  data: Identity;
  personalFormSections: PersonalFormSections;
  /** Who asks, and what for. */
  organizationsId?: string;
  additionalData?: AdditionalDataItem;
};
