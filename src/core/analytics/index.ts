import { appAnalytics } from '@/platform/appAnalytics';
import { customerEngagement } from '@/platform/customerEngagement';
import { productAnalytics } from '@/platform/productAnalytics';
import { survey } from '@/platform/survey';
import { trackingPermission } from '@/platform/trackingPermission';
import type { EventProperties } from '@/platform/vendors.types';

import { config } from '../config';

type AnalyticsUser = {
  id: string;
  mail?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  login?: string | null;
};

export const initAnalytics = (): Promise<void> => productAnalytics.init(config.amplitudeApiKey);

export async function track(
  name: string,
  properties?: EventProperties,
  options?: EventProperties,
): Promise<void> {
  productAnalytics.track(name, properties, options);
  survey.track(name, properties);
  customerEngagement.logEvent(`Braze - ${name}`, properties);
  await appAnalytics.logEvent(name, properties);
}

/** Takes only the route's name, since route params may contain codes and card data. */
export async function logScreen(name: string): Promise<void> {
  await survey.logScreen(name);
  await appAnalytics.logScreen(name);
}

export async function identify(user: AnalyticsUser | null | undefined): Promise<boolean> {
  const isTrackingRefused = (await trackingPermission.getStatus()) === 'denied';
  if (!user) return false;

  const { id, mail, firstName, lastName, login } = user;
  survey.start(
    { android: config.screeb?.androidChannelId ?? '', ios: config.screeb?.iOSChannelId ?? '' },
    id,
  );
  customerEngagement.changeUser(id);
  productAnalytics.setUserId(id);
  productAnalytics.identify({
    userId: id,
    id,
    ...(!isTrackingRefused && { email: mail, firstName, lastName, login }),
  });
  return true;
}

export async function reset(): Promise<void> {
  productAnalytics.reset();
  survey.close();
}
