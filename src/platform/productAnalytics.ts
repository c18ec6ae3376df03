export { recordedProductAnalytics as productAnalytics } from '@/platform/recordedServices';
