import { useState } from 'react';
import { ScrollView } from 'react-native';

import { giftIcon, homeIcon, storeIcon, ticketIcon } from '@qirv-uikit';
import {
  CONTROL_CARD,
  ORIENTATION_CARD,
  RadiosProvider,
  SelectCard,
  SelectCardContentText,
  SelectCardController,
  SelectCardHighlight,
  SelectCardIllustration,
  View,
} from '@tivra-uikit';

import { Section } from '../Section';

export function SelectCards() {
  const [selected, setSelected] = useState(['cinema']);
  const [isHome, setIsHome] = useState(false);
  const toggle = (name: string) =>
    setSelected(
      selected.includes(name) ? selected.filter((other) => other !== name) : [...selected, name],
    );

  const selectionProps = (name: string) => ({
    isSelected: selected.includes(name),
    onChange: () => toggle(name),
  });

  return (
    <Section title="SelectCard">
      <SelectCard
        {...selectionProps('cinema')}
        orientation={ORIENTATION_CARD.LANDSCAPE}
        IllustrationComponent={
          <SelectCardIllustration svg={ticketIcon} backgroundIconColor="pink200" />
        }
        ControlComponent={<SelectCardController controllerType={CONTROL_CARD.CHECKBOX} />}
      >
        <SelectCardContentText
          title="Places de cinéma"
          description="Deux places à utiliser dans plus de 300 salles"
          caption="Jusqu’au 30 juin"
        />
      </SelectCard>
      <SelectCard
        {...selectionProps('gift')}
        orientation={ORIENTATION_CARD.LANDSCAPE}
        HighlightComponent={<SelectCardHighlight highlight="25 €" />}
        ControlComponent={<SelectCardController controllerType={CONTROL_CARD.CHECKBOX} />}
      >
        <SelectCardContentText title="Cadeaubon" description="Voor eindejaarsgeschenken" />
      </SelectCard>
      <SelectCard
        {...selectionProps('cinema')}
        isDisabled
        orientation={ORIENTATION_CARD.LANDSCAPE}
        IllustrationComponent={
          <SelectCardIllustration svg={giftIcon} backgroundIconColor="mint200" />
        }
        ControlComponent={<SelectCardController controllerType={CONTROL_CARD.CHECKBOX} />}
      >
        <SelectCardContentText title="Disabled" description="Used up for this year" />
      </SelectCard>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View flexDirection="row" gap="150" alignItems="flex-start">
          <SelectCard
            {...selectionProps('shop')}
            IllustrationComponent={
              <SelectCardIllustration svg={storeIcon} backgroundIconColor="blue200" />
            }
            ControlComponent={<SelectCardController controllerType={CONTROL_CARD.TOGGLE} />}
            HighlightComponent={<SelectCardHighlight highlight="-5 %" />}
          >
            <SelectCardContentText title="In store" description="Show the card at the till" />
          </SelectCard>
          <RadiosProvider controlValue={isHome}>
            <SelectCard
              isSelected={isHome}
              onChange={() => setIsHome(!isHome)}
              IllustrationComponent={
                <SelectCardIllustration svg={homeIcon} backgroundIconColor="#FFE4B8" />
              }
              ControlComponent={<SelectCardController controllerType={CONTROL_CARD.RADIO} />}
            >
              <SelectCardContentText title="À la maison" description="Livré chez vous" />
            </SelectCard>
          </RadiosProvider>
        </View>
      </ScrollView>
    </Section>
  );
}
