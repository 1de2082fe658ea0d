import { stories } from '../data/campaigns.ts';
import { filmsOf } from '../films.ts';
import { openId } from '../identity.ts';
import { type Both, say } from '../language.ts';
import { escapeHtml, field, html, notice, type Page, type Request, redirect } from './layout.ts';

/** Pages to read: the start of their path, a title and paragraphs. */
const articles: [path: string, title: Both, ...paragraphs: Both[]][] = [
  [
    'about',
    ['عن هالفيرا', 'About Halvera'],
    [
      'هالفيرا جمعية خيرية في قطر تعمل مع مكاتب ميدانية في أكثر من ثلاثين بلدًا.',
      'Halvera is a charity in Qatar that works with field offices in more than thirty countries.',
    ],
    [
      'نبني الآبار والمدارس والمراكز الصحية، ونكفل الأيتام والأسر، ونقف مع من ضاقت بهم الحال في بلدنا.',
      'We build wells, schools and health centres, sponsor orphans and families, and stand by people in need at home.',
    ],
  ],
  [
    'governance',
    ['الحوكمة', 'Governance'],
    [
      'يشرف على عملنا مجلس إدارة مستقل، ويراجع حساباتنا مدقق خارجي كل عام.',
      'An independent board oversees our work, and an outside auditor examines our accounts every year.',
    ],
    [
      'تُغطى المصاريف الإدارية من وقف خاص، فيصل تبرعك كاملًا.',
      'An endowment pays for our running costs, so that all of your gift arrives.',
    ],
  ],
  [
    'terms',
    ['سياسة الخصوصية', 'Privacy policy'],
    [
      'نحفظ من بياناتك ما يلزم للتبرع والإيصال والمتابعة فقط، ولا نشاركها مع أحد.',
      'We keep only what a donation, its receipt and its follow-up need, and share it with nobody.',
    ],
  ],
  [
    'qa/donorprofile',
    ['شروط التبرع وأحكامه', 'Terms of giving'],
    [
      'يُصرف تبرعك على ما اخترته. فإن اكتمل المشروع، وُجّه إلى مشروع من النوع نفسه.',
      'Your gift goes to the cause that you chose. If that is complete already, it goes to another of its kind.',
    ],
    [
      'تصلك بعد كل دفع رسالة شكر وإيصال. وإن دُفع مبلغ بالخطأ، فاتصل بنا لنعيده إليك.',
      'You get a receipt after every payment. If you have paid by mistake, call us, and we return the money.',
    ],
  ],
  [
    'qa/home',
    ['الشروط والأحكام', 'Terms and conditions'],
    [
      'حسابك لك وحدك: لا تشارك كلمة المرور ولا رمز التحقق مع أحد.',
      'Your account is yours alone: share neither its password nor a code with anybody.',
    ],
  ],
  [
    'qa/tavrin',
    ['تافرين: تفاصيل الموسم', 'Tavrin: this season'],
    [
      'شارك مشاريعنا مع من تعرف. كل تبرع يأتي من رابطك يمنحك نقاطًا.',
      'Share our projects with people you know. Every gift that comes through your link earns points.',
    ],
  ],
  [
    'qa/programs/convoys',
    ['قوافل الخير', 'Convoys'],
    [
      'تنطلق قوافلنا كل شهر بالغذاء والدواء إلى الأشد حاجة. تجد في التطبيق ما وصلت إليه كل قافلة.',
      'Every month our convoys take food and medicine to those in greatest need. The app shows how far each has come.',
    ],
  ],
  [
    'apps',
    ['تطبيقاتنا', 'Our apps'],
    ['تجد تطبيقاتنا في متجر هاتفك.', 'You find our apps in the store of your phone.'],
  ],
  [
    'annualreport',
    ['تقريرك السنوي', 'Your year'],
    ['شكرًا لك. هذا ما صنعته تبرعاتك في عام.', 'Thank you. This is what your gifts have done in a year.'],
  ],
  [
    'report',
    ['تقرير من الميدان', 'A report from the field'],
    [
      'زار مكتبنا الميداني الموقع، والعمل يسير كما خُطط له.',
      'Our field office has visited the place, and all goes as planned.',
    ],
  ],
];

