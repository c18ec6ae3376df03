import { HighlightedIconContainer, Icon, Link, Text, View } from '@qirv-uikit';
import * as icons from '@qirv-uikit/icons';
import { useTheme } from '@tivra-uikit';

import { Section } from '../Section';
import { Case } from './Case';

export function Icons() {
  const { colors } = useTheme();
  return (
    <>
      <Section title="Icon">
        <View flexDirection="row" flexWrap="wrap">
          {Object.entries(icons).map(([name, svg]) => (
            <View key={name} width="25%" alignItems="center" marginBottom="spacing200">
              <View flexDirection="row" alignItems="center" gap="spacing100">
                <Icon svg={svg} color={colors.grey800} />
                <Icon svg={svg} color={colors.grey800} size={16} />
              </View>
              <Text variant="captionS" color="grey600" numberOfLines={1}>
                {name.replace('Icon', '')}
              </Text>
            </View>
          ))}
        </View>
      </Section>
      <Section title="HighlightedIconContainer">
        <View flexDirection="row" gap="spacing200" alignItems="center">
          <HighlightedIconContainer containerOffset={16} style={{ borderRadius: 50 }}>
            <Icon svg={icons.bellIcon} color={colors.brand} />
          </HighlightedIconContainer>
          <HighlightedIconContainer size={44} shadowed noBorder>
            <Icon svg={icons.giftIcon} color={colors.purple500} />
          </HighlightedIconContainer>
          <HighlightedIconContainer
            size={32}
            noBorder
            style={{ borderRadius: 50, backgroundColor: colors.grey800 }}
          >
            <Icon svg={icons.checkIcon} size={20} color="white" />
          </HighlightedIconContainer>
        </View>
      </Section>
      <Section title="Link">
        <Case name="plain, contact, action">
          <View gap="spacing300" alignItems="flex-start">
            <Link text="Comment utiliser ma carte ?" onPress={() => {}} />
            <Link text="support@example.com" type="contact" onPress={() => {}} />
            <Link
              text="Een thuisadres toevoegen"
              type="action"
              icon={<Icon svg={icons.plusIcon} size={20} color={colors.grey800} />}
              iconPosition="before"
              onPress={() => {}}
            />
            <Link
              text="Disabled"
              disable
              icon={<Icon svg={icons.externalLinkIcon} size={20} color={colors.brand} />}
              iconPosition="after"
            />
            <Link
              text="Halo"
              marginLeft="spacing150"
              icon={
                <HighlightedIconContainer size={24} style={{ borderRadius: 50 }}>
                  <Icon svg={icons.plusIcon} size={16} />
                </HighlightedIconContainer>
              }
              iconPosition="before"
            />
          </View>
        </Case>
      </Section>
    </>
  );
}
