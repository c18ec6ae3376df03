import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';

import { useLocalization } from '@/core/localization';
import type { I18n } from '@/i18n';

import type { AccountStackParams } from '../routes';
import { AdditionalDataForm } from './AdditionalDataForm';
import { EmailForm, FullNameForm } from './IdentityForms';
import { PersonalFormSections, type PersonalFormProps } from './personalForm';

type PersonalForm = {
  getTitle: (i18n: I18n, props: PersonalFormProps) => string;
  Form: ComponentType<PersonalFormProps>;
};

const forms: Record<PersonalFormSections, PersonalForm> = {
  [PersonalFormSections.COMPLETE_NAME]: {
    getTitle: (i18n) => i18n.t('personalInformationFormScreen.titleCompleteName'),
    Form: FullNameForm,
  },
  [PersonalFormSections.EMAIL]: {
    getTitle: (i18n) => i18n.t('personalInformationFormScreen.titleEmail'),
    Form: EmailForm,
  },
  [PersonalFormSections.ADDITIONAL_DATA]: {
    getTitle: (_i18n, { additionalData }) => additionalData?.name ?? '',
    Form: ({ additionalData, organizationsId }) =>
      additionalData &&
      organizationsId && (
        <AdditionalDataForm
          // If two rows are pressed at once, the second replaces the params: reset the form.
          key={`${organizationsId} ${additionalData.id}`}
          item={additionalData}
          organizationId={organizationsId}
        />
      ),
  },
};

/** Edits one section of the user's profile. */
export function PersonalInformationFormScreen() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<AccountStackParams, 'PersonalInformationFormScreen'>>();
  const { personalFormProps: props } = params;
  const { getTitle, Form } = forms[props.personalFormSections];
  const title = getTitle(i18n, props);

  useEffect(() => navigation.setOptions({ title, headerTitle: title }), [navigation, title]);

  return <Form {...props} />;
}
