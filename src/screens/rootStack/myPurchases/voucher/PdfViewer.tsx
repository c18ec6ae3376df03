import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { PdfView } from '@/platform/PdfView';
import { showAlert } from '@/platform/systemAlert';
import { useSetMaxBrightness } from '@/shared/hooks';
import { PageFrame } from '@/shared/page';
import type { RootStackParams } from '@/shared/routes';

/** A voucher, at full screen brightness for the scanner. */
export function PdfViewer() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Partial<RootStackParams>, 'PdfViewerModal'>>();
  useSetMaxBrightness(params?.shouldRestoreBrightness ?? true);

  const showFailure = () =>
    showAlert(i18n.t('pdfViewer.alertErrorTitle'), i18n.t('pdfViewer.alertErrorMsg'), [
      { text: i18n.t('pdfViewer.alertErrorCTA'), onPress: navigation.goBack },
    ]);

  if (!params?.source) return null;
  return (
    <PageFrame>
      <PdfView uri={params.source.uri} onError={showFailure} />
    </PageFrame>
  );
}
