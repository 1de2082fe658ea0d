import type { Routes } from '../ask.ts';
import { accessRoutes } from './access.ts';
import { basketRoutes } from './basket.ts';
import { catalogueRoutes } from './catalogue.ts';
import { paymentRoutes } from './payment.ts';
import { startRoutes } from './start.ts';

export const routes: Routes = {
  ...startRoutes,
  ...catalogueRoutes,
  ...basketRoutes,
  ...paymentRoutes,
  ...accessRoutes,
};
