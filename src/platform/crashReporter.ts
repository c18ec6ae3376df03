export { recordedCrashReporter as crashReporter } from '@/platform/recordedServices';
