import type { ReactNode } from 'react';

import { Text, View } from '@tivra-uikit';

const onlySection = new URLSearchParams(location.search).get('section');

/** Titled block of a gallery page. `?section=Title` renders that block only. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  if (onlySection && onlySection !== title) return null;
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
