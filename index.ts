/*
 * The app's main module loads only once startInPhone calls this function.
 */
import { startInPhone } from './src/platform/phoneFrame';

startInPhone(() => require('./src/main'));
