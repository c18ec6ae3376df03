import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';

import { useLocalization } from '@/core/localization';

import type { AccountStackParams } from '../routes';
import { AdditionalDataForm } from './AdditionalDataForm';
import { EmailForm, FullNameForm } from './IdentityForms';
import { PersonalFormSections } from './personalForm';

/** Edits one part of what the user's profile holds. */
export function PersonalInformationFormScreen() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<AccountStackParams, 'PersonalInformationFormScreen'>>();
  const { additionalData, data, organizationsId, personalFormSections } = params.personalFormProps;
  const titles: Record<PersonalFormSections, string> = {
    [PersonalFormSections.COMPLETE_NAME]: i18n.t('personalInformationFormScreen.titleCompleteName'),
    [PersonalFormSections.EMAIL]: i18n.t('personalInformationFormScreen.titleEmail'),
    [PersonalFormSections.ADDITIONAL_DATA]: additionalData?.name ?? '',
  };
  const title = titles[personalFormSections];

  useEffect(() => navigation.setOptions({ title, headerTitle: title }), [navigation, title]);

  if (personalFormSections === PersonalFormSections.COMPLETE_NAME) {
    return <FullNameForm identity={data} />;
  }
  if (personalFormSections === PersonalFormSections.EMAIL) return <EmailForm identity={data} />;
  if (!additionalData || !organizationsId) return null;
  return <AdditionalDataForm item={additionalData} organizationId={organizationsId} />;
}
