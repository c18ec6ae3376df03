import {
  CaretRight,
  ListItem,
  ListItemContent,
  ListItemLeftIcon,
  ListItemLeftIconHighlighted,
  ListItemRightIcon,
  ListItemRightText,
  Tag,
  View,
} from '@tivra-uikit';

import { Section } from '../Section';
import { gift, ticket } from './icons';

export function Rows() {
  return (
    <Section title="ListItem">
      <View marginHorizontal="0">
        <ListItem
          onPress={() => {}}
          leftComponent={
            <ListItemLeftIconHighlighted
              icon={ticket}
              iconColor="decorativeOrangeForegroundDefault"
              backgroundColor="decorativeOrangeBackgroundLow"
              radius="circle"
            />
          }
          content={<ListItemContent title="Le Petit Marché" description="12 mai, 12:41" isMedium />}
          rightComponent={<ListItemRightText content="-18,50 €" />}
        />
        <ListItem
          leftComponent={
            <ListItemLeftIconHighlighted
              icon={gift}
              iconColor="decorativeMintForegroundDefault"
              backgroundColor="decorativeMintBackgroundLow"
              radius="circle"
            />
          }
          content={
            <ListItemContent
              title="Maandelijkse opladingen van je werkgever"
              description="Geweigerd: het daglimiet van je kaart is bereikt, probeer het morgen opnieuw"
              isMedium
            />
          }
          rightComponent={
            <ListItemRightText
              content="-25,00 €"
              textDecorationLine="line-through"
              color="neutralForegroundPowerful"
              secondaryContent="+5,00 €"
            />
          }
        />
        <ListItem
          size="small"
          leftComponent={<ListItemLeftIcon icon={gift} />}
          content={
            <ListItemContent title="Gift cards" tag={<Tag label="New" variant="success" />} />
          }
          rightComponent={<ListItemRightIcon icon={CaretRight} />}
        />
      </View>
    </Section>
  );
}
