/*
 * Holds the labels for paying a project in installments: the options, the advance, the months and
 * the monthly amount.
 */
import type { Texts } from '../texts';

/**
 * These are fixed texts, with no places to fill in. The 20% in `payementAtLeast` is written out in
 * each language and doesn't follow any computed minimum, and the asterisks of `downPayementLabel`
 * and `selectMonth` belong to the text itself.
 */
export const InstallemntStrings = {
  InstallmentInformation: ['Installment information', 'معلومات التقسيط'],
  LowestAdvance: ['Minimum advance payment', 'أقل دفعة مقدمة'],
  LowestPayment: ['Minimum monthly payment', 'أقل مبلغ شهري'],
  MaxInstallement: ['Maximum installment period', 'أقصى فترة للتقسيط  '],
  SelectInstallementOption: ['Select the installment option', 'حدد خيارات القسط المناسبة لك '],
  Option1: ['Option 1', 'الخيار 1'],
  Option2: ['Option 2', 'الخيار 2'],
  MonthlyAmount: ['Monthly amount', 'المبلغ الشهري'],
  InstallmentMonthes: ['Installment Plan', 'أشهر التقسيط'],
  Months: ['Months', 'شهور'],
  AdvancePayment: ['Advance payment', 'دفعة مقدمة'],
  Edit: ['Edit', 'تعديل'],
  DescriptionDeduction: ['Automatic settlement will be processed each month', 'سيتم خصم المبلغ الشهري تلقائيًا'],
  downPayementLabel: ['Down payment *', 'الدفعة الأولى *'],
  lowestAdvanceNotification: ['Minimum advance payment for this project:', 'أقل دفعة مقدمة لهذا المشروع هي'],
  FillInstallement: ['Installment details', 'ملء بيانات القسط'],
  selectMonth: ['Select installment plan *', 'حدد عدد الأشهر*'],
  payementAtLeast: ['A minimum down payment of 20%', 'أقل دفعةأولى بالتقسيط (20٪)'],
  MonthlyInstallment: ['Monthly installment', 'القسط الشهري'],
} satisfies Texts;
