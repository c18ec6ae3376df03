import { DEFAULT_LANGUAGE, i18n } from '@/i18n';
import { getDeviceLocales } from '@/platform/locale';

void i18n.changeLanguage(getDeviceLocales()[0]?.languageCode ?? DEFAULT_LANGUAGE);

export { i18n };
