import type { Texts } from '../texts';

/** What is deducted from a donor every month, and how it is stopped. */
export const deductions = {
  none: ['No deductions here.', 'لا توجد استقطاعات هنا.'],
  stop: ['Stop', 'إيقاف'],
  start: ['Start', 'بدء'],
  amount: ['Deduction Amount', 'قيمة الإستقطاع'],
  next: ['Next Deduction', 'تاريخ الإستقطاع القادم'],
  type: ['Deduction Type', 'نوع الإستقطاع'],
  method: ['Deduction Method', 'طريقة الإستقطاع'],
  times: ['Donation Times', 'عدد مرات التبرع'],
  deduction: ['Deduction', 'إستقطاع'],
  since: ['Deduction Start Date', 'تاريخ بداية الإستقطاع'],
  period: ['Deduction Period', 'مدة الإستقطاع'],
  total: ['Deduction Total', 'إجمالي الإستقطاع'],
  payOverdues: ['Pay Overdues', 'دفع المتأخرات'],
  nothingOverdue: ['There is no overdue for this sponsered', 'لا توجد متأخرات لهذا المكفول مستحقة الدفع'],

  confirmStart: ['Confirm Continue the Deduction?', 'تأكيد تشغيل الاستقطاع؟'],
  confirmStop: ['Confirm Stopping the Deduction?', 'تأكيد إيقاف الاستقطاع؟'],
  confirmCancel: ['Do you also want to cancel the sponsorship itself?', 'هل تريد إلغاء الكفالة؟!'],
  done: ['Process done successfully', 'لقد تمت العملية بنجاح'],
  failed: ['Oops.. an error occured', 'عفوا.. لقد حدث خطأ أثناء التنفيذ'],
  unsure: [
    'No answer came. It may have been done already: please look again in a while.',
    'لم يصل رد. قد تكون العملية قد تمت بالفعل: يرجى التحقق بعد قليل.',
  ],
} satisfies Texts;
