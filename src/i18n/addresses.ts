import { deployment } from '@/platform/deployment';

/** Addresses that appear in texts, configurable per deployment. */
export const supportEmail = deployment.supportEmail ?? 'support@tivra.example';
export const webSite = deployment.webSiteUrl?.replace(/^https?:\/\//, '') ?? 'www.tivra.example';
