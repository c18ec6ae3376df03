import type { SubventionRequestHandlerInfos } from '@/data/grants';
import { PacPerkAncvDeliveryPoint, PacPerkAncvType, PacPerkType } from '@/graphql/schema';

import type { RequestStepsParams } from '../routes';

export type Step = Exclude<keyof RequestStepsParams, 'RibForm' | 'MySubventionStripePayment'>;

const isSentHome = ({ ancvDeliveryPoint }: SubventionRequestHandlerInfos) =>
  ancvDeliveryPoint === PacPerkAncvDeliveryPoint.AncvDeliveryPointDomicile;

/** The steps of the request flow, depending on the type of grant. */
export function getSteps(request: SubventionRequestHandlerInfos): Step[] {
  const { ancvType, needAttachment, needOnlinePayment, type } = request;
  const attachment: Step[] = needAttachment ? ['MySubventionRequestAttachment'] : [];
  switch (type) {
    case PacPerkType.Reimbursement:
      return [
        'MySubventionRequestReimbursementAmount',
        'MySubventionRequestAttachment',
        'MySubventionRequestComment',
        'MySubventionRequestSummary',
      ];
    case PacPerkType.Ticketing:
    case PacPerkType.Event:
      return needOnlinePayment
        ? ['MySubventionRequestTicketing', 'MySubventionRequestSummary']
        : ['MySubventionRequestTicketing'];
    case PacPerkType.Ancv:
      if (ancvType !== PacPerkAncvType.Paper) {
        return [
          'MySubventionAncvRequestConnect',
          'MySubventionAncvContact',
          'MySubventionRequestSummary',
        ];
      }
      return isSentHome(request)
        ? ['MySubventionAncvRequestPaper', 'MySubventionAncvAddress', 'MySubventionRequestSummary']
        : ['MySubventionAncvRequestPaper', 'MySubventionRequestSummary'];
    case PacPerkType.Other:
      return [...attachment, 'MySubventionRequestComment'];
    default:
      return ['MySubventionRequestAmount', ...attachment, 'MySubventionRequestComment'];
  }
}

/** Skips the documents if none are needed. A refund's progress still counts that step. */
export function getNextStep(step: Step, request: SubventionRequestHandlerInfos): Step | undefined {
  const steps = getSteps(request).filter(
    (candidate) => candidate !== 'MySubventionRequestAttachment' || request.needAttachment,
  );
  return steps[steps.indexOf(step) + 1];
}
