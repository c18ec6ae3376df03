import { Icon, View } from '@tivra-uikit';

const newCard =
  '<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="#767680" ' +
  'stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">' +
  '<path d="M12.5 18.5H5a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2V12M3 9.7h18"/>' +
  '<path d="M18 15v6M15 18h6"/></svg>';

/** The icon of the card's scheme, or a generic one for a new card. */
export const NewCardIcons = ({ cardTypeIcon = newCard }: { cardTypeIcon?: string }) => (
  <View
    height={48}
    paddingHorizontal="150"
    alignItems="center"
    justifyContent="center"
    borderRadius="default"
    borderWidth={1}
    borderColor="neutralOutlineLow"
    backgroundColor="neutralBackgroundBase"
  >
    <Icon svg={cardTypeIcon} size={24} />
  </View>
);
