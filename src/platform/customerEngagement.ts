export { recordedCustomerEngagement as customerEngagement } from '@/platform/recordedServices';
