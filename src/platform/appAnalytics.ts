export { recordedAppAnalytics as appAnalytics } from '@/platform/recordedServices';
