import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useLocalization } from '@/core/localization';
import { useBeneficiaryId, useInformationsTopUp } from '@/data/mealCard';
import { TopupStatusEnum } from '@/graphql/schema';
import { DefaultTivraHeader } from '@/shared/headers';
import { Loaded } from '@/shared/page';
import { drawRoutes, getStackProps } from '@/shared/routes';

import { paidSettlement } from './settlement/paidSettlement';
import { chooseScreen, topUpStack } from './topUpStack';

const Stack = createNativeStackNavigator();

/** Shows one screen: whenever the state of the top-up changes, the one that fits it. */
export function TopUpStackNavigator() {
  const { i18n } = useLocalization();
  const information = useInformationsTopUp('network-only');
  const { data } = information;
  useForgottenSettlement(data?.topupStatusEnum?.status);
  const name = data && chooseScreen(data);
  return (
    <Stack.Navigator {...getStackProps()} screenOptions={{ animation: 'fade' }}>
      {name ? (
        drawRoutes(Stack, { [name]: topUpStack[name] }, i18n)
      ) : (
        <Stack.Screen
          name="TopUpLoading"
          options={{
            headerTitle: i18n.t('topUp.title'),
            header: (props) => <DefaultTivraHeader {...props} />,
          }}
        >
          {() => <Loaded query={information}>{() => null}</Loaded>}
        </Stack.Screen>
      )}
    </Stack.Navigator>
  );
}

/** Once nothing is owed, a payment that was never confirmed no longer matters. */
function useForgottenSettlement(status: TopupStatusEnum | null | undefined) {
  const beneficiaryId = useBeneficiaryId();
  const isSettled = Boolean(status) && status !== TopupStatusEnum.Inactivated;
  useEffect(() => {
    if (isSettled) void paidSettlement.forget(beneficiaryId);
  }, [isSettled, beneficiaryId]);
}
