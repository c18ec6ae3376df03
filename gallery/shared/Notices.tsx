/*
 * Shows the shared notices, controls and link handling. The state is small: a search text that two
 * search bars touch, and a flag that switches full brightness on. The links go through the hook's
 * openLink with different kinds of address, from a page on the same origin to a maps address.
 */
import { useState } from 'react';

import { i18n } from '@/core/localization';
import {
  AutoHeightImage,
  CardModalAction,
  CloseButton,
  CustomTrans,
  Divider,
  InformativeBanner,
  NoticeCard,
  SearchBar,
} from '@/shared/components';
import { useOpenLink, useSetMaxBrightness } from '@/shared/hooks';
import { Assets } from '@/assets';
import { archiveIcon, Button, cardIcon, Icon, shareIcon, View } from '@qirv-uikit';

import { Section } from '../Section';

/**
 * A hook can't be called under a condition, so this component wraps it and draws nothing. Mounting
 * it runs the hook, and unmounting it lets the hook's own cleanup run, if it has one.
 */
function MaxBrightness() {
  useSetMaxBrightness();
  return null;
}

export function Notices() {
  // The first search bar edits this text. The disabled one always shows an empty text, but its
  // onPress writes "Pressed" here, so a press on it becomes visible in the first bar.
  const [text, setText] = useState('');
  // Toggled by the "Light" button; it decides whether MaxBrightness is mounted.
  const [isBright, setIsBright] = useState(false);
  // The hook returns a list, of which the first entry is the function that opens a link.
  const [openLink] = useOpenLink();
  // The CustomTrans samples cover the inline marks b, m, i and u in one label, and then a text
  // from the translations.
  return (
    <>
      <Section title="Notices">
        <NoticeCard
          icon={<Icon svg={cardIcon} />}
          title="Votre carte arrive"
          description="Elle est en préparation et vous sera envoyée sous 10 jours."
        />
        <Divider />
        <InformativeBanner
          boldContent="Bon à savoir"
          content="Le remboursement arrive sur votre compte sous 5 jours ouvrés."
        />
        <InformativeBanner content="The refund reaches your account within 5 working days." />
        <CustomTrans label="Plain, <b>bold</b>, <m>medium</m>, <i>slanted</i> and <u>lined</u>." />
        <CustomTrans label={i18n.rich('authenticationScreen.welcomeMessage3')} />
        <AutoHeightImage width={300} source={Assets.PARTNERSHIP_BANNER} />
      </Section>
      <Section title="Controls">
        <CloseButton />
        <SearchBar text={text} setText={setText} />
        <SearchBar text="" disabled onPress={() => setText('Pressed')} />
        <CardModalAction
          svg={archiveIcon}
          title="Archiver"
          description="Rangez cette carte avec celles que vous avez utilisées."
          iconBackGroundColor="rgba(102, 102, 102, 0.10)"
        />
        <CardModalAction
          svg={shareIcon}
          title="Partager"
          description="Envoyez cette carte à un proche."
        />
      </Section>
      <Section title="Links">
        <View gap="spacing100">
          <Button
            type="small"
            label="Page"
            onPress={() => openLink(`${location.origin}/gallery`)}
          />
          <Button
            type="small"
            label="Map"
            onPress={() => openLink('maps:0,0?q=1 rue de la Paix')}
          />
          <Button type="small" label="Nothing" onPress={() => openLink('')} />
          <Button type="small" label="Light" onPress={() => setIsBright(!isBright)} />
          {isBright && <MaxBrightness />}
        </View>
      </Section>
    </>
  );
}
