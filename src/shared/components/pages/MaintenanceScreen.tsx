import { useLocalization } from '@/core/localization';

import { useNoWayBack } from '../../hooks/useNoWayBack';
import { GenericErrorComponent } from './GenericErrorComponent';

/** The home while the gateway is in trouble. */
export function MaintenanceScreen() {
  const { i18n } = useLocalization();
  useNoWayBack();

  return (
    <GenericErrorComponent
      errorTypeAnimation="MAINTENANCE_ANIMATION"
      title={i18n.t('genericErrorScreen.apiProblem.title')}
      content={i18n.t('genericErrorScreen.apiProblem.content')}
      noCTA
    />
  );
}
