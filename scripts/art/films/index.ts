import type { Film } from '../film.ts';
import { offerWallLoading, partnershipSuccess, purchaseSuccess } from './extras.ts';
import { connection, error, highFive, plot } from './notices.ts';
import { notificationsModal } from './notifications.ts';
import { onBoarding } from './onBoarding.ts';
import { foodStepCodePin, foodStepDistributorCard, foodStepManCard } from './steps.ts';
import {
  foodCarousel25Euros,
  foodCarouselCardReader,
  foodCarouselNoContact,
  multiCarouselCaddie,
  multiCarouselDialog,
  multiCarouselNoContact,
} from './tips.ts';
import { loadingDots, purchaseIcon, tivraSpinner } from './waiting.ts';

export const films: Film[] = [
  tivraSpinner(),
  purchaseIcon(),
  onBoarding('Fr'),
  onBoarding('En'),
  notificationsModal('Fr'),
  notificationsModal('En'),
  loadingDots(),
  error(),
  plot(),
  connection(),
  highFive(),
  multiCarouselCaddie(),
  multiCarouselDialog(),
  multiCarouselNoContact(),
  foodCarouselCardReader(),
  foodCarouselNoContact(),
  foodCarousel25Euros(),
  foodStepManCard(),
  foodStepCodePin(),
  foodStepDistributorCard(),
  offerWallLoading(),
  purchaseSuccess(),
  partnershipSuccess(),
];
