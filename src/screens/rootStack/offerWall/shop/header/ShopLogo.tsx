import { Image } from 'expo-image';
import { useState } from 'react';

import { Assets } from '@/assets';
import { useTheme } from '@tivra-uikit';

const SIDE = 62;

/** Shows the default image until the shop's logo has loaded, and if it fails to. */
export function ShopLogo({ url }: { url: string | null | undefined }) {
  const { borderRadii, colors } = useTheme();
  const [failedUrl, setFailedUrl] = useState<string>();
  return (
    <Image
      source={url && url !== failedUrl ? url : Assets.SHOP_DEFAULT_IMAGE}
      placeholder={Assets.SHOP_DEFAULT_IMAGE}
      placeholderContentFit="cover"
      contentFit="cover"
      onError={() => setFailedUrl(url ?? undefined)}
      style={{
        width: SIDE,
        height: SIDE,
        borderWidth: 2,
        borderColor: colors.neutralBackgroundBase,
        borderRadius: borderRadii.radii100,
        backgroundColor: colors.neutralBackgroundBase,
      }}
    />
  );
}
