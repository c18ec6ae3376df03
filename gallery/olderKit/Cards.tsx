import { useState } from 'react';

import {
  AlertCardContent,
  AlertCardContentWithIcon,
  AuthenticationCard,
  BaseAlertCard,
  BaseCard,
  CardBadge,
  cardIcon,
  CopyCard,
  Icon,
  infoIcon,
  LoadingPurchase,
  OptionCard,
  PaymentCard,
  PROMOTE_CARD_TYPE,
  PromoteCard,
  ServiceCard,
  ServiceCardFooterLink,
  ServiceCardFooterText,
  StateBadge,
  Text,
  View,
  warningIcon,
} from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { Section } from '../Section';
import { Case } from './Case';

const invitations = {
  FOOD: 'Commandez votre carte repas',
  DISTRIBUTABLE: 'Verdeel je cadeaubudget over het hele gezin, wanneer je maar wilt',
  DEALS: 'Save every day',
};

const states = ['new', 'accepted', 'denied', 'thumbnail', 'completed'] as const;

export function Cards() {
  const { colors } = useTheme();
  const [selectedIndex, setSelectedIndex] = useState(0);
  return (
    <>
      <Section title="BaseCard">
        <BaseCard variant="optionCard" padding="spacing200" onPress={() => {}}>
          <Text>optionCard with an inset of its own</Text>
        </BaseCard>
        <CopyCard title="Code internet" text="4039 1822 0045 1178" onPress={() => {}} />
        <AuthenticationCard
          title="Se connecter"
          text="Met het adres dat uw werkgever kent"
          onPress={() => {}}
        />
      </Section>
      <Section title="Badges">
        <View height={90} marginHorizontal="spacing100" backgroundColor="blue200">
          <CardBadge label="Nouveau" side="left" colors={[colors.poppy600]} />
          <CardBadge label="Nieuw" colors={['#E84545', '#F8AD4C']} />
        </View>
        <View flexDirection="row" flexWrap="wrap" gap="spacing100">
          {states.map((state) => (
            <StateBadge key={state} type={state} label={state} />
          ))}
        </View>
        <View height={90} backgroundColor="blue200" borderRadius="medium">
          <LoadingPurchase progress={0.16} />
        </View>
      </Section>
      <Section title="BaseAlertCard">
        <BaseAlertCard>
          <AlertCardContent title="À payer" description="24,50 € sur votre solde" />
        </BaseAlertCard>
        <BaseAlertCard variant="information">
          <AlertCardContentWithIcon
            icon={infoIcon}
            title="Participation de votre employeur, jusqu’à la fin de l’année, dans la limite du solde"
            amount="12,25 €"
            description="The grant pays half of what you buy."
          />
        </BaseAlertCard>
        <BaseAlertCard variant="error">
          <AlertCardContentWithIcon
            icon={warningIcon}
            title="Onvoldoende saldo"
            amount="0,00 €"
            description="Het saldo van uw werkgever dekt deze aankoop niet."
          />
        </BaseAlertCard>
      </Section>
      <Section title="Cards with a layout">
        <ServiceCard
          title="Chèques-cadeaux"
          headingTitle="Nouveau"
          body="Offrez-vous un moment, dans plus de mille enseignes près de chez vous."
          footerComponent={<ServiceCardFooterLink>Découvrir</ServiceCardFooterLink>}
          onPress={() => {}}
        />
        <ServiceCard
          title="A title of more than twenty-five letters"
          body="Without a heading."
          footerComponent={<ServiceCardFooterText>24,50 €</ServiceCardFooterText>}
        />
        {['Carte bancaire', 'Maaltijdkaart'].map((title, index) => (
          <OptionCard
            key={title}
            title={title}
            iconLeft={<Icon svg={cardIcon} color={colors.grey800} />}
            description="Utilisable dès aujourd’hui"
            secondaryInformation="Sans frais"
            isSelected={selectedIndex === index}
            onPress={() => setSelectedIndex(index)}
          />
        ))}
        <PaymentCard
          title="Paiement du 3 mars"
          secondaryTitle="Carte bancaire"
          amount="24,50 €"
          sectionsTitle={['Date', 'Référence', 'Empty']}
          sectionsContent={['3 mars 2026', 'TV-0192']}
        />
        {Object.values(PROMOTE_CARD_TYPE).map((type) => (
          <Case key={type} name={type}>
            <PromoteCard
              type={type}
              flexGrow={0}
              content={<Text variant="headingM">{invitations[type]}</Text>}
              ctaLabel="J’y vais"
              greyBackground={type === PROMOTE_CARD_TYPE.DEALS}
              bottomContent={
                type === PROMOTE_CARD_TYPE.DISTRIBUTABLE && (
                  <Text variant="bodyS1" padding="spacing200">
                    Until 31 December
                  </Text>
                )
              }
              onPress={() => {}}
            />
          </Case>
        ))}
      </Section>
    </>
  );
}
