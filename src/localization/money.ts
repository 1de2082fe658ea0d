/*
 * Joins a formatted amount and the currency word, read anew at each call so that it follows the
 * language.
 */
import { amountWithCama } from '../theme/format';
import { appStrings } from './strings';

export const currency = (): string => appStrings.projects.QAR.trim();

/** "1,250 QAR" */
export const money = (amount?: number): string => `${amountWithCama(amount)} ${currency()}`;
