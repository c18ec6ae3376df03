import type { RouteTable, SUBVENTION_MODAL_TYPE } from '@/shared/routes';

import { MyIneligibleGrantDetailsScreen } from './catalogue/MyIneligibleGrantDetailsScreen';
import { MySubventionCatalogListScreen } from './catalogue/MySubventionCatalogListScreen';
import { MySubventionsDetailScreen } from './detail/MySubventionsDetailScreen';
import { RequestListHeader } from './headers/RequestListHeader';
import { HowItWorksGestionScreen } from './help/HowItWorksGestionScreen';
import { MySubventionPaymentAndRefundDetails } from './requests/MySubventionPaymentAndRefundDetails';
import { MySubventionRequestDetail } from './requests/MySubventionRequestDetail';
import { MySubventionRequestListScreen } from './requests/MySubventionRequestListScreen';
import { MySubventionRequestAttachmentDisplayScreen } from './viewer/MySubventionRequestAttachmentDisplayScreen';

type GrantParams = { situationId: string; organizationId: string };

/** `createTimestamp` identifies a request within its grant. It is a string in deep links. */
export type RequestParams = GrantParams & { createTimestamp: number | string };

export type GrantScreensParams = {
  /** `modalToShow` is the outcome of a request, shown on a sheet. */
  MySubventionsDetail: GrantParams & { modalToShow?: SUBVENTION_MODAL_TYPE };
  HowItWorks: undefined;
  MySubventionCatalogList: undefined;
  MySubventionRequestList: undefined;
  MyIneligibleGrantDetails: GrantParams;
  MySubventionRequestDetail: RequestParams;
  MySubventionPaymentAndRefundDetails: RequestParams;
  MySubventionRequestAttachmentDisplay: {
    docUuid: string;
    userUuid: string;
    orgaUuid: string;
    /** A receipt or credit note, rather than a document uploaded by the user. */
    isVoucher?: boolean;
  };
};

/** Grants and past requests. */
export const grantScreens: RouteTable<GrantScreensParams> = {
  MySubventionsDetail: { screen: () => MySubventionsDetailScreen },
  HowItWorks: { screen: () => HowItWorksGestionScreen, title: 'howItWorksScreen.headerTitle' },
  MySubventionCatalogList: {
    screen: () => MySubventionCatalogListScreen,
    title: 'mySubventionCatalogListScreen.headerTitle',
  },
  MySubventionRequestList: {
    screen: () => MySubventionRequestListScreen,
    title: 'mySubventionRequestListScreen.header.title',
    header: (props) => <RequestListHeader {...props} />,
  },
  MyIneligibleGrantDetails: { screen: () => MyIneligibleGrantDetailsScreen },
  MySubventionRequestDetail: {
    screen: () => MySubventionRequestDetail,
    title: 'mySubventionRequestDetail.header.title',
    link: 'subvention/detail/:situationId/:organizationId/:createTimestamp',
  },
  MySubventionPaymentAndRefundDetails: {
    screen: () => MySubventionPaymentAndRefundDetails,
    title: 'mySubventionPaymentAndRefundDetails.ticketingHeaderTitle',
  },
  MySubventionRequestAttachmentDisplay: {
    screen: () => MySubventionRequestAttachmentDisplayScreen,
    header: 'none',
  },
};
