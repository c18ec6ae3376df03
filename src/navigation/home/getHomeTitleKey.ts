import type { TranslationKey } from '@/i18n';

import type { Subscriptions } from './useInitTabBar';

const titles = {
  FoodTab: 'foodScreen.headerTitle',
  BenefitsTab: 'benefitsScreen.headerTitle',
  DiscountTab: 'discountScreen.headerTitle',
  MySubventionTab: 'mySubventionScreen.headerTitle',
} as const satisfies Record<string, TranslationKey>;

const isTab = (name: string | undefined): name is keyof typeof titles =>
  name !== undefined && Object.hasOwn(titles, name);

/** The title of the focused tab; before a tab is known, that of the first one subscribed to. */
export function getHomeTitleKey(
  focusedTab: string | undefined,
  subscriptions: Subscriptions,
): TranslationKey | undefined {
  if (isTab(focusedTab)) return titles[focusedTab];
  if (subscriptions.isFoodIsSubscribed) return titles.FoodTab;
  if (subscriptions.isBenefitsSubscribed) return titles.BenefitsTab;
  if (subscriptions.isDiscountSubscribed) return titles.DiscountTab;
  return subscriptions.isGestionIsSubscribed ? titles.MySubventionTab : undefined;
}
