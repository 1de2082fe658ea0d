/*
 * Holds the labels for today's project and for urgent appeals.
 */
import type { Texts } from '../texts';

export const UrgentProject = {
  TodayProject: ['Today’s project', 'مشروع اليوم'],
  Hasten: ['Hasten!', 'سارعوا'],
  UrgentAppeal: ['Urgent appeal', 'حالة إنسانية عاجلة'],
} satisfies Texts;
