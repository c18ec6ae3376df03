import type { ReactNode } from 'react';

import { Text, View } from '@tivra-uikit';

const wanted = new URLSearchParams(location.search).get('section');

/** One titled block of the page of parts; `?section=Title` draws that block alone. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  if (wanted && wanted !== title) return null;
  return (
    <section style={{ breakInside: 'avoid' }}>
      <View gap="150" paddingVertical="200" testID={`gallery-${title}`}>
        <Text role="heading" variant="headingXS">
          {title}
        </Text>
        {children}
      </View>
    </section>
  );
}
