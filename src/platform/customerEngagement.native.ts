import { braze } from '@/platform/braze';
import { isServiceConnected } from '@/platform/connectedServices';
import { recordedCustomerEngagement } from '@/platform/recordedServices';

export const customerEngagement = isServiceConnected('braze') ? braze : recordedCustomerEngagement;
