import { useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { GET_COUNTRY_CODES } from '@/data/address';
import { GIFT_CONFIGURATION, usePurchaseInfos } from '@/data/purchase';
import type { CountryCode } from '@/shared/form';
import { combineQueries, QueryBoundary } from '@/shared/page';

import { ShippingDetails } from './ShippingDetails';
import { ShippingForm } from './ShippingForm';
import { toShippingValues } from './shippingValues';

/** Shipping address of a card that is sent by post. */
export function ShippingScreen() {
  const codes = useCustomQuery(GET_COUNTRY_CODES, { fetchPolicy: 'cache-and-network' });
  const configuration = useCustomQuery(GIFT_CONFIGURATION, { fetchPolicy: 'cache-and-network' });
  return (
    <QueryBoundary query={combineQueries(codes, configuration)}>
      {([{ countryCodes }, { giftConfiguration }]) => (
        <ShippingStep
          phoneCountries={countryCodes}
          countries={giftConfiguration?.shippingCountriesIso3 ?? []}
        />
      )}
    </QueryBoundary>
  );
}

interface ShippingStepProps {
  phoneCountries: CountryCode[];
  countries: string[];
}

/** The form, then a review of what was saved. A refetch never overwrites what the user typed. */
function ShippingStep({ phoneCountries, countries }: ShippingStepProps) {
  const { shippingAddress } = usePurchaseInfos().purchaseInfos;
  const [values, setValues] = useState(() => toShippingValues(shippingAddress, phoneCountries));
  const [isEditing, setIsEditing] = useState(true);

  if (!isEditing) return <ShippingDetails values={values} onEdit={() => setIsEditing(true)} />;
  return (
    <ShippingForm
      values={values}
      phoneCountries={phoneCountries}
      countries={countries}
      onSubmit={(saved) => {
        setValues(saved);
        setIsEditing(false);
      }}
    />
  );
}
