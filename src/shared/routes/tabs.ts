/** The names of the home's tabs, for whoever opens or draws one. */
export const FoodTab = 'FoodTab';
export const BenefitsTab = 'BenefitsTab';
export const DiscountTab = 'DiscountTab';
export const MySubventionTab = 'MySubventionTab';
export const MyPurchases = 'MyPurchases';
