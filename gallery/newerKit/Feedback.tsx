import { useRef } from 'react';

import { Animation } from '@/assets';
import {
  AlertModal,
  type AlertModalRef,
  AlertModalType,
  Badge,
  Button,
  circleXmark,
  SideModal,
  type SideModalRef,
  SnackbarProviderV2,
  Tag,
  Text,
  useSnackbars,
  View,
} from '@tivra-uikit';

import { Section } from '../Section';
import { bell, calendar, gift, tick } from './icons';

function Snackbars() {
  const { showSnackbar } = useSnackbars();
  return (
    <View gap="100" minHeight={300}>
      <Button
        variant="neutralSecondaryMedium"
        label="Success"
        onPress={() =>
          showSnackbar('Le partage a bien été annulé.', { type: 'success', icon: tick })
        }
      />
      <Button
        variant="neutralSecondaryMedium"
        label="Error"
        onPress={() =>
          showSnackbar(
            'De site van de partner antwoordt niet. Probeer het over enkele minuten opnieuw.',
            { type: 'error' },
          )
        }
      />
      <Button
        variant="neutralSecondaryMedium"
        label="Neutral"
        onPress={() => showSnackbar('Saved.')}
      />
    </View>
  );
}

function Sheets() {
  const help = useRef<SideModalRef>(null);
  const alert = useRef<AlertModalRef>(null);
  const info = useRef<AlertModalRef>(null);
  return (
    <View gap="100">
      <Button
        variant="neutralSecondaryMedium"
        label="Side modal"
        onPress={() => help.current?.present()}
      />
      <Button
        variant="neutralSecondaryMedium"
        label="Alert: danger"
        onPress={() => alert.current?.present()}
      />
      <Button
        variant="neutralSecondaryMedium"
        label="Alert: information"
        onPress={() => info.current?.present()}
      />
      <SideModal
        ref={help}
        primaryLabel="J’ai compris"
        onPrimaryPress={() => help.current?.close()}
        secondaryLabel="En savoir plus"
        onSecondaryPress={() => help.current?.close()}
        content={
          <View gap="100">
            <Text variant="titleSm">Comment fonctionne mon solde ?</Text>
            <Text>
              Vous pouvez dépenser jusqu’à 25 € par jour, du lundi au samedi, dans les restaurants
              et les commerces qui acceptent la carte.
            </Text>
          </View>
        }
      />
      <AlertModal
        ref={alert}
        type={AlertModalType.DANGER}
        title="Annuler ce partage ?"
        description="Le montant reviendra dans votre cagnotte. La personne ne pourra plus l’utiliser."
        confirmButtonLabel="Annuler le partage"
        onConfirm={() => alert.current?.dismiss()}
        cancelButtonLabel="Revenir en arrière"
        onClose={() => alert.current?.dismiss()}
      />
      <AlertModal
        ref={info}
        type={AlertModalType.INFORMATION}
        title="Share this amount?"
        description="They will get a message."
        confirmButtonLabel="Share"
        onConfirm={() => info.current?.dismiss()}
        cancelButtonLabel="Not now"
        onClose={() => info.current?.dismiss()}
      />
    </View>
  );
}

export function Feedback() {
  return (
    <>
      <Section title="Tag">
        <View flexDirection="row" flexWrap="wrap" gap="100">
          <Tag label="-8 %" />
          <Tag label="+2" />
          <Tag label="20 €" variant="light" size="MEDIUM" />
          <Tag label="Expire le 31/12/2027" variant="neutral" size="LARGE" icon={calendar} />
          <Tag label="Vervalt over 3 dagen" variant="warning" size="LARGE" icon={calendar} />
          <Tag label="12 € économisés" variant="success" size="LARGE" icon={gift} />
          <Tag label="Utilisé" variant="error" />
        </View>
      </Section>
      <Section title="Badge">
        <View flexDirection="row" gap="400" paddingTop="100">
          <Badge active size="SMALL" right={8}>
            <Button variant="neutralTertiarySmall" icon={bell} iconSize={24} aria-label="Account" />
          </Badge>
          <Badge active size="MEDIUM" value="3">
            <Button variant="neutralTertiarySmall" icon={gift} iconSize={24} aria-label="Cards" />
          </Badge>
          <Badge active size="MEDIUM" value="12">
            <Button variant="neutralTertiarySmall" icon={gift} iconSize={24} aria-label="Cards" />
          </Badge>
          <Badge active={false} value="12">
            <Button variant="neutralTertiarySmall" icon={gift} iconSize={24} aria-label="None" />
          </Badge>
        </View>
      </Section>
      <Section title="In progress">
        <View
          width={64}
          height={64}
          borderRadius="medium"
          backgroundColor="neutralBackgroundReversePowerful"
          alignItems="center"
          justifyContent="center"
        >
          <Animation source={circleXmark} loop autoPlay style={{ width: 32, height: 32 }} />
        </View>
      </Section>
      <Section title="Snackbars">
        <SnackbarProviderV2>
          <Snackbars />
        </SnackbarProviderV2>
      </Section>
      <Section title="Sheets">
        <Sheets />
      </Section>
    </>
  );
}
