import { useLocalization } from '@/core/localization';

import { useBlockBackButton } from '../../hooks/useBlockBackButton';
import { GenericErrorComponent } from './GenericErrorComponent';

/** Replaces the home while the gateway has a known problem. */
export function MaintenanceScreen() {
  const { i18n } = useLocalization();
  useBlockBackButton();

  return (
    <GenericErrorComponent
      errorTypeAnimation="MAINTENANCE_ANIMATION"
      title={i18n.t('genericErrorScreen.apiProblem.title')}
      content={i18n.t('genericErrorScreen.apiProblem.content')}
      noCTA
    />
  );
}
