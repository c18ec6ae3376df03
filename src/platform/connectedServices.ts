import { settings } from '@/platform/settings';

type Service = 'amplitude' | 'braze' | 'firebase' | 'screeb';

const connected = settings.connectedServices?.split(',') ?? [];

/**
 * Whether the build carries the service's own library and settings (app.services.json). The library
 * of another one must not even be imported: modules run at their first use, so don't use it.
 */
export const isConnected = (service: Service): boolean => connected.includes(service);
