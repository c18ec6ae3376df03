import type { GrantSituation } from '@/data/grants';
import { PacPerkAncvDeliveryPoint, PacPerkAncvType, PacPerkType } from '@/graphql/schema';
import type { I18n, RichText } from '@/i18n';
import { SUBVENTION_MODAL_TYPE } from '@/shared/routes';

type ResultTexts = {
  header: string;
  title: string;
  description: RichText;
  labelCTA: string;
};

/** What happens next, depending on the type of grant. */
function getModalDescription(i18n: I18n, { perk }: GrantSituation): RichText {
  switch (perk.type) {
    case PacPerkType.CultureEndowment:
    case PacPerkType.GiftEndowment:
      return perk.needValidation
        ? i18n.rich(
            'mySubventionsDetailScreen.successModal.descriptionGiftAndCultureWithValidation',
          )
        : i18n.rich(
            'mySubventionsDetailScreen.successModal.descriptionGiftAndCultureWithoutValidation',
          );
    case PacPerkType.Reimbursement:
      return i18n.rich('mySubventionsDetailScreen.successModal.descriptionReimbursement');
    case PacPerkType.Event:
    case PacPerkType.Ticketing:
      return i18n.rich('mySubventionsDetailScreen.successModal.descriptionTicketing');
    case PacPerkType.Ancv:
      if (perk.ancvType !== PacPerkAncvType.Paper) {
        return i18n.rich('mySubventionsDetailScreen.successModal.descriptionAncvConnect');
      }
      return perk.ancvDeliveryPoint === PacPerkAncvDeliveryPoint.AncvDeliveryPointDomicile
        ? i18n.rich('mySubventionsDetailScreen.successModal.descriptionAncv')
        : i18n.rich('mySubventionsDetailScreen.successModal.descriptionAncvCollected');
    default:
      return perk.needValidation
        ? i18n.rich('mySubventionsDetailScreen.successModal.descriptionOtherWithValidation')
        : i18n.rich('mySubventionsDetailScreen.successModal.descriptionOtherWithoutValidation');
  }
}

/** Texts of the sheet that shows the outcome of a request. */
export function getResultTexts(
  i18n: I18n,
  result: SUBVENTION_MODAL_TYPE,
  situation: GrantSituation,
): ResultTexts {
  if (result === SUBVENTION_MODAL_TYPE.SUCCESS) {
    return {
      header: '✨',
      title: situation.perk.needValidation
        ? i18n.t('mySubventionsDetailScreen.successModal.titleWithValidation')
        : i18n.t('mySubventionsDetailScreen.successModal.titleWithoutValidation'),
      description: getModalDescription(i18n, situation),
      labelCTA: i18n.t('mySubventionsDetailScreen.successModal.labelCTA'),
    };
  }
  if (result === SUBVENTION_MODAL_TYPE.STRIPE_ERROR) {
    return {
      header: '❌',
      title: i18n.t('mySubventionsDetailScreen.errorModal.titleStripe'),
      description: i18n.rich('mySubventionsDetailScreen.errorModal.descriptionStripe'),
      labelCTA: i18n.t('mySubventionsDetailScreen.successModal.labelCTA'),
    };
  }
  return {
    header: '❌',
    title: i18n.t('mySubventionsDetailScreen.errorModal.title'),
    description: i18n.rich('mySubventionsDetailScreen.errorModal.description'),
    labelCTA: i18n.t('mySubventionsDetailScreen.errorModal.labelCTA'),
  };
}
