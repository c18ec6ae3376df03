import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';

import { track } from '@/core/analytics';
import { useSubventionRequestHandlerInfos, type CreatedRequest } from '@/data/grants';
import { useSend, useStay } from '@/shared/form';
import { SUBVENTION_MODAL_TYPE } from '@/shared/routes';
import { storeDocuments } from '@/shared/upload';
import type { BottomModalV2Ref } from '@qirv-uikit';

import { useGestionNavigation } from '../steps/useStep';
import { RequestRefused } from './RequestRefused';
import { submitRequest } from './submitRequest';

/**
 * Sends the request in progress, and leads on to the payment or back to the grant. After a refusal
 * the user stays, and reads it on `refusal`, which the step draws.
 */
export function useSubmitRequest() {
  const client = useApolloClient();
  const navigation = useGestionNavigation();
  const sheet = useRef<BottomModalV2Ref>(null);
  const { subventionRequestHandlerInfos: request, resetSubventionRequestHandlerInfos } =
    useSubventionRequestHandlerInfos();
  const files = request?.files;

  useEffect(() => {
    // Ahead of the button, which waits for them and tells what has failed.
    if (files) void storeDocuments(client, files).catch(() => undefined);
  }, [client, files]);

  function leave(created: CreatedRequest | null) {
    if (!created) {
      void track('failedPaymentStripeCSEBenefits');
      sheet.current?.present();
      return;
    }
    const { paymentUrl } = created;
    letGo();
    navigation.popTo('MySubventionsDetail', {
      organizationId: request?.orgaUuid ?? '',
      situationId: request?.perkUuid ?? '',
      modalToShow: paymentUrl ? undefined : SUBVENTION_MODAL_TYPE.SUCCESS,
    });
    if (paymentUrl) navigation.navigate('MySubventionStripePayment', { paymentUrl });
    else resetSubventionRequestHandlerInfos();
  }

  const { send, isSending, mustStay } = useSend(submitRequest, { onDone: leave });
  const letGo = useStay(mustStay);
  return { send, isSending, refusal: <RequestRefused sheet={sheet} /> };
}