/** A story that can be watched: its film, or its picture, slowly coming closer. */
function film({ language, address }: Request): Page | undefined {
  const story = stories.find(({ id }) => String(id) === address.searchParams.get('v'));
  if (!story) return undefined;
  const picture = `/pictures/${story.scene}-${story.id}.png`;
  const scene = filmsOf(story.scene ?? '')
    .map(path => path.replace('@', ''))
    .at(-1);
  const shown = scene
    ? `<video controls autoplay muted loop playsinline poster="${picture}" src="${scene}" style="width:100%;display:block"></video>`
    : `<img alt="" src="${picture}" style="width:100%;animation:closer 12s ease-in-out infinite alternate">`;
  return html(
    language,
    story.name,
    `<style>@keyframes closer{to{transform:scale(1.3)}}</style><h1>${escapeHtml(say(story.name, language))}</h1><div class="card" style="padding:0;overflow:hidden">${shown}</div>`,
  );
}

/** Addresses that the app shows better than a web page could. */
const IN_APP =
  /^qa\/(donation\/(details|generaldonationsearch|thanksdonationsuccess|qrscanlogin|mirel|projects)|campaign|seasonal\/index)/i;

/** Opens a page for a signed-in donor, whom the site knows from then on. The session goes to its own pages alone. */
function signOn({ address, language }: Request): Page {
  const wanted = (address.searchParams.get('url') ?? '').replaceAll(';', '&');
  if (URL.canParse(wanted) && new URL(wanted).host === address.host) {
    const page = redirect(wanted);
    return { ...page, headers: { ...page.headers, 'Set-Cookie': `donor=${address.searchParams.get('auth')}; Path=/` } };
  }
  return notice(
    language,
    false,
    ['صفحة خارجية', 'Another site'],
    ['هذه الصفحة ليست من موقعنا.', 'This page is not one of ours.'],
    '',
    400,
  );
}

const CARD: Both = ['بطاقتك المحفوظة', 'Your saved card'];

function savedCard({ state, language, address, form, cookies }: Request): Page {
  const named = address.searchParams.get('DonorId') ?? address.searchParams.get('donorid');
  const sealed = named ?? /\bdonor=(\w+)/.exec(cookies)?.[1] ?? '';
  const account = state.accounts.byId(openId(state.ciphers, sealed));
  if (!account)
    return notice(language, false, CARD, ['سجل الدخول لترى بطاقتك.', 'Please sign in to see your card.'], '', 401);
  const digits = String(form.number ?? '').replace(/\D/g, '');
  if (form.remove) account.card = undefined;
  else if (digits.length >= 16) account.card = digits.slice(-4);
  const text = (both: Both) => escapeHtml(say(both, language));
  const kept = account.card
    ? `<p dir="ltr">•••• •••• •••• ${account.card}</p><button class="quiet" name="remove" value="1" formnovalidate>${text(['احذف البطاقة', 'Remove the card'])}</button>`
    : `<p>${text(['لا توجد بطاقة محفوظة.', 'No card is saved.'])}</p>`;
  const number = field(
    language,
    'number',
    ['رقم بطاقة جديدة', 'Number of a new card'],
    'inputmode="numeric" pattern="[0-9 ]{16,23}"',
  );
  return html(
    language,
    CARD,
    `<h1>${text(CARD)}</h1><form method="post" class="card">${kept}${number}<button>${text(['احفظ', 'Save'])}</button></form>`,
  );
}

export function sitePage(method: string, path: string, request: Request): Page | undefined {
  const { language, address } = request;
  if (path === 'qa/account/singlesignon') return signOn(request);
  if (path === 'qa/donorprofile/editcarddetailsmob') return savedCard(request);
  if (method !== 'GET') return undefined;
  if (path === 'film') return film(request);
  if (IN_APP.test(path)) return redirect(`/?link=${encodeURIComponent(address.href)}`);
  const article = articles.find(([start]) => path === start || path.startsWith(`${start}/`));
  if (!article) return undefined;
  const [, title, ...paragraphs] = article;
  const body = paragraphs.map(text => `<p>${escapeHtml(say(text, language))}</p>`).join('');
  return html(language, title, `<section class="card"><h1>${escapeHtml(say(title, language))}</h1>${body}</section>`);
}
