import { showAlert } from '@/platform/systemAlert';
import { useTheme } from '@tivra-uikit';

import { openUrl } from './openUrl';
import { useRunWithoutSurvey } from './useRunWithoutSurvey';

export type OpenLink = (url: string, external?: boolean) => Promise<void>;

const showFailure = (error: unknown) =>
  showAlert(error instanceof Error ? error.message : String(error));

/** Opens URLs. Failures are shown in an alert and never thrown. */
export function useOpenLink(): readonly [openLink: OpenLink] {
  const { brand, grey800, white } = useTheme().colors;
  const runWithoutSurvey = useRunWithoutSurvey();

  const openLink: OpenLink = (url, external = false) =>
    openUrl(url, {
      external,
      colors: { bar: brand, secondaryBar: grey800, controls: white },
      runWithoutSurvey,
    }).catch(showFailure);

  return [openLink];
}
