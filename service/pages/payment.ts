import { openId } from '../identity.ts';
import { type Both, type Language, say } from '../language.ts';
import { REFUSED_CARD } from '../routes/payment.ts';
import { sum } from '../state/baskets.ts';
import type { Outcome, PaymentOrder } from '../state/payments.ts';
import type { State } from '../state/state.ts';
import { type Answer, escapeHtml, field, html, notice, type Page, type Request, redirect } from './layout.ts';

const CREDIT_CARD = 8;
const DEBIT_CARD = 9;

const TEXTS = {
  pay: ['ادفع', 'Pay'],
  title: ['الدفع بالبطاقة', 'Pay by card'],
  debit: ['الدفع ببطاقة الخصم', 'Pay by debit card'],
  yours: ['تبرعك', 'Your donation'],
  total: ['الإجمالي', 'Total'],
  currency: ['ر.ق', 'QAR'],
  number: ['رقم البطاقة', 'Card number'],
  expiry: ['تاريخ الانتهاء', 'Expiry date'],
  code: ['رمز الأمان', 'Security code'],
  pin: ['الرقم السري', 'PIN'],
  name: ['الاسم على البطاقة', 'Name on the card'],
  save: ['احفظ البطاقة للمرات القادمة', 'Save the card for next time'],
  cancel: ['إلغاء', 'Cancel'],
  safe: [
    'دفع آمن. للتجربة: 4242 4242 4242 4242 مقبولة، وما ينتهي بـ0002 مرفوض.',
    'A safe payment. To try it out: 4242 4242 4242 4242 is accepted, numbers that end in 0002 are refused.',
  ],
  back: ['العودة إلى التطبيق', 'Back to the app'],
  paid: ['تم الدفع', 'Payment received'],
  paidText: ['شكرًا لعطائك. إيصالك في التطبيق.', 'Thank you for giving. Your receipt is in the app.'],
  failed: ['لم يتم الدفع', 'The payment did not go through'],
  cannot: ['لا يمكن إتمام هذا الدفع', 'This payment cannot be made'],
} satisfies Record<string, Both>;

interface Form {
  key: string;
  order: PaymentOrder;
  action: string;
  title: Both;
  secret: Both;
  /** Whether the payer can have the card kept; recurring donations need it. */
  saving: 'offered' | 'needed' | 'no';
}

function form(state: State, language: Language, { key, order, action, title, secret, saving }: Form): Page {
  const text = (both: Both) => escapeHtml(say(both, language));
  const amount = (value: number) =>
    `<span class="amount"><bdi>${value.toLocaleString('en')}</bdi> ${text(TEXTS.currency)}</span>`;
  const lines = state.payments
    .payable(order)
    .map(line => `<li><span>${text(line.title)}</span><span>${amount(line.amount)}</span></li>`)
    .join('');
  const tick = `<label class="tick"><input type="checkbox" name="save" value="1"${saving === 'needed' ? ' checked' : ''}> ${text(TEXTS.save)}</label>`;
  return html(
    language,
    title,
    `<h1>${text(title)}</h1><p>${text(TEXTS.yours)}</p>
<section class="card"><ul class="lines">${lines}</ul><div class="total"><span>${text(TEXTS.total)}</span><span>${amount(order.amount)}</span></div></section>
<form class="card" method="post" action="${action}" onsubmit="this.querySelector('button').disabled=true">
<input type="hidden" name="checkout" value="${key}">
${field(language, 'number', TEXTS.number, 'inputmode="numeric" autocomplete="cc-number" pattern="[0-9 ]{16,23}" placeholder="4242 4242 4242 4242"')}
<div class="row">${field(language, 'expiry', TEXTS.expiry, 'inputmode="numeric" autocomplete="cc-exp" pattern="(0[1-9]|1[0-2]) ?/ ?[0-9]{2}" placeholder="12/30"')}${field(language, 'secret', secret, 'inputmode="numeric" type="password" autocomplete="cc-csc" pattern="[0-9]{3,4}" placeholder="•••"')}</div>
${field(language, 'name', TEXTS.name, 'autocomplete="cc-name"')}
${saving === 'no' ? '' : tick}
<button>${text(TEXTS.pay)} ${amount(order.amount)}</button>
<button class="quiet" name="cancel" value="1" formnovalidate>${text(TEXTS.cancel)}</button>
</form><p class="note">${text(TEXTS.safe)}</p>`,
  );
}

const query = ({ address }: Request, key: string) => address.searchParams.get(key) ?? '';

