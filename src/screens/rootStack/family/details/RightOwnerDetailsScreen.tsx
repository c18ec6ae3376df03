import { useRoute, type RouteProp } from '@react-navigation/native';
import { use } from 'react';
import { ScrollView } from 'react-native';

import { useLocalization } from '@/core/localization';
import { useGetRightOwner } from '@/data/profile';
import { PageFrame } from '@/shared/page';
import { RightOwnerStatus, type RootStackParams } from '@/shared/routes';
import {
  BottomSnackbarContext,
  Button,
  SnackbarType,
  Text,
  useScreenSpacing,
  View,
} from '@qirv-uikit';
import { IllustrationType, InfoBanner, useTheme } from '@tivra-uikit';

import { useDeclare } from '../useDeclare';
import { getUnions, showBirthdate, showFiles, showName, type Line } from './shownValues';

/** What one employer knows of a partner or a child, and what has been declared since. */
export function RightOwnerDetailsScreen() {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const { spacing } = useTheme();
  const { params } = useRoute<RouteProp<RootStackParams, 'RightOwnerDetails'>>();
  const isChild = params.rightOwnerType === 'CHILD';
  const isInProgress = params.badgeStatus === RightOwnerStatus.IN_PROGRESS;
  const { rightOwner } = useGetRightOwner(params.orgaId, isChild, params);
  const files = showFiles(rightOwner);
  const unions = getUnions(rightOwner).map((union, index) => ({
    text: i18n.find('rightOwnerMaritalStatus', union.toLowerCase()) ?? '',
    isHighlighted: index > 0,
  }));

  return (
    <PageFrame
      testID="tivra-right-owner-details-screen"
      footer={<EditButton isBlocked={isChild && isInProgress} />}
    >
      <ScrollView>
        {isInProgress && (
          <InfoBanner
            largeBanner
            title={i18n.t('rightOwnerDetailsScreen.banner.title')}
            description={i18n.t('rightOwnerDetailsScreen.banner.description')}
            illustrationType={IllustrationType.validation}
          />
        )}
        <View gap="spacing300" style={{ padding: margin, paddingTop: spacing.spacing300 }}>
          <Values
            label={i18n.t('rightOwnerDetailsScreen.lastname')}
            lines={showName(rightOwner, 'lastname')}
            isHighlightNew={isChild}
          />
          <Values
            label={i18n.t('rightOwnerDetailsScreen.firstname')}
            lines={showName(rightOwner, 'firstname')}
            isHighlightNew={isChild}
          />
          <Values
            label={i18n.t(
              isChild ? 'rightOwnerDetailsScreen.birthdate' : 'rightOwnerDetailsScreen.unionType',
            )}
            lines={isChild ? showBirthdate(rightOwner) : unions}
            isHighlightNew
          />
          <Values
            label={i18n.t(
              files.length > 1
                ? 'rightOwnerDetailsScreen.filesTitle'
                : 'rightOwnerDetailsScreen.fileTitle',
            )}
            lines={files}
            isHighlightNew={isChild}
          />
        </View>
      </ScrollView>
    </PageFrame>
  );
}

interface ValuesProps {
  label: string;
  lines: readonly Line[];
  /** Whether the line that stands out is what waits for the employer; else the other one is. */
  isHighlightNew: boolean;
}

function Values({ label, lines, isHighlightNew }: ValuesProps) {
  const { i18n } = useLocalization();
  const hasTwoStates = lines.some(({ isHighlighted }) => isHighlighted);
  return (
    <View gap="spacing50">
      <Text variant="bodyS2" color="grey600">
        {label}
      </Text>
      {lines.map(({ text, isHighlighted = false }, index) => {
        const isNew = hasTwoStates && isHighlighted === isHighlightNew;
        return (
          <Text
            key={index}
            role={isNew ? 'note' : undefined}
            aria-label={
              isNew ? `${text} (${i18n.t('personalInformationDetailScreen.toCheck')})` : undefined
            }
            variant="bodyM1"
            color={isHighlighted ? 'blue900' : undefined}
          >
            {text}
          </Text>
        );
      })}
    </View>
  );
}

/** A child whom the employer is checking cannot change. */
function EditButton({ isBlocked }: { isBlocked: boolean }) {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { params } = useRoute<RouteProp<RootStackParams, 'RightOwnerDetails'>>();
  const { isSnackbarShown, showBottomSnackbar } = use(BottomSnackbarContext);
  const declare = useDeclare();

  function edit() {
    if (isSnackbarShown) return;
    if (!isBlocked) {
      declare(params.rightOwnerType === 'CHILD' ? 'MODIFY_CHILD' : 'MODIFY_PARTNER', params);
      return;
    }
    showBottomSnackbar(
      i18n.t('rightOwnerDetailsScreen.snackbar.editChildError'),
      SnackbarType.Error,
      { spacingFromBottom: spacing.spacing300 },
    );
  }

  return (
    <Button
      type="secondary"
      testID="tivra-upload-rightowner-cta"
      label={i18n.t('rightOwnerDetailsScreen.labelCTA')}
      onPress={edit}
    />
  );
}
