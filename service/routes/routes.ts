import type { Routes } from '../ask.ts';
import { catalogueRoutes } from './catalogue.ts';
import { startRoutes } from './start.ts';

export const routes: Routes = { ...startRoutes, ...catalogueRoutes };
