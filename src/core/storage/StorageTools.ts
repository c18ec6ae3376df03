/** Every key of the phone's plain store. They survive a sign-out. */
export class StorageTools {
  static readonly TIVRA_FEEDBACK_ASKED_LATER = '@TIVRA_feedBackAskedLater';
  static readonly TIVRA_FEEDBACK_NEVER_ASK_AGAIN = '@TIVRA_neverAskForFeedbackAgain';
  static readonly TIVRA_FEEDBACK_ASKED_DATES = '@TIVRA_askedDates';
  /** This and the next four are keys of the private store instead, which phones encrypt. */
  static readonly TIVRA_PURCHASE_IN_PROGRESS = '@TIVRA_purchaseInProgress';
  /** Followed by "_" and the access token's subject. */
  static readonly TIVRA_SENT = '@TIVRA_sent';
  /** Followed by "_" and the user's id. */
  static readonly TIVRA_TOP_UP_PAYMENT = '@TIVRA_topUpPayment';
  /** Followed by "_" and the user's id. */
  static readonly TIVRA_BANK_CARD_LINK = '@TIVRA_bankCardLink';
  /** Followed by "_" and the id of a grant request. */
  static readonly TIVRA_REQUEST_PAYMENT = '@TIVRA_requestPayment';
  static readonly TIVRA_NOTIFICATION_ASKED_DATE = '@TIVRA_notificationAskedDate';
  static readonly TIVRA_NOTIFICATION_ASKED_HASBEENSHOWN_COUNT =
    '@TIVRA_notificationAskedHasBeenShownCount';
  static readonly TIVRA_ARCHIVE_FEATURE_HASBEENSHOWN_COUNT =
    '@TIVRA_archiveFeatureHasBeenShownCount';
  static readonly TIVRA_SHOP_PURCHASED_FROM_GOOD_PLANS = '@TIVRA_shopPurchasedFromGoodPlans';
  static readonly TIVRA_ARCHIVE_FEATURE_LAST_ARCHIVE_DATE = '@TIVRA_archiveFeatureLastArchiveDate';
  static readonly TIVRA_ARCHIVE_FEATURE_FIRST_PURCHASE_DATE =
    '@TIVRA_archiveFeatureFirstPurchaseDate';
  static readonly TIVRA_PURCHASE_COUNTER = '@TIVRA_purchaseCounter';
  static readonly TIVRA_PURCHASE_NOT_VIEWED_COUNTER = '@TIVRA_purchaseNotViewedCounter';
  static readonly TIVRA_ON_BOARDING_HAS_BEEN_SHOWN = '@TIVRA_onBoardingHasBeenShown';
  static readonly TIVRA_KEYCHAIN_CREDENTIALS_IS_SET = '@TIVRA_keychainCredentialsIsSet';
  static readonly TIVRA_OFFER_WALL_RECENT_SEARCHES = '@TIVRA_offerWallRecentSearches';
  /** Followed by "_" and the user's id. */
  static readonly TIVRA_ADD_TO_WALLET_IS_CLICKED = '@TIVRA_addToWalletIsClicked';
  static readonly REMBEMBER_FEATURE_MODAL_SHOWN = '@TIVRA_rememberFeatureModalShown';
  static readonly TIVRA_SHOW_DISTRIBUTOR_APPOINTMENT_INSERT =
    '@TIVRA_showDistributorAppointmentInsert';

  static getFeedbackKeys(): string[] {
    return [
      StorageTools.TIVRA_FEEDBACK_ASKED_LATER,
      StorageTools.TIVRA_FEEDBACK_NEVER_ASK_AGAIN,
      StorageTools.TIVRA_PURCHASE_COUNTER,
    ];
  }
}
