/*
 * Shows the full-page states, such as errors, offline, maintenance and empty, each in its own
 * navigator under the same header. Most are static; BrokenScreen steps through its states by
 * itself, to show the header once an error has replaced the content.
 */
import { useState } from 'react';
import { Button as NativeButton, View } from 'react-native';

import {
  EmptyScreen,
  GenericEmptyState,
  GenericErrorComponent,
  MaintenanceScreen,
  OfflineScreen,
} from '@/shared/components';
import { DefaultTivraHeader } from '@/shared/headers';
import { bagIcon } from '@qirv-uikit';

import { Section } from '../Section';
import { Stack } from './Stack';

const options = {
  headerTitle: 'Mes commandes',
  header: (props: object) => <DefaultTivraHeader {...props} />,
};

function BrokenScreen() {
  // Goes from undefined to "error" to "offline" and back to undefined, one press at a time. The
  // screen stays mounted throughout, so the header above it stays too.
  const [page, setPage] = useState<'error' | 'offline'>();
  if (page === 'error') return <GenericErrorComponent onPress={() => setPage('offline')} />;
  if (page === 'offline') {
    return (
      <View style={{ flex: 1 }}>
        <OfflineScreen redirectToPurchase={false} />
        <NativeButton title="Reload" onPress={() => setPage(undefined)} />
      </View>
    );
  }
  return <NativeButton title="Fail" onPress={() => setPage('error')} />;
}

/**
 * Stack takes a component without props, so variants that need some are wrapped here. At module
 * level they keep their identity across renders.
 */
const Offline = () => <OfflineScreen refetch={async () => undefined} />;
const Bold = () => <GenericErrorComponent temp_boldContent="Votre carte n’a pas été débitée." />;
const Empty = () => (
  <GenericEmptyState
    title="C’est un peu vide ici..."
    description="Ce serait dommage de ne pas profiter de vos avantages pour vous faire plaisir !"
    icon={bagIcon}
    onPress={() => {}}
  />
);

/**
 * The keys become the section titles, in this order.
 */
const pages = { Error: GenericErrorComponent, Bold, Offline, Maintenance: MaintenanceScreen };
/**
 * A window 900 high gives 820, and one of 500 gives the minimum of 480. It is worked out once on
 * load and doesn't follow a resize.
 */
const height = Math.max(480, window.innerHeight - 80);

/**
 * The last two sections pass no height and get the default of Stack.
 */
export function Pages() {
  return (
    <>
      {Object.entries(pages).map(([name, page]) => (
        <Section key={name} title={name}>
          <Stack height={height} screen={page} options={options} />
        </Section>
      ))}
      <Section title="EmptyScreen">
        <Stack height={height} screen={EmptyScreen} options={options} />
      </Section>
      <Section title="EmptyState">
        <Stack screen={Empty} options={options} />
      </Section>
      <Section title="Header after an error">
        <Stack screen={BrokenScreen} options={options} />
      </Section>
    </>
  );
}
