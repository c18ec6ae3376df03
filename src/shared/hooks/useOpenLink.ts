import { showAlert } from '@/platform/systemAlert';
import { useTheme } from '@tivra-uikit';

import { openAddress } from './openAddress';
import { useRestingSurvey } from './useRestingSurvey';

export type OpenLink = (url: string, external?: boolean) => Promise<void>;

const showFailure = (error: unknown) =>
  showAlert(error instanceof Error ? error.message : String(error));

/** Opens URLs. Failures are shown in an alert and never thrown. */
export function useOpenLink(): readonly [openLink: OpenLink] {
  const { brand, grey800, white } = useTheme().colors;
  const restSurvey = useRestingSurvey();

  const openLink: OpenLink = (url, external = false) =>
    openAddress(url, {
      external,
      colors: { bar: brand, secondaryBar: grey800, controls: white },
      restSurvey,
    }).catch(showFailure);

  return [openLink];
}
