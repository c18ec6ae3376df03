import { Banner, BannerCTA, IllustrationType, InfoBanner, View } from '@tivra-uikit';

import { Section } from '../Section';
import { info } from './icons';

export function Notices() {
  return (
    <>
      <Section title="Banner">
        <View gap="150">
          <Banner icon={info} title="Votre demande est en cours d’examen." />
          <Banner
            type="success"
            icon={info}
            title="Remboursement accepté"
            description="Vous recevrez 45 € sur votre compte d’ici trois jours."
          />
          <Banner
            type="warning"
            icon={info}
            title="Deze winkel sluit binnenkort"
            description="Je kan je cadeaubonnen nog gebruiken tot en met 31 december."
            actionLabel="Andere winkels bekijken"
          />
          <Banner
            type="error"
            title="No connection. What you see is what we knew when you were last online."
            actionLabel="Try again"
            actionPosition="inline"
          />
        </View>
      </Section>
      <Section title="InfoBanner">
        <View gap="150">
          {Object.entries(IllustrationType).map(([name, illustration]) => (
            <InfoBanner
              key={name}
              title="Complétez votre profil"
              description="Vos avantages dépendent de votre situation et de celle de vos proches."
              illustrationType={illustration}
              largeBanner={name === 'comment'}
            />
          ))}
        </View>
      </Section>
      <Section title="BannerCTA">
        <View gap="200">
          <BannerCTA
            svg={info}
            title="Votre montant sera réparti sur plusieurs bons"
            description="Chaque bon a une valeur fixe."
            ctaLabel="Comprendre"
            onPress={() => {}}
          />
          <BannerCTA
            variant="bannerCTADanger"
            svg={info}
            largeSVG
            disableShadow
            title="Je kaart is geblokkeerd"
            description="Deblokkeer ze om opnieuw te betalen in winkels en restaurants."
            ctaLabel="Pincode deblokkeren"
            onPress={() => {}}
          />
          <BannerCTA variant="bannerCTAWarning" svg={info} title="Check your card" disableShadow />
          <BannerCTA
            variant="bannerCTASuccess"
            svg={info}
            title="Done"
            ctaLabel="See my cards"
            disableShadow
            onPress={() => {}}
          />
        </View>
      </Section>
    </>
  );
}
