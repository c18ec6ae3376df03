import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';

import { SubventionHeaderBadge, type SubventionHeaderBadgeProps } from './SubventionHeaderBadge';

/** Shows the grant's name and type in the header once they are loaded. */
export function useGrantHeader(
  name: string | null | undefined,
  { perkType, ancvType }: SubventionHeaderBadgeProps,
) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (!name) return;
    navigation.setOptions({
      header: (props: StackHeaderProps) => (
        <DefaultTivraHeader
          {...props}
          title={name}
          subTitleComponent={<SubventionHeaderBadge perkType={perkType} ancvType={ancvType} />}
        />
      ),
    });
  }, [navigation, name, perkType, ancvType]);
}
