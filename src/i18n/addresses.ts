import { deployment } from '@/platform/deployment';

/** The addresses that texts name, from the deployment's settings. */
export const supportEmail = deployment.supportEmail ?? 'support@tivra.example';
export const webSite = deployment.webSiteUrl?.replace(/^https?:\/\//, '') ?? 'www.tivra.example';
