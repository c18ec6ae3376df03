import { useState } from 'react';

import { useLocalization } from '@/core/localization';
import { PacPerkType } from '@/graphql/schema';
import { FieldMessage, InformativeBanner, useErrorAccessibility } from '@/shared/components';
import { Page } from '@/shared/page';
import { Button, Text, TextField, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { useStep } from '../steps/useStep';
import { useSubmitRequest } from './useSubmitRequest';

const MAX_COMMENT_LENGTH = 300;

/** Asks for an optional comment for the employer. The last step, unless a summary follows. */
export function MySubventionRequestCommentScreen() {
  const { i18n } = useLocalization();
  const { fontSize } = useTheme();
  const { request, goToNextStep } = useStep('MySubventionRequestComment');
  const { send, isSending, refusalSheet } = useSubmitRequest(request);
  const [comment, setComment] = useState('');
  const isFull = comment.length === MAX_COMMENT_LENGTH;
  const message = i18n.t('mySubventionRequestCommentScreen.commentLengthTextError');
  const { id, errorProps } = useErrorAccessibility(isFull ? message : undefined);
  const hasSummary = request.type === PacPerkType.Reimbursement;

  return (
    <>
      <Page
        footer={
          <Button
            testID="tivra-subvention-comment-cta-next"
            label={
              hasSummary
                ? i18n.t('mySubventionRequestCommentScreen.labelCTA')
                : i18n.t('mySubventionRequestCommentScreen.labelCTAFinal')
            }
            isLoading={isSending}
            onPress={() => (hasSummary ? goToNextStep({ comment }) : send({ comment }))}
          />
        }
      >
        <Text role="heading" variant="headingS">
          {i18n.t('mySubventionRequestCommentScreen.title')}
        </Text>
        <View gap="50">
          <TextField
            size="textarea"
            style={{ height: 120 }}
            maxLength={MAX_COMMENT_LENGTH}
            placeholder={i18n.t('mySubventionRequestCommentScreen.commentPlaceHolder')}
            value={comment}
            onChangeText={setComment}
            error={isFull}
            {...errorProps}
          />
          {isFull ? (
            <FieldMessage id={id}>{message}</FieldMessage>
          ) : (
            <Text variant="captionM2" color="grey600">
              {i18n.t('mySubventionRequestCommentScreen.commentLengthText')}
            </Text>
          )}
        </View>
        <InformativeBanner
          boldContent={i18n.t('mySubventionRequestCommentScreen.informativeTitle')}
          boldContentStyle={{ fontSize: fontSize.fontSize100 }}
          content={i18n.t('mySubventionRequestCommentScreen.informativeDescription')}
          containerStyle={{ marginTop: 'auto' }}
        />
      </Page>
      {refusalSheet}
    </>
  );
}
