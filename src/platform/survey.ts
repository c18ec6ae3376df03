export { recordedSurvey as survey } from '@/platform/recordedServices';
