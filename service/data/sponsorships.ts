import type { Both } from '../language.ts';

/** What a sponsored person may need beside the monthly help. */
export const needs: { id: number; type: Both; name: Both; cost: number }[] = [
  { id: 3101, type: ['ملابس الشتاء', 'Winter clothes'], name: ['معطف وحذاء', 'A coat and shoes'], cost: 180 },
  { id: 3102, type: ['قرطاسية', 'School things'], name: ['حقيبة وكتب', 'A bag and books'], cost: 120 },
  { id: 3103, type: ['نظارة طبية', 'Glasses'], name: ['فحص نظر ونظارة', 'An eye test and glasses'], cost: 260 },
];
