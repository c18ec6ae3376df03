import {
  Accordion,
  AccordionItem,
  AccordionItemWithIcon,
  bellIcon,
  CircularGauge,
  cutleryIcon,
  DisplayInputText,
  Header,
  Icon,
  mailIcon,
  MenuItem,
  ProgressBar,
  slidersIcon,
  storeIcon,
  SubHeader,
  SubHeaderItem,
  Text,
  TransactionList,
  userIcon,
  View,
} from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { Section } from '../Section';

/**
 * The samples also show which data may be left out. A DisplayInputText works with just a label and
 * a text, a MenuItem without an icon, and a transaction without an amount, a date, a type or a
 * status. Keep at least one such sparse sample when editing, because the fuller ones next to it
 * don't exercise the missing values.
 */
export function Rows() {
  // The badge props get colour values looked up here, while View and Text further down take token
  // names such as "grey200" or "spacing200". As a hook, this call has to stay at the top level of
  // the component, before the return.
  const { colors } = useTheme();
  // Each TransactionList sits in a View 300 high, which gives the list a bounded space inside the
  // page. The two indicators at the end show the same share on different scales: ProgressBar gets
  // 64 as its percentage, and CircularGauge gets 0.64 as its progress, with "64 %" passed in as
  // its child.
  return (
    <>
      <Section title="DisplayInputText">
        <DisplayInputText labelText="Date de naissance" inputText="12/03/1987" />
        <DisplayInputText
          labelText="Nombre d’enfants à charge au premier janvier de cette année"
          labelEllipsis
          inputText="2"
          badgeLabel="En cours de validation"
          badgeColor={colors.blue100}
          badgeLabelColor={colors.indigo600}
          helperText="Laatst gewijzigd op 4 januari"
        />
        <DisplayInputText
          labelText="Address"
          inputText="12 rue des Lilas, 69003 Lyon"
          inputStyle={{ textDecorationLine: 'line-through' }}
          badgeLabel="Refused"
          badgeColor={colors.orange50}
          badgeLabelColor={colors.orange800}
        />
      </Section>
      <Section title="MenuItem">
        <View>
          <MenuItem icon={userIcon} title="Mes informations personnelles" highlight />
          <MenuItem
            icon={bellIcon}
            iconSize={24}
            bigMargin
            title="Meldingen"
            description="Kies welke berichten u wilt ontvangen en wanneer"
          />
          <MenuItem title="Version 6.2.0" hideArrow disabled />
        </View>
      </Section>
      <Section title="TransactionList">
        <View height={300}>
          <TransactionList
            sections={[
              {
                transactionDate: '3 mars 2026',
                data: [
                  { label: 'Boulangerie du Pont', transactionAmount: '-12,40 €' },
                  { label: 'Chargement', transactionAmount: '50,00 €' },
                  { label: 'Without an amount' },
                ],
              },
            ]}
          />
        </View>
        <View height={300}>
          <TransactionList
            isTransactionListWithIcon
            onPressItem={() => {}}
            sections={[
              {
                transactionDate: '3 maart 2026',
                data: [
                  {
                    label: 'Brasserie Sint-Jan',
                    date: '12:41',
                    transactionAmount: '-12,40 €',
                    icon: <Icon svg={cutleryIcon} />,
                  },
                  {
                    label: 'Werkgever',
                    date: '09:00',
                    type: 'CREDIT',
                    transactionAmount: '50,00 €',
                    icon: <Icon svg={storeIcon} />,
                  },
                  {
                    label: 'Brasserie Sint-Jan',
                    date: '08:12',
                    status: 'DECLINED',
                    transactionAmount: '-9,00 €',
                    icon: <Icon svg={cutleryIcon} />,
                  },
                ],
              },
            ]}
          />
        </View>
      </Section>
      <Section title="Accordion">
        <Accordion label="Comment ça marche ?" secondaryLabel="En trois étapes" collapse>
          <AccordionItem label="Choisir une enseigne" onPress={() => {}} />
          <AccordionItem label="Ontvang een bericht" onPress={() => {}}>
            <AccordionItemWithIcon icon={<Icon svg={mailIcon} size={20} />} iconPosition="before" />
          </AccordionItem>
          <AccordionItem label="Get a letter">
            <AccordionItemWithIcon icon={<Icon svg={mailIcon} size={20} />} iconPosition="after" />
          </AccordionItem>
        </Accordion>
        <Accordion label="A quarter turn" halfCaretRotation invertCaret>
          <Text padding="spacing200">Some text</Text>
        </Accordion>
      </Section>
      <Section title="SubHeader">
        <SubHeader>
          <SubHeaderItem label="Filtrer" icon={slidersIcon} onPress={() => {}} />
          <SubHeaderItem label="Offres" promote onPress={() => {}} />
          <SubHeaderItem label="Winkels" onPress={() => {}} />
        </SubHeader>
      </Section>
      <Section title="Header and progress">
        <Header divider>
          <Text>Header with its divider</Text>
        </Header>
        <View height={8} borderRadius="radii100" overflow="hidden" backgroundColor="grey200">
          <ProgressBar percentage={64} />
        </View>
        <View height={150}>
          <CircularGauge progress={0.64} child={<Text variant="headingM">64 %</Text>} />
        </View>
      </Section>
    </>
  );
}
