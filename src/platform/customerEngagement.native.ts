import { braze } from '@/platform/braze';
import { isServiceConfigured } from '@/platform/connectedServices';
import { recordedCustomerEngagement } from '@/platform/recordedServices';

export const customerEngagement = isServiceConfigured('braze') ? braze : recordedCustomerEngagement;
