type Amount = { value: number; currency: string };
/** Some are typed as numbers in the remote configuration. */
type Ids = (string | number)[];

/** The value of each remote key, which is fetched as JSON text. */
export type RemoteConfigRecords = {
  apiHealth: { apiHaveProblem: boolean };
  authenticationFlow: { value: string };
  isTopUpActivate: {
    active: boolean;
    abTest: boolean;
    onlyOrganizations: Ids;
    onlyUsers: Ids;
  };
  topUpFaqUrl: { value: string };
  topUpLimits: { transaction: Amount; daily: Amount; monthly: Amount };
  partnershipCategories: { categories: { name: string; redirectUrl: string }[] };
  partnershipFAQLink: { url: string | null };
  latestAppVersion: { version: string };
  numberOfPurchaseToAskForFeedBack: { value: number };
  numberOfPurchaseToRelaunchForFeedBack: { value: number };
};

export type RemoteConfigKey = keyof RemoteConfigRecords;
export type RemoteConfigTexts = Partial<Record<RemoteConfigKey, string>>;

function toTexts(records: Partial<RemoteConfigRecords>): RemoteConfigTexts {
  return Object.fromEntries(
    Object.entries(records).map(([key, record]) => [key, JSON.stringify(record)]),
  );
}

const euros = (value: number): Amount => ({ value, currency: 'EUR' });

const topUp = { active: false, abTest: false, onlyOrganizations: [], onlyUsers: [] };

export const baseDefaults = (topUpFaqUrl: string): RemoteConfigTexts =>
  toTexts({
    apiHealth: { apiHaveProblem: false },
    authenticationFlow: { value: 'v2' },
    isTopUpActivate: topUp,
    topUpFaqUrl: { value: topUpFaqUrl },
    topUpLimits: { transaction: euros(55), daily: euros(30), monthly: euros(150) },
    partnershipCategories: {
      categories: [
        { name: 'Concerts', redirectUrl: '/events/concerts-festivals-93/' },
        { name: 'Sports', redirectUrl: '/events/sports-202/' },
        { name: 'Spectacles', redirectUrl: '/events/spectacles-94/' },
        { name: 'Parcs', redirectUrl: '/events/parcs-loisirs-192/' },
        { name: 'Musées', redirectUrl: '/events/expositions-musees-185/' },
        { name: 'Humour', redirectUrl: '/events/humour-186/' },
      ],
    },
    partnershipFAQLink: { url: null },
    latestAppVersion: { version: '0.0.0' },
  });

export const publishedDefaults = toTexts({
  numberOfPurchaseToAskForFeedBack: { value: 3 },
  numberOfPurchaseToRelaunchForFeedBack: { value: 5 },
});

export const topUpDefaults = toTexts({ isTopUpActivate: { ...topUp, active: true } });
