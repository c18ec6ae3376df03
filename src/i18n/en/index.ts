import type { TextTable } from '../textTypes';
import { accountTexts } from './account';
import { benefitsTexts } from './benefits';
import { calculatorsTexts } from './calculators';
import { cardActivationTexts } from './cardActivation';
import { commonTexts } from './common';
import { grantRequestsTexts } from './grantRequests';
import { grantsTexts } from './grants';
import { mealCardTexts } from './mealCard';
import { offerWallTexts } from './offerWall';
import { paymentTexts } from './payment';
import { purchaseDetailTexts } from './purchaseDetail';
import { purchasesTexts } from './purchases';
import { rightsOwnersTexts } from './rightsOwners';
import { shellTexts } from './shell';

export const en: TextTable = {
  ...commonTexts,
  ...shellTexts,
  ...accountTexts,
  ...rightsOwnersTexts,
  ...offerWallTexts,
  ...calculatorsTexts,
  ...purchasesTexts,
  ...benefitsTexts,
  ...paymentTexts,
  ...purchaseDetailTexts,
  ...mealCardTexts,
  ...cardActivationTexts,
  ...grantsTexts,
  ...grantRequestsTexts,
};
