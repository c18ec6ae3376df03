import { track } from '@/core/analytics';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { Page, QueryBoundary } from '@/shared/page';
import { Button, DisplayInputText } from '@qirv-uikit';

import { useRefreshErrorSnackbar } from '../useRefreshErrorSnackbar';
import { useProfileInformationToken } from './useProfileInformationToken';

/** A fixed length, unrelated to the actual password. */
const hiddenPassword = '*'.repeat(14);

/** The user's login and password. */
export function ConnectionDetailScreen() {
  const { i18n } = useLocalization();
  const user = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-and-network' });
  const { createResetPasswordToken, isChanging } = useProfileInformationToken();
  useRefreshErrorSnackbar(user, i18n.t('connectionDetailScreen.errorSnackbarMessage'));

  function changePassword(userId: string) {
    void createResetPasswordToken({ userId });
    void track('editPassword');
  }

  return (
    <QueryBoundary query={user}>
      {({ authenticatedUser }) => (
        <Page
          footer={
            <Button
              type="secondary"
              label={i18n.t('deliveryAddressSettings.editCTA')}
              disable={!authenticatedUser || isChanging}
              onPress={() => authenticatedUser && changePassword(authenticatedUser.id)}
            />
          }
        >
          <DisplayInputText
            labelText={i18n.t('connectionDetailScreen.idLabel')}
            inputText={authenticatedUser?.login}
          />
          <DisplayInputText
            labelText={i18n.t('connectionDetailScreen.passwordLabel')}
            inputText={hiddenPassword}
          />
        </Page>
      )}
    </QueryBoundary>
  );
}
