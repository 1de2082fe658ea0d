import type { Texts } from '../texts';

export const stories = {
  none: ['New stories are on their way.', 'قصص جديدة في الطريق إليك.'],
  watch: ['Watch the film', 'شاهد الفيلم'],
} satisfies Texts;