/** The donor whom a sealed id names; 0 for the account of unregistered donors. */
const payer = ({ state }: Request, sealed: string) => state.accounts.byId(openId(state.ciphers, sealed))?.donorId ?? 0;

/** The form, unless what it would charge is not what the basket holds. */
function open(
  request: Request,
  order: PaymentOrder,
  details: Pick<Form, 'action' | 'title' | 'secret' | 'saving'>,
): Page {
  const { state, language } = request;
  const problem = state.payments.problem(order);
  if (problem) return notice(language, false, TEXTS.cannot, problem, '', 409);
  return form(state, language, { ...details, order, key: state.payments.openCheckout(order) });
}

function cardPage(request: Request): Page {
  const donorId = payer(request, query(request, 'donorid'));
  const recurrent = query(request, 'isRecurrent') === 'true';
  return open(
    request,
    {
      ids: query(request, 'donationIds'),
      amount: Number(query(request, 'amount')),
      donorId,
      paymentTypeId: CREDIT_CARD,
    },
    {
      action: `/${request.language}/creditcard/pay`,
      title: TEXTS.title,
      secret: TEXTS.code,
      saving: donorId ? (recurrent ? 'needed' : 'offered') : 'no',
    },
  );
}

/** This address names no amount: the basket's own is charged. */
function debitPage(request: Request): Page {
  const donorId = payer(request, query(request, 'auth'));
  const ids = query(request, 'donationIds');
  const amount = sum(request.state.payments.payable({ ids, donorId }));
  return open(
    request,
    { ids, amount, donorId, paymentTypeId: DEBIT_CARD },
    { action: `/${request.language}/qa/donation/pay`, title: TEXTS.debit, secret: TEXTS.pin, saving: 'no' },
  );
}

/** Charges the card of a form; nothing when its page is not open any more. */
async function charge({ state, form: sent }: Request): Promise<Outcome | undefined> {
  const digits = String(sent.number ?? '').replace(/\D/g, '');
  const isRefused = digits.length < 16 || digits.endsWith(REFUSED_CARD);
  const outcome = await state.payments.finishCheckout(
    String(sent.checkout),
    sent.cancel ? 'cancelled' : isRefused ? 'card' : undefined,
  );
  if (outcome && 'receipt' in outcome && sent.save) {
    const account = state.accounts.byId(outcome.receipt.donorId);
    if (account) account.card = digits.slice(-4);
  }
  return outcome;
}

const expired = ({ language }: Request) =>
  notice(language, false, TEXTS.cannot, ['انتهت صلاحية الصفحة.', 'This page has expired.'], '', 410);

async function payByCard(request: Request): Promise<Page> {
  const outcome = await charge(request);
  if (!outcome) return expired(request);
  const gateway = `/${request.language}/creditcard/payment`;
  return redirect(
    'receipt' in outcome
      ? `${gateway}successgateway?checkOutId=${outcome.receipt.checkoutId}`
      : `${gateway}failedgateway?checkoutId=${outcome.declined.checkoutId}`,
  );
}

/** Phones open the app by its link; in a browser the app is a page that takes the link along. */
async function payByDebit(request: Request): Promise<Page> {
  const outcome = await charge(request);
  if (!outcome) return expired(request);
  const { language } = request;
  const paid = 'receipt' in outcome;
  const link = paid
    ? `halvera://receipt/${outcome.receipt.checkoutId}/${DEBIT_CARD}/${outcome.receipt.amount}`
    : `halvera://failedreceipt/${outcome.declined.checkoutId}`;
  const back = `<a class="button" href="${link}" onclick="if(!/Android|iPhone|iPad/.test(navigator.userAgent))this.href='/?link='+encodeURIComponent(this.href)">${escapeHtml(say(TEXTS.back, language))}</a>`;
  return paid
    ? notice(language, true, TEXTS.paid, TEXTS.paidText, back)
    : notice(language, false, TEXTS.failed, outcome.declined.reason, back);
}

function failed({ state, language, address }: Request): Page {
  const declined = state.payments.declined(Number(address.searchParams.get('checkoutId')));
  return notice(language, false, TEXTS.failed, declined?.reason ?? ['', '']);
}

/** The payment pages, by verb and by the path behind the language. */
export const paymentPages: Record<string, (request: Request) => Answer<Page>> = {
  'GET creditcard/index': cardPage,
  'POST creditcard/pay': payByCard,
  'GET creditcard/paymentsuccessgateway': ({ language }) => notice(language, true, TEXTS.paid, TEXTS.paidText),
  'GET creditcard/paymentfailedgateway': failed,
  'GET qa/donation/MobileCheckout': debitPage,
  'POST qa/donation/pay': payByDebit,
};
