import { settings } from '@/platform/settings';

type Service = 'amplitude' | 'braze' | 'firebase' | 'screeb' | 'stripe';

const connected = settings.connectedServices?.split(',') ?? [];

/**
 * Whether the build includes the service's library and settings (app.services.json). If not, the
 * library must not run. Use named imports for it: their module only runs when one of them is first
 * used, while an import without names runs it at once.
 */
export const isServiceConnected = (service: Service): boolean => connected.includes(service);
