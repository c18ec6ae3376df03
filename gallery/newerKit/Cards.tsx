import { FlashList } from '@shopify/flash-list';

import { giftGrant } from '@/assets/illustrations/giftGrant';
import { giftWallet } from '@/assets/illustrations/giftWallet';
import { mealCard } from '@/assets/illustrations/mealCard';
import { parsePicture } from '@/assets/VectorPicture';
import {
  AmountCard,
  AmountCardDateExpirationLabel,
  AmountCardProgressContent,
  Card,
  LinkCard,
  Tag,
  Text,
  View,
  WalletCard,
  WalletCardContentDefault,
  WalletCardContentForFoodWithProgress,
} from '@tivra-uikit';

import { Section } from '../Section';
import { bell, calendar, gift, ticket } from './icons';

const noop = () => {};

function WalletCards() {
  return (
    <View gap="200">
      <WalletCard svg={parsePicture(mealCard)} onPress={noop}>
        <WalletCardContentForFoodWithProgress
          title="Solde du jour"
          totalDailyBalance={18.5}
          shareDailyBalance={25}
          totalDailyBalanceFormatted="18,50 €"
          shareDailyBalanceFormatted="25,00 €"
          totalBalanceLabel="Solde total"
          totalBalanceFormatted="142,80 €"
          manageCardLabel="Gérer ma carte"
        />
      </WalletCard>
      <WalletCard svg={parsePicture(giftWallet)} onPress={noop}>
        <WalletCardContentDefault
          title="Cadeaux"
          subTitle="150,00 €"
          description="À dépenser dans 320 enseignes"
          tag={<Tag variant="warning" size="LARGE" icon={calendar} label="Expire le 31/12" />}
        />
      </WalletCard>
      <WalletCard svg={parsePicture(giftGrant)} isDisabled onPress={noop}>
        <WalletCardContentDefault
          title="Geboortepremie"
          subTitle="Tot 200,00 €"
          description="Je werkgever biedt deze toelage niet aan in jouw situatie."
          label="Niet beschikbaar"
        />
      </WalletCard>
    </View>
  );
}

function AmountCards() {
  const actions = [
    { label: 'Ajouter un rappel', icon: bell, callback: noop },
    { label: 'Partager ce montant avec un proche', icon: gift, callback: noop },
  ];
  return (
    <View gap="200">
      <AmountCard
        title="Noël 2027"
        amount={1500}
        currency="€"
        svg={gift}
        backgroundIconColor="interactiveBackgroundMinor"
        tag="Reçu"
        tagVariant="success"
        quickActions={actions}
        bottomLabelComponent={<AmountCardDateExpirationLabel label="Expire le" date="31/12/2027" />}
        onPress={noop}
      >
        <AmountCardProgressContent label="Reste à dépenser" progressValue="1234.5" />
      </AmountCard>
      <AmountCard
        title="Donné à Camille"
        amount={25.5}
        currency="€"
        svg={ticket}
        description="Une sortie au cinéma entre collègues"
        tag="Annulé"
        tagVariant="error"
        isDisabled
        onPress={noop}
      />
      <AmountCard
        title="Sinterklaas"
        amount={40}
        currency="€"
        svg={gift}
        backgroundIconColor="sunflower100"
        bottomLabel="Verloopt over drie maanden"
        onPress={noop}
      />
    </View>
  );
}

const cardNumbers = Array.from({ length: 100 }, (_, index) => index + 1);
const covers = [parsePicture(giftWallet), parsePicture(mealCard), parsePicture(giftGrant)];

function HundredCards() {
  return (
    <View height={600}>
      <FlashList
        testID="hundred-cards"
        data={cardNumbers}
        keyExtractor={String}
        renderItem={({ item }) => (
          <View paddingVertical="100" paddingHorizontal="50">
            <WalletCard svg={covers[item % 3]} isDisabled={item % 4 === 0} onPress={noop}>
              <WalletCardContentDefault
                title={`Cagnotte ${item}`}
                subTitle={`${item},00 €`}
                tag={<Tag variant="neutral" size="LARGE" icon={calendar} label="31/12/2027" />}
              />
            </WalletCard>
          </View>
        )}
      />
    </View>
  );
}

export function Cards() {
  return (
    <>
      <Section title="Card">
        <View gap="150">
          <Card onPress={noop} variant="optionCard" contentContainerStyle={{ padding: 16 }}>
            <Text>Une carte que l’on presse</Text>
          </Card>
          <Card variant="copyCard">
            <Text variant="bodyNormalSm">Archivée le 12 mai. Désarchiver</Text>
          </Card>
          <Card variant="copyCard" marginHorizontal="400" onPress={noop}>
            <Text variant="bodyNormalSm">Avec ses marges</Text>
          </Card>
        </View>
      </Section>
      <Section title="WalletCard">
        <WalletCards />
      </Section>
      <Section title="AmountCard">
        <AmountCards />
      </Section>
      <Section title="LinkCard">
        <View gap="150">
          <LinkCard
            title="Billetterie"
            description="Cinémas, parcs et concerts à prix réduit"
            iconLeft={ticket}
            backgroundIconLeftColor="rgba(232, 69, 69, 0.1)"
            onPress={noop}
          />
          <LinkCard title="Tickets" description="Opening the partner’s site" isLoading />
        </View>
      </Section>
      <Section title="Hundred cards">
        <HundredCards />
      </Section>
    </>
  );
}
