import { braze } from '@/platform/braze';
import { isConnected } from '@/platform/connectedServices';
import { recordedCustomerEngagement } from '@/platform/recordedServices';

export const customerEngagement = isConnected('braze') ? braze : recordedCustomerEngagement;
