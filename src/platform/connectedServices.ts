import { settings } from '@/platform/settings';

type Service = 'amplitude' | 'braze' | 'firebase' | 'screeb' | 'stripe';

const connected = settings.connectedServices?.split(',') ?? [];

/**
 * Whether the build carries the service's own library and settings (app.services.json). Where it
 * doesn't, the library must not run. Import what you need of it by name: a named import runs its
 * module at the first use, any other one at once.
 */
export const isConnected = (service: Service): boolean => connected.includes(service);
