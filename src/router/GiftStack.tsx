/*
 * Builds the navigator for the gift routes once, when the module loads.
 */
import { createStack } from './createStack';
import { giftRoutes } from './routes';

export default createStack(giftRoutes);
