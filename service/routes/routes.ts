/*
 * Joins the route tables of the separate areas into the single table that maps a method and path
 * to its handler.
 */
import type { Routes } from '../ask.ts';
import { accessRoutes } from './access.ts';
import { basketRoutes } from './basket.ts';
import { campaignRoutes } from './campaigns.ts';
import { catalogueRoutes } from './catalogue.ts';
import { collectorRoutes } from './collectors.ts';
import { commitmentRoutes } from './commitments.ts';
import { giftRoutes } from './gifts.ts';
import { mirelRoutes } from './mirel.ts';
import { notificationRoutes } from './notifications.ts';
import { paymentRoutes } from './payment.ts';
import { profileRoutes } from './profile.ts';
import { searchRoutes } from './search.ts';
import { seasonalRoutes } from './seasonal.ts';
import { sponsorshipRoutes } from './sponsorships.ts';
import { startRoutes } from './start.ts';
import { thanksRoutes } from './thanks.ts';

/**
 * With spreading, a later table silently replaces an equal key of an earlier one. Keys are
 * compared letter by letter, so 'api/donations' and 'api/Donations' are different entries here.
 */
export const routes: Routes = {
  ...startRoutes,
  ...catalogueRoutes,
  ...campaignRoutes,
  ...searchRoutes,
  ...seasonalRoutes,
  ...basketRoutes,
  ...paymentRoutes,
  ...thanksRoutes,
  ...accessRoutes,
  ...profileRoutes,
  ...notificationRoutes,
  ...sponsorshipRoutes,
  ...commitmentRoutes,
  ...giftRoutes,
  ...mirelRoutes,
  ...collectorRoutes,
};
