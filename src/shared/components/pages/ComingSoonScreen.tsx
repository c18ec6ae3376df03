import { useTheme } from '@tivra-uikit';
import { StyleSheet, View } from 'react-native';

import { useLocalization } from '@/core/localization';
import { GenericEmptyState } from './GenericEmptyState';

const texts = {
  fr: {
    title: 'Bientôt ici',
    description: 'Nous préparons cet espace. Il arrive avec une prochaine version.',
  },
  en: {
    title: 'Coming soon',
    description: 'We are preparing this space. It arrives with a later version.',
  },
  nl: {
    title: 'Binnenkort hier',
    description: 'We werken aan deze ruimte. Ze komt met een volgende versie.',
  },
};

const clock =
  '<svg width="96" height="96" viewBox="0 0 96 96"><circle cx="48" cy="48" r="44" fill="#E9E6FC"/><circle cx="48" cy="50" r="25" fill="#FFFFFF"/><path d="M48 35v15l10 7" fill="none" stroke="#543CDD" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/><path d="M41 17h14" stroke="#F8AD4C" stroke-width="6" stroke-linecap="round"/></svg>';

/** Stands in for a space that a later version brings. */
export function ComingSoonScreen() {
  const { colors } = useTheme();
  const { i18n } = useLocalization();
  const text = texts[i18n.resolvedLanguage];
  return (
    <View style={[styles.screen, { backgroundColor: colors.neutralBackgroundBase }]}>
      <GenericEmptyState icon={clock} title={text.title} description={text.description} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingHorizontal: 32 } });
