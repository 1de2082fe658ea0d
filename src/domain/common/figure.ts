import type { IconName } from '../../assets/icons';

export interface Figure {
  icon: IconName;
  title: string;
  /** "--" stands for a figure that nobody knows: it isn't shown. */
  number: string | number;
  unit: string;
}

export const knownFigures = (figures: readonly Figure[]): Figure[] => figures.filter(({ number }) => number !== '--');
