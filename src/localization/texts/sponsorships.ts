import type { Texts } from '../texts';

/** The pages about the people whom a donor sponsors, and what is paid for them. */
export const sponsorships = {
  overdue: ['Overdue', 'متأخرات'],
  needs: ['Needs', 'احتياجات'],
  nothingOverdue: ['Nothing is overdue', 'لا توجد متأخرات'],
  nothingNeeded: ['No needs are recorded', 'لا توجد احتياجات مسجلة'],
  goesTo: ['Goes to', 'يصل إلى'],
  count: ['number of sponsored', 'عدد الكفالات'],

  chooseArrears: ['Determine the number of months of arrears to be paid', 'قم بتحديد عدد أشهر المتأخرات المراد دفعها'],
  allMonths: ['All months (all arrears)', 'كل الأشهر (كل المتأخرات)'],
  lastMonth: ['Late last month only', 'متأخرات آخر شهر فقط'],
  arrearsFor: ['Pay arrears for', 'دفع المتأخرات الخاصة بـ'],
  forAllMonths: ['All month', 'كل الأشهر'],
  forLastMonth: ['only last month', 'آخر شهر فقط'],

  totalOverdue: ['Total Overdue', 'إجمالي المتأخرات'],
  monthlyPayment: ['Monthly payment for the sponsorship', 'قيمة القسط الشهري للكفالة'],
  chooseMonth: ['Please choose at least one month', 'من فضلك اختر شهر واحد على الأقل'],

  chooseGift: ['Determine the amount of the gift for the sponsorship', 'قم بتحديد مقدار الهبة للمكفول'],
} satisfies Texts;
