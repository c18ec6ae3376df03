import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { useLocalization } from '@/core/localization';
import { getShownValues, useGetRightOwner } from '@/data/profile';
import { RefusalReasonLink, RefusalReasonModal } from '@/shared/components';
import { PageFrame } from '@/shared/page';
import type { RootStackParams } from '@/shared/routes';
import {
  BottomSnackbarContext,
  Button,
  SnackbarType,
  Text,
  useScreenSpacing,
  View,
  type BottomModalV2Ref,
} from '@qirv-uikit';
import { IllustrationType, InfoBanner, useTheme } from '@tivra-uikit';

import { useOpenDeclaration } from '../useOpenDeclaration';
import { describeRightOwner, type Entry } from './describeRightOwner';

/** A partner or child as accepted by one employer, with any change declared since. */
export function RightOwnerDetailsScreen() {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const { spacing } = useTheme();
  const navigation = useNavigation();
  const openDeclaration = useOpenDeclaration();
  const reasonSheet = useRef<BottomModalV2Ref>(null);
  const { params } = useRoute<RouteProp<RootStackParams, 'RightOwnerDetails'>>();
  const isChild = params.rightOwnerType === 'CHILD';
  const { rightOwner } = useGetRightOwner(params.orgaId, isChild, params);
  const { status } = rightOwner;
  const isRejected = status === 'REJECTED';
  const isGone = getShownValues(rightOwner, isChild) === undefined;
  const isFocused = useIsFocused();
  const translateUnion = (union: string) =>
    i18n.find('rightOwnerMaritalStatus', union.toLowerCase()) ?? '';
  const edit = () => openDeclaration(isChild ? 'MODIFY_CHILD' : 'MODIFY_PARTNER', params);

  // Once accepted, a new child gets another id, so this record is gone. Return to the list.
  useEffect(() => {
    if (isGone && isFocused) navigation.goBack();
  }, [isFocused, isGone, navigation]);

  return (
    <PageFrame
      testID="tivra-right-owner-details-screen"
      footer={<EditButton isBlocked={isChild && Boolean(status) && !isRejected} onEdit={edit} />}
    >
      <ScrollView>
        {status === 'TO_CHECK' && (
          <InfoBanner
            largeBanner
            title={i18n.t('rightOwnerDetailsScreen.banner.title')}
            description={i18n.t('rightOwnerDetailsScreen.banner.description')}
            illustrationType={IllustrationType.validation}
          />
        )}
        <View gap="spacing300" style={{ padding: margin, paddingTop: spacing.spacing300 }}>
          {isRejected && <RefusalReasonLink onPress={() => reasonSheet.current?.present()} />}
          {describeRightOwner(rightOwner, isChild, translateUnion).map((entry) => (
            <Values key={entry.label} {...entry} isRejected={isRejected} />
          ))}
        </View>
      </ScrollView>
      <RefusalReasonModal
        ref={reasonSheet}
        comment={rightOwner.comment}
        onModifyCallback={() => {
          reasonSheet.current?.dismiss();
          edit();
        }}
        onPressClose={() => reasonSheet.current?.dismiss()}
      />
    </PageFrame>
  );
}

interface ValuesProps extends Entry {
  /** Whether the employer has rejected the declared values; otherwise they are under review. */
  isRejected: boolean;
}

function Values({ label, lines, isHighlightNew, isRejected }: ValuesProps) {
  const { i18n } = useLocalization();
  const hasTwoStates = lines.some(({ isHighlighted }) => isHighlighted);
  const state = i18n.t(
    isRejected
      ? 'personalInformationDetailScreen.rejected'
      : 'personalInformationDetailScreen.toCheck',
  );
  return (
    <View gap="spacing25">
      <Text variant="bodyM1" color="grey600">
        {i18n.t(label)}
      </Text>
      {lines.map(({ text, isHighlighted = false }, index) => {
        const isNew = hasTwoStates && isHighlighted === isHighlightNew;
        return (
          <Text
            key={index}
            role={isNew ? 'note' : undefined}
            aria-label={isNew ? `${text} (${state})` : undefined}
            variant="bodyM1"
            color={isHighlighted ? (isRejected ? 'orange800' : 'blue900') : undefined}
            textDecorationLine={isHighlighted && isRejected ? 'line-through' : undefined}
          >
            {text}
          </Text>
        );
      })}
    </View>
  );
}

interface EditButtonProps {
  /** Read-only while the employer reviews the child. */
  isBlocked: boolean;
  onEdit: () => void;
}

function EditButton({ isBlocked, onEdit }: EditButtonProps) {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { snackbars, showBottomSnackbar } = use(BottomSnackbarContext);
  const [snackbarId, setSnackbarId] = useState<number>();

  function explain() {
    if (snackbars.some(({ id }) => id === snackbarId)) return;
    const text = i18n.t('rightOwnerDetailsScreen.snackbar.editChildError');
    setSnackbarId(
      showBottomSnackbar(text, SnackbarType.Error, { spacingFromBottom: spacing.spacing300 }),
    );
  }

  return (
    <Button
      type="secondary"
      testID="tivra-upload-rightowner-cta"
      label={i18n.t('rightOwnerDetailsScreen.labelCTA')}
      onPress={isBlocked ? explain : onEdit}
    />
  );
}
