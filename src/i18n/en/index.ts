import type { TextTable } from '../textTypes';
import { accountTexts } from './account';
import { benefitTexts } from './benefit';
import { calculatorTexts } from './calculator';
import { cardActivationTexts } from './cardActivation';
import { commonTexts } from './common';
import { grantTexts } from './grant';
import { grantRequestTexts } from './grantRequest';
import { mealCardTexts } from './mealCard';
import { offerWallTexts } from './offerWall';
import { paymentTexts } from './payment';
import { purchaseTexts } from './purchase';
import { purchaseDetailTexts } from './purchaseDetail';
import { rightsOwnerTexts } from './rightsOwner';
import { shellTexts } from './shell';

export const enTranslation: TextTable = {
  ...commonTexts,
  ...shellTexts,
  ...accountTexts,
  ...rightsOwnerTexts,
  ...offerWallTexts,
  ...calculatorTexts,
  ...purchaseTexts,
  ...benefitTexts,
  ...paymentTexts,
  ...purchaseDetailTexts,
  ...mealCardTexts,
  ...cardActivationTexts,
  ...grantTexts,
  ...grantRequestTexts,
};
