import { settings } from '../../settings';

/*
 * The year of donations that donors take into their calendars, each day at its next time. A new appeal takes a new topic.
 * Reminders are written in Arabic, whatever the language of the app.
 */

export interface CalendarReminder {
  titleAr: string;
  /** ISO 8601, in UTC. */
  startDate: string;
  endDate: string;
  notesAr: string;
  /** When the phone calls attention to it, in minutes from the start. */
  alarms: readonly { date: number }[];
}

/** Title, appeal, and the word that ends the short link, where it isn't the topic's own name. */
type Topic = readonly [title: string, appeal: string, link?: string];

const topics = {
  aqraboon: ['الأقربون ', 'ساهم في علاج المرضى ودعم الأسر المحتاجة من حولك، فالأقربون أولى بالمعروف.'],
  sadaqa: ['الصدقة', 'تصدّق ولو بالقليل، فما نقص مال من صدقة.'],
  mosque: ['بناء المساجد', 'من بنى لله مسجدًا بنى الله له بيتًا في الجنة. شارك في بناء بيت من بيوت الله.'],
  mirel: ['ميريل ', 'أهدِ من تحب صدقة جارية تحمل اسمه، وشاركها مع أهلك وأصدقائك.'],
  water: ['سقيا الماء', 'ساهم في حفر بئر تسقي قرية كاملة.'],
  waterForever: ['سقيا الماء صدقة جارية', 'ساهم في حفر بئر تسقي قرية كاملة.', 'water'],
  affliction: ['تفريج كربة ', 'من فرّج عن مسلم كربة فرّج الله عنه كربة من كرب يوم القيامة.'],
  atonement: ['الكفارات', 'أدِّ ما عليك من كفارة بإطعام المساكين، ونحن نوصلها إلى مستحقيها.'],
  economic: ['التمكين الاقتصادي', ''],
  health: ['الرعاية الصحية', 'دواء تتبرع به اليوم قد ينقذ مريضًا ينتظر.'],
  relief: ['أغث إنسان', 'مدّ يد العون إلى من فقدوا بيوتهم وأمانهم.'],
  reliefsearch: ['أغث إنسان', 'وجبة منك تصل إلى أسرة لا تجد قوت يومها.'],
  widow: ['كفالة أرملة', ''],
  sponsororphan: ['كفالة يتيم', ''],
  sponsorstudent: ['كفالة طالب علم ', 'كفالتك لطالب علم تفتح له باب المستقبل.'],
  empowerment: ['تمكين ذوي الإعاقة', 'كرسي متحرك أو سماعة أو مهنة: ساعد من يستطيع الكثير على أن يبدأ.'],
  empoweredWomen: ['تمكين المرأة', 'ماكينة خياطة أو متجر صغير يكفي أمًا وأولادها.', 'empowerment'],
  poorpatients: ['علاج المرضى الفقراء', 'عملية لا يقدر مريض على ثمنها تعيده إلى أسرته.'],
  housing: ['سكن كريم', 'بيت دافئ لأسرة تنتظر الشتاء في خيمة.'],
} satisfies Record<string, Topic>;

/** In order, one a day. They last from 08:00 to 09:00 UTC, unless they begin at another hour. */
const days: readonly (readonly [day: string, topic: keyof typeof topics, start?: string])[] = [
  ['2024-07-12', 'aqraboon'],
  ['2024-07-19', 'sadaqa'],
  ['2024-07-26', 'mosque'],
  ['2024-08-02', 'water'],
  ['2024-08-09', 'affliction'],
  ['2024-08-16', 'atonement'],
  ['2024-08-19', 'relief'],
  ['2024-08-23', 'sadaqa'],
  ['2024-08-30', 'mirel'],
  ['2024-09-05', 'sadaqa'],
  ['2024-09-06', 'health'],
  ['2024-09-13', 'mosque'],
  ['2024-09-20', 'aqraboon'],
  ['2024-09-27', 'economic'],
  ['2024-10-04', 'sadaqa'],
  ['2024-10-11', 'widow'],
  ['2024-10-16', 'reliefsearch'],
  ['2024-10-18', 'affliction'],
  ['2024-10-25', 'mosque'],
  ['2024-11-01', 'water'],
  ['2024-11-08', 'atonement'],
  ['2024-11-15', 'sadaqa'],
  ['2024-11-20', 'sponsororphan'],
  ['2024-11-22', 'mirel'],
  ['2024-11-29', 'aqraboon'],
  ['2024-12-03', 'empowerment'],
  ['2024-12-05', 'economic'],
  ['2024-12-06', 'housing'],
  ['2024-12-10', 'relief'],
  ['2024-12-13', 'mosque'],
  ['2024-12-20', 'relief'],
  ['2024-12-27', 'sadaqa'],
  ['2025-01-03', 'widow'],
  ['2025-01-10', 'affliction'],
  ['2025-01-17', 'health'],
  ['2025-01-23', 'sponsorstudent'],
  ['2025-01-24', 'atonement'],
  ['2025-01-31', 'mirel'],
  ['2025-02-07', 'mosque'],
  ['2025-02-14', 'economic', '09'],
  ['2025-02-15', 'poorpatients'],
  ['2025-02-21', 'aqraboon'],
  ['2025-02-28', 'sadaqa'],
  ['2025-03-07', 'mosque'],
  ['2025-03-08', 'empoweredWomen'],
  ['2025-03-14', 'water'],
  ['2025-03-22', 'waterForever'],
  ['2025-03-28', 'atonement'],
  ['2025-04-04', 'affliction'],
  ['2025-04-07', 'health'],
  ['2025-04-11', 'mirel'],
  ['2025-04-18', 'poorpatients'],
  ['2025-04-22', 'waterForever'],
  ['2025-04-25', 'aqraboon'],
  ['2025-05-02', 'mosque'],
  ['2025-05-09', 'economic'],
  ['2025-05-16', 'sadaqa'],
  ['2025-05-23', 'health'],
  ['2025-05-30', 'affliction'],
  ['2025-06-05', 'sadaqa'],
  ['2025-06-06', 'widow'],
  ['2025-06-12', 'sponsororphan'],
  ['2025-06-13', 'atonement'],
  ['2025-06-20', 'mirel'],
  ['2025-06-27', 'sadaqa'],
];

export const calendarData: readonly CalendarReminder[] = days.map(([day, name, start = '08']) => {
  const [titleAr, appeal, link = name]: Topic = topics[name];
  return {
    titleAr,
    startDate: `${day}T${start}:00:00.000Z`,
    endDate: `${day}T09:00:00.000Z`,
    notesAr: `${appeal} URL: ${settings.shortLinksUrl}cal-${link}`,
    alarms: [{ date: -15 }, { date: -60 }],
  };
});
