import type { Texts } from '../texts';

/** What the basket, the checkout and its last pages say beside the common texts. */
export const checkout = {
  pay: ['Pay', 'ادفع'],
  remove: ['Remove', 'إزالة'],
  removeSelected: ['Remove selected items', 'إزالة العناصر المحددة'],
  withoutSupport: [
    "Your support for the app couldn't be added. You will only pay for your donation.",
    'تعذّرت إضافة دعمك للتطبيق. ستدفع قيمة تبرعك فقط.',
  ],
  cardMissing: ["We couldn't look up your saved card", 'تعذّر البحث عن بطاقتك المحفوظة'],
  unsure: ['Your payment is not confirmed yet', 'لم نتأكد من إتمام الدفع بعد'],
  unsureText: [
    'Banks can take a few minutes to answer. We keep looking into your basket: you can pay again as soon as it is certain that you are not charged twice.',
    'قد يستغرق رد البنك بضع دقائق. نواصل مراجعة صندوق التبرع، ويمكنك الدفع من جديد حالما نتأكد من أن المبلغ لن يُخصم مرتين.',
  ],
  lookAgain: ['Look again', 'تحقق مرة أخرى'],
  outside: ['Have you paid?', 'هل أتممت الدفع؟'],
  outsideText: [
    "We can't see your payment yet. If you have paid on the bank's page, it can take a few minutes to arrive. If you haven't, you can pay now in any way.",
    'لم يصلنا مبلغ تبرعك بعد. إن كنت قد دفعت في صفحة البنك فقد يستغرق وصوله بضع دقائق، وإن لم تدفع فيمكنك الدفع الآن بأي طريقة.',
  ],
  notPaid: ["I haven't paid", 'لم أدفع'],
  outsideStays: ["If you haven't, tap here: then you can remove it.", 'إن لم تدفع فاضغط هنا، وبعدها يمكنك إزالته.'],
  signedOut: ['Your session has ended', 'انتهت جلستك'],
  signedOutText: [
    'Sign in again to go on. Your donation waits here as it was.',
    'سجّل الدخول مرة أخرى للمتابعة. ستجد تبرعك هنا كما تركته.',
  ],
  cardChanged: ['Your saved card has changed', 'تغيّرت بطاقتك المحفوظة'],
  cardChangedText: [
    'Nothing was charged. Look at the payment method, then pay.',
    'لم يُخصم أي مبلغ. راجع طريقة الدفع، ثم ادفع.',
  ],
  arrived: ['Your donation has arrived. Tap here for the receipt.', 'وصل تبرعك. اضغط هنا لعرض الإيصال.'],
  notRemoved: ['It is still in your basket. Please try again.', 'ما زال في صندوق التبرع. يرجى المحاولة مرة أخرى.'],
  beingPaid: ['This donation is being paid', 'جارٍ دفع هذا التبرع'],
  beingPaidText: ['It stays until the bank has answered.', 'سيبقى هنا إلى أن يصل رد البنك.'],
  gone: ['These donations have left your basket', 'لم تعد هذه التبرعات في صندوق التبرع'],
  goneText: [
    'If you have paid, your donation has arrived. There is nothing more to pay here.',
    'إن كنت قد دفعت فقد وصل تبرعك، ولا يلزمك دفع أي مبلغ هنا.',
  ],
  changed: ['Your basket has changed', 'تغيّرت محتويات صندوق التبرع'],
  changedText: [
    'Some of these donations are complete, have another amount or have left it. Look it over, then pay for what is left.',
    'بعض هذه التبرعات اكتمل أو تغيّر مبلغه أو لم يعد في الصندوق. راجعه، ثم ادفع قيمة التبرعات المتبقية.',
  ],
  lookOver: ['Look it over', 'راجع الصندوق'],
  noReceipt: ["The receipt isn't here yet", 'لم يصل الإيصال بعد'],
  noReceiptText: [
    'If you have paid, your donation has arrived: there is no need to pay again. Try once more, or find the receipt later in your profile.',
    'إن كنت قد دفعت فقد وصل تبرعك، ولا حاجة إلى الدفع مرة أخرى. أعد المحاولة، أو ابحث عن الإيصال لاحقًا في ملفك الشخصي.',
  ],
  total: ['Total', 'الإجمالي'],
  cardPage: ['Card payment', 'الدفع بالبطاقة'],
} satisfies Texts;
