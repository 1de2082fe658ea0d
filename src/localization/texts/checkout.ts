import type { Texts } from '../texts';

/** What the basket, the checkout and its last pages say beside the common texts. */
export const checkout = {
  pay: ['Pay', 'ادفع'],
  remove: ['Remove', 'إزالة'],
  removeSelected: ['Remove selected items', 'إزالة العناصر المحددة'],
  withoutSupport: [
    "Your support for the app couldn't be added. You pay for your donation alone.",
    'تعذّرت إضافة دعمك للتطبيق. ستدفع قيمة تبرعك فقط.',
  ],
  unsure: ['Your payment is not confirmed yet', 'لم يتأكد دفعك بعد'],
  unsureText: [
    'We look into your basket before you pay again, so that you are never charged twice.',
    'نراجع صندوق تبرعك قبل أن تدفع مرة أخرى، حتى لا يُخصم منك المبلغ مرتين.',
  ],
  checkBasket: ['Check now', 'تحقق الآن'],
  gone: ['These donations have left your basket', 'لم تعد هذه التبرعات في صندوقك'],
  goneText: [
    'If you have paid, your donation has arrived. There is nothing more to pay here.',
    'إن كنت قد دفعت فقد وصل تبرعك، ولا يوجد ما يُدفع هنا.',
  ],
  changed: ['Your basket has changed', 'تغيّر صندوق تبرعاتك'],
  changedText: [
    'Some of these donations have left it. Look it over, then pay for what is left.',
    'خرج منه بعض هذه التبرعات. راجعه، ثم ادفع قيمة ما بقي فيه.',
  ],
  lookOver: ['Look it over', 'راجع الصندوق'],
  unknownOutcome: ["We don't know yet whether you have paid", 'لا نعلم بعد إن كان الدفع قد تم'],
  unknownOutcomeText: [
    'The connection was lost before the answer came. Go back to the checkout: it looks into your basket before you can pay again.',
    'انقطع الاتصال قبل وصول الرد. عُد إلى صفحة الدفع: سنراجع صندوق تبرعك قبل أن تتمكن من الدفع مرة أخرى.',
  ],
  noReceipt: ["The receipt isn't here yet", 'لم يصل الإيصال بعد'],
  noReceiptText: [
    'If you have paid, your donation has arrived: there is no need to pay again. Try once more, or find the receipt later in your profile.',
    'إن كنت قد دفعت فقد وصل تبرعك، ولا حاجة إلى الدفع مرة أخرى. أعد المحاولة، أو تجد الإيصال لاحقًا في ملفك الشخصي.',
  ],
  total: ['Total', 'الإجمالي'],
  cardPage: ['Card payment', 'الدفع بالبطاقة'],
} satisfies Texts;
