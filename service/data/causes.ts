/*
 * Holds the bilingual content of a donation catalogue as plain constants: projects, funds,
 * seasonal pieces, individual cases, kinds of sponsorship and lists of names. Nothing is computed
 * here; the tables are literals built when the module loads, and importers share the same objects,
 * so a change made in place would be seen by all of them. Projects point to their category by key
 * and to a picture theme by scene name, both checked by the compiler. Texts are pairs with Arabic
 * first and English second. Some titles keep a {place} or {country} marker that has to be replaced
 * before the text is shown.
 */
import type { Both } from '../language.ts';

/**
 * Closed list of scene names, so a misspelt scene in a table below fails to compile. It exists
 * only as a type: there is no array to loop over at run time. A scene is not a key for an entry,
 * since several entries may share one. For example, 'quran' stands on a learning centre under
 * education, on carpets for a mosque under mosques, and on the fund that prints copies.
 */
export type Scene =
  | 'well'
  | 'pump'
  | 'tap'
  | 'school'
  | 'reading'
  | 'bag'
  | 'mosque'
  | 'quran'
  | 'clinic'
  | 'medicine'
  | 'wheelchair'
  | 'home'
  | 'tent'
  | 'camp'
  | 'basket'
  | 'iftar'
  | 'sheep'
  | 'cattle'
  | 'sewing'
  | 'farm'
  | 'solar'
  | 'truck'
  | 'winter'
  | 'hands'
  | 'family'
  | 'orphans'
  | 'market'
  | 'palm'
  | 'lantern'
  | 'present'
  | 'savings'
  | 'zakat'
  | 'memory'
  | 'clothes';

/** A field of giving: the category of a project and the tab under which the catalogue lists it. */
interface Field {
  /**
   * Numeric code of the field, 11 to 16 and different for each one. Templates do not store it;
   * they name the field by its key, so the number is reached through the table: 'water' leads to
   * fields.water and from there to 11.
   */
  id: number;
  /**
   * Label in both languages. It is display text only and can be reworded freely, because templates
   * refer to the object key and not to this name.
   */
  name: Both;
  /**
   * Six-digit hex colour with its leading #. The type is a plain string, so the compiler will not
   * notice a missing # or a wrong digit.
   */
  color: string;
}

/**
 * The satisfies clause checks each entry against Field and still keeps the exact keys in the type.
 * Annotating the constant as Record<string, Field> instead would widen keyof to string, and
 * FieldName below would then accept any text. Walking the object with Object.keys or Object.values
 * gives the fields in the order written here, water first, so moving an entry changes the order
 * for code that lists them that way.
 */
export const fields = {
  water: { id: 11, name: ['سقيا الماء', 'Water'], color: '#38A4C3' },
  education: { id: 12, name: ['التعليم', 'Education'], color: '#074C83' },
  health: { id: 13, name: ['الصحة', 'Health'], color: '#F16474' },
  mosques: { id: 14, name: ['المساجد', 'Mosques'], color: '#43C0B9' },
  homes: { id: 15, name: ['الإسكان', 'Housing'], color: '#B10C5F' },
  livelihood: { id: 16, name: ['التمكين الاقتصادي', 'Livelihoods'], color: '#FDB933' },
} satisfies Record<string, Field>;

/**
 * Derived from the table, so the two cannot drift apart: a new entry in fields becomes a valid
 * name at once, and renaming or removing a key makes each template that still uses the old one
 * fail to compile.
 */
export type FieldName = keyof typeof fields;

/**
 * One project with its location left open, so the same entry can serve several places. Both
 * project lists use this shape. The optional members appear only in sharedProjects: step on the
 * smaller projects, unit on the shelter project. Code that handles both lists must therefore cope
 * with either being undefined.
 */
export interface Template {
  /**
   * Key into fields, not the numeric id. Using fields[field] gives the id, label and colour, and
   * the lookup cannot miss because the type allows existing keys only. Both project lists cover
   * all six fields; removing the last template of a field would leave that category without a
   * project in its list.
   */
  field: FieldName;
  /**
   * Chosen for the subject and independent of the field. School meals, for instance, belong to
   * education but use 'basket', the scene that a food fund uses too. Neither value can be worked
   * out from the other.
   */
  scene: Scene;
  /**
   * Contains the marker {place} in both languages. These are ordinary quoted strings, not template
   * literals, so the braces stay in the text until code replaces them. A new title needs the
   * marker in both halves, or one language would lose the location. The name is inserted in the
   * middle of a phrase, as in "A school library in {place}", so it must read well after a
   * preposition.
   */
  title: Both;
  /**
   * Complete text without a marker, so it can be shown as it stands. It often repeats figures held
   * in the other members: the private Quran circle speaks of forty children for half a year and
   * has people 40 and months 6. Nothing links the prose to the numbers, so change them together,
   * in both languages.
   */
  about: Both;
  /**
   * Amount needed for the whole project, as a plain whole number with no currency attached. Where
   * step is present, this is the starting amount and step is what each further place adds. The
   * school library starts at 7100 with a step of 6000, so the next places come to 13100 and 19100.
   * Without a step the amount stays the same wherever the project is placed.
   */
  cost: number;
  /**
   * Number of persons reached, not of families or pieces. The shelter project has 600 here while
   * its text speaks of a hundred families, which makes six persons to a family. Values run from 1,
   * for a single wheelchair, to 12000, for the mobile clinic.
   */
  people: number;
  /**
   * Length of the project in whole months, from 1 to 12 in these tables. It can cover building
   * work, such as 12 for the school of six classrooms, as well as running time, such as 6 for the
   * Quran circle that lasts half a year.
   */
  months: number;
  /** How much more is needed in each further place, for what can be small or large. */
  step?: number;
  /**
   * Lets a project be counted in pieces as well as in money. Only the shelter project has it: at
   * 540 a tent, the cost of 54000 is exactly 100 tents, which agrees with the hundred families in
   * its text. Changing the price or the cost alone would break that match and could leave a
   * fraction of a tent at the end. The id here is a number of its own and not one of the field
   * ids.
   */
  unit?: { id: number; name: Both; price: number; scene: Scene };
}

/** Projects that many donors fund together. */
export const sharedProjects: Template[] = [
  {
    field: 'water',
    scene: 'well',
    cost: 32000,
    people: 1500,
    months: 5,
    title: ['بئر ارتوازية في {place}', 'An artesian well in {place}'],
    about: [
      'تقطع النساء والأطفال كيلومترات كل يوم بحثًا عن الماء. تمنح هذه البئر القرية ماءً نظيفًا على بُعد خطوات.',
      'Women and children walk for miles every day in search of water. This well brings clean water within a few steps of every home.',
    ],
  },
  {
    field: 'water',
    scene: 'tap',
    cost: 58000,
    people: 4200,
    months: 7,
    title: ['شبكة مياه لقرى {place}', 'A water network for the villages of {place}'],
    about: [
      'خزان مرتفع وأنابيب ونقاط توزيع تصل بالماء النظيف إلى المدرسة والمركز الصحي والبيوت.',
      'A raised tank, pipes and tap stands carry clean water to the school, the health post and the homes.',
    ],
  },
  {
    field: 'water',
    scene: 'solar',
    cost: 46500,
    people: 2600,
    months: 6,
    title: ['محطة مياه بالطاقة الشمسية في {place}', 'A solar water station in {place}'],
    about: [
      'تضخ الألواح الشمسية الماء من عمق مئة متر بلا وقود ولا انقطاع.',
      'Solar panels lift water from a hundred metres below, with no fuel to buy and no day without water.',
    ],
  },
  {
    field: 'education',
    scene: 'school',
    cost: 185000,
    people: 420,
    months: 12,
    title: ['مدرسة من ستة فصول في {place}', 'A school of six classrooms in {place}'],
    about: [
      'يتعلم الأطفال اليوم تحت الأشجار. ستة فصول وساحة ودورات مياه تمنحهم مكانًا آمنًا يكبرون فيه.',
      'Today the children learn under trees. Six classrooms, a yard and washrooms give them a safe place to grow.',
    ],
  },
  {
    field: 'education',
    scene: 'reading',
    cost: 7100,
    step: 6000,
    people: 160,
    months: 3,
    title: ['مكتبة مدرسية في {place}', 'A school library in {place}'],
    about: [
      'رفوف وكتب ومقاعد لأطفال عادوا إلى الدراسة هذا العام.',
      'Shelves, books and desks for children who are back in class this year.',
    ],
  },
  {
    field: 'education',
    scene: 'quran',
    cost: 64000,
    people: 180,
    months: 8,
    title: ['مركز لتحفيظ القرآن في {place}', 'A Quran learning centre in {place}'],
    about: [
      'قاعتان ومصاحف ومعلمون لمن يحفظون كتاب الله بعد المدرسة.',
      'Two halls, copies of the Quran and teachers for children who learn it by heart after school.',
    ],
  },
  {
    field: 'health',
    scene: 'clinic',
    cost: 142000,
    people: 9000,
    months: 10,
    title: ['مركز صحي في {place}', 'A health centre in {place}'],
    about: [
      'أقرب طبيب على مسيرة يوم. يضم المركز عيادة وصيدلية وغرفة ولادة.',
      'The nearest doctor is a day away. The centre has a surgery, a pharmacy and a delivery room.',
    ],
  },
  {
    field: 'health',
    scene: 'truck',
    cost: 76000,
    people: 12000,
    months: 4,
    title: ['عيادة متنقلة لقرى {place}', 'A mobile clinic for the villages of {place}'],
    about: [
      'تزور العيادة عشرين قرية كل شهر بطبيب وقابلة ودواء.',
      'Every month the clinic visits twenty villages with a doctor, a midwife and medicine.',
    ],
  },
  {
    field: 'mosques',
    scene: 'mosque',
    cost: 98000,
    people: 250,
    months: 9,
    title: ['مسجد يتسع لـ250 مصليًا في {place}', 'A mosque for 250 people in {place}'],
    about: [
      'يصلي الأهالي على الحصير في العراء. يُبنى المسجد مع مواضئ وبئر صغيرة.',
      'People pray on mats in the open. The mosque comes with washing places and a small well.',
    ],
  },
  {
    field: 'homes',
    scene: 'home',
    cost: 26000,
    people: 7,
    months: 4,
    title: ['بيت لأسرة في {place}', 'A home for a family in {place}'],
    about: [
      'فقدت الأسرة بيتها. غرفتان ومطبخ وحمام تعيد إليها الأمان.',
      'The family has lost its house. Two rooms, a kitchen and a bathroom give it safety again.',
    ],
  },
  {
    field: 'homes',
    scene: 'tent',
    cost: 54000,
    people: 600,
    months: 2,
    title: ['مأوى للأسر النازحة في {place}', 'Shelter for displaced families in {place}'],
    about: [
      'خيام معزولة وفرش ومدافئ لمئة أسرة تركت كل شيء خلفها.',
      'Insulated tents, mattresses and stoves for a hundred families who left everything behind.',
    ],
    unit: { id: 3, name: ['خيمة', 'tents'], price: 540, scene: 'tent' },
  },
  {
    field: 'livelihood',
    scene: 'sewing',
    cost: 5600,
    step: 6000,
    people: 12,
    months: 3,
    title: ['مشغل خياطة للأرامل في {place}', 'A sewing workshop for widows in {place}'],
    about: [
      'تدريب وماكينات خياطة لأمهات تعيل كل منهن أسرتها.',
      'Training and sewing machines for mothers, each of whom keeps a family.',
    ],
  },
  {
    field: 'livelihood',
    scene: 'farm',
    cost: 8100,
    step: 6000,
    people: 40,
    months: 6,
    title: ['مزرعة تعاونية في {place}', 'A shared farm in {place}'],
    about: [
      'بذور وري بالتنقيط وأدوات لأسر تزرع أرضها من جديد.',
      'Seed, drip irrigation and tools for families who till their land again.',
    ],
  },
  {
    field: 'education',
    scene: 'bag',
    cost: 4600,
    step: 6000,
    people: 90,
    months: 1,
    title: ['حقائب مدرسية لأطفال {place}', 'School bags for the children of {place}'],
    about: [
      'حقيبة فيها كتب وأقلام وزي مدرسي لكل طفل يعود إلى صفه.',
      'Books, pens and a uniform in a bag, for every child who goes back to class.',
    ],
  },
  {
    field: 'livelihood',
    scene: 'cattle',
    cost: 9200,
    step: 6000,
    people: 40,
    months: 2,
    title: ['أبقار حلوب لأسر في {place}', 'Dairy cows for families in {place}'],
    about: [
      'حليب للأطفال كل صباح، وما يزيد منه يُباع في السوق.',
      'Milk for the children every morning, and what is left is sold at the market.',
    ],
  },
  {
    field: 'health',
    scene: 'medicine',
    cost: 6600,
    step: 6000,
    people: 900,
    months: 1,
    title: ['أدوية للمركز الصحي في {place}', 'Medicine for the health post of {place}'],
    about: [
      'مضادات حيوية وإنسولين وأدوية للأطفال تكفي حتى نهاية الموسم.',
      'Antibiotics, insulin and medicine for children, enough until the season ends.',
    ],
  },
  {
    field: 'water',
    scene: 'pump',
    cost: 5100,
    step: 6000,
    people: 380,
    months: 1,
    title: ['مضخات ماء يدوية في {place}', 'Hand pumps for {place}'],
    about: [
      'الآبار موجودة، لكن مضخاتها معطلة. تعيد المضخات الجديدة الماء في اليوم نفسه.',
      'The wells are there, but their pumps have broken. New ones bring the water back the same day.',
    ],
  },
  {
    field: 'livelihood',
    scene: 'market',
    cost: 4200,
    step: 6000,
    people: 18,
    months: 1,
    title: ['أكشاك خضار لأمهات في {place}', 'Market stalls for mothers in {place}'],
    about: [
      'كشك وبضاعة الأسابيع الأولى: تبدأ الأمهات تجارتهن من جديد.',
      'A stall and the first weeks’ stock: mothers start a business of their own.',
    ],
  },
  {
    field: 'health',
    scene: 'wheelchair',
    cost: 8600,
    step: 6000,
    people: 12,
    months: 2,
    title: ['كراسي متحركة لأطفال في {place}', 'Wheelchairs for children in {place}'],
    about: ['أطفال يصلون إلى المدرسة والملعب بأنفسهم.', 'Children will reach school and the playground on their own.'],
  },
  {
    field: 'education',
    scene: 'basket',
    cost: 9800,
    step: 6000,
    people: 90,
    months: 6,
    title: ['وجبات مدرسية لأطفال {place}', 'School meals for the children of {place}'],
    about: ['وجبة ساخنة كل يوم تبقي مئتي طفل في مدرستهم.', 'A hot meal every day keeps two hundred children in class.'],
  },
  {
    field: 'livelihood',
    scene: 'sheep',
    cost: 6100,
    step: 6000,
    people: 30,
    months: 2,
    title: ['أغنام لأسر الرعاة في {place}', 'Sheep for herding families in {place}'],
    about: [
      'بعد الجفاف تعيد خمس نعاج إلى كل أسرة مصدر رزقها.',
      'After the drought, five ewes give each family its living back.',
    ],
  },
  {
    field: 'mosques',
    scene: 'quran',
    cost: 7600,
    step: 6000,
    people: 250,
    months: 1,
    title: ['سجاد ومصاحف لمسجد {place}', 'Carpets and Qurans for the mosque of {place}'],
    about: [
      'سجاد جديد ومصاحف لمسجد تتعلم فيه القرية كلها.',
      'New carpets and copies of the Quran for a mosque where the whole village learns.',
    ],
  },
];

/** Projects that one donor gives whole, with a name and a dedication. */
export const privateProjects: Template[] = [
  {
    field: 'water',
    scene: 'pump',
    cost: 4200,
    people: 200,
    months: 3,
    title: ['بئر سطحية في {place}', 'A hand-pump well in {place}'],
    about: [
      'بئر يدوية تحمل الاسم الذي تختاره وتسقي مئتي شخص كل يوم.',
      'A hand-pump well that carries the name of your choice and gives two hundred people water every day.',
    ],
  },
  {
    field: 'water',
    scene: 'tap',
    cost: 7900,
    people: 350,
    months: 3,
    title: ['براد ماء وخزان في {place}', 'A water cooler and tank in {place}'],
    about: [
      'ماء بارد لطلاب المدرسة ورواد المسجد في حر الصيف.',
      'Cold water for a school and a mosque in the heat of summer.',
    ],
  },
  {
    field: 'mosques',
    scene: 'mosque',
    cost: 61000,
    people: 120,
    months: 8,
    title: ['مسجد صغير في {place}', 'A small mosque in {place}'],
    about: [
      'مسجد كامل بفرشه ومصاحفه يُكتب عليه اسم من تهديه إليه.',
      'A whole mosque with carpets and copies of the Quran, dedicated to the person you name.',
    ],
  },
  {
    field: 'education',
    scene: 'school',
    cost: 37500,
    people: 80,
    months: 6,
    title: ['فصلان دراسيان في {place}', 'Two classrooms in {place}'],
    about: [
      'فصلان مجهزان بالمقاعد والسبورات يلحقان بمدرسة مكتظة.',
      'Two furnished classrooms for a school that has outgrown its walls.',
    ],
  },
  {
    field: 'homes',
    scene: 'home',
    cost: 19800,
    people: 6,
    months: 4,
    title: ['بيت لأسرة أيتام في {place}', 'A home for an orphaned family in {place}'],
    about: [
      'بيت دافئ تملكه الأسرة، فلا إيجار ولا خوف من الغد.',
      'A warm house that belongs to the family: no rent, and no fear of tomorrow.',
    ],
  },
  {
    field: 'livelihood',
    scene: 'market',
    cost: 5600,
    people: 6,
    months: 2,
    title: ['بقالة لأسرة منتجة في {place}', 'A grocery for a family in {place}'],
    about: [
      'محل صغير ببضاعته الأولى يحوّل أسرة من الحاجة إلى الاكتفاء.',
      'A small shop with its first stock turns a family from need to self-reliance.',
    ],
  },
  {
    field: 'health',
    scene: 'clinic',
    cost: 88000,
    people: 3000,
    months: 9,
    title: ['وحدة صحية في {place}', 'A health post in {place}'],
    about: [
      'غرفتا كشف وصيدلية تخدم ثلاث قرى متجاورة.',
      'Two consulting rooms and a pharmacy that serve three neighbouring villages.',
    ],
  },
  {
    field: 'livelihood',
    scene: 'sewing',
    cost: 3900,
    people: 5,
    months: 1,
    title: ['ماكينة خياطة لأم في {place}', 'A sewing machine for a mother in {place}'],
    about: [
      'ماكينة وقماش ودورة تدريب: تعيل الأم أسرتها من بيتها.',
      'A machine, cloth and a course: she keeps her family from her own home.',
    ],
  },
  {
    field: 'livelihood',
    scene: 'cattle',
    cost: 5200,
    people: 7,
    months: 1,
    title: ['بقرة حلوب لأسرة في {place}', 'A dairy cow for a family in {place}'],
    about: [
      'حليب طازج للأطفال كل يوم، ودخل ثابت من بيع الباقي.',
      'Fresh milk for the children every day, and a steady income from the rest.',
    ],
  },
  {
    field: 'education',
    scene: 'quran',
    cost: 6400,
    people: 40,
    months: 6,
    title: ['حلقة تحفيظ في {place}', 'A Quran circle in {place}'],
    about: [
      'معلم ومصاحف ومكان دافئ لأربعين طفلًا طوال نصف عام.',
      'A teacher, books and a warm room for forty children for half a year.',
    ],
  },
  {
    field: 'livelihood',
    scene: 'sheep',
    cost: 4600,
    people: 6,
    months: 1,
    title: ['قطيع صغير لأسرة في {place}', 'A small flock for a family in {place}'],
    about: [
      'خمس نعاج وكبش تكبر معها الأسرة عامًا بعد عام.',
      'Five ewes and a ram that grow with the family year by year.',
    ],
  },
  {
    field: 'homes',
    scene: 'tent',
    cost: 4300,
    people: 6,
    months: 1,
    title: ['خيمة مجهزة لأسرة في {place}', 'A furnished tent for a family in {place}'],
    about: [
      'خيمة معزولة وفرش ومدفأة لأسرة فقدت بيتها.',
      'An insulated tent, bedding and a stove for a family that has lost its house.',
    ],
  },
  {
    field: 'health',
    scene: 'wheelchair',
    cost: 3800,
    people: 1,
    months: 1,
    title: ['كرسي متحرك لطفل في {place}', 'A wheelchair for a child in {place}'],
    about: [
      'كرسي يُصنع على مقاس الطفل ويكبر معه، فيصل إلى مدرسته بنفسه.',
      'A chair that is made to measure and grows with the child, who reaches school without help.',
    ],
  },
];

/**
 * Shape shared by the general funds and the seasonal pieces. The optional members decide how an
 * entry behaves: with a price it is given in pieces, with a target it collects towards a sum, and
 * with neither it stays open for a free amount. No entry below sets both price and target, though
 * the type would allow it. A member that does not apply is left out rather than set to 0 or null,
 * so test for undefined.
 */
export interface Fund {
  /**
   * Identifies the entry and is unique across funds and seasonalPieces together, so one lookup can
   * serve both lists. The numbers have gaps, from 1211 to 1240 for example, so they cannot be
   * worked out from a position in the array. Give a new entry a number that neither list uses.
   */
  accountId: number;
  /**
   * May repeat between entries: 'hands' stands on both 1201 and 1737, and 'basket' on a general
   * fund and a seasonal piece. Find a fund by accountId and never by scene.
   */
  scene: Scene;
  /**
   * The seasonal titles carry the marker {country} in both languages, while the general funds have
   * finished titles. Replacing the marker leaves the general ones unchanged, so the same code can
   * treat both lists. It is a different marker from the {place} of the projects, and a replacement
   * written for one does not touch the other.
   */
  title: Both;
  /**
   * Complete text without a marker. For priced entries it states what one piece buys, so it must
   * move with the price. Fund 1206 promises ten copies for 120, which is 12 a copy. Fund 1210
   * promises ten meals for 150, which is 15 a meal and equals the price of one seasonal iftar.
   */
  about: Both;
  /** Price of one piece; none where the donor names the amount. */
  price?: number;
  /** What the fund aims at; none for one that is always open. */
  target?: number;
  /**
   * Either true or left out, so a plain truth test is enough. It is independent of the way an
   * entry collects: 1203 is open, 1205 has a target and 1207 has a price, and all three carry it.
   * It has to be set by hand, because nothing derives it from the title or the scene.
   */
  zakat?: boolean;
  /**
   * Ties a fund to one country. Only 1240 sets it, the fund whose text says that gifts are shared
   * among cases in Qatar. The seasonal pieces leave it out although their titles mention a
   * {country}, so for them the country has to be supplied by the code that fills in the title.
   */
  countryId?: number;
  /** Heading under which its pieces stand together. */
  group?: Both;
}

/** General donations. */
export const funds: Fund[] = [
  {
    accountId: 1201,
    scene: 'hands',
    title: ['الصدقة العامة', 'General sadaqa'],
    about: ['تصل صدقتك إلى حيث الحاجة أشد اليوم.', 'Your gift goes wherever the need is greatest today.'],
  },
  {
    accountId: 1202,
    scene: 'palm',
    title: ['الصدقة الجارية', 'Ongoing sadaqa'],
    about: [
      'أوقاف يدوم ريعها للمرضى والأيتام وطلاب العلم.',
      'Endowments whose yield keeps serving patients, orphans and students.',
    ],
  },
  {
    accountId: 1203,
    scene: 'zakat',
    title: ['زكاة المال', 'Zakat on wealth'],
    about: ['تُصرف زكاتك كاملة في مصارفها الشرعية.', 'Your zakat is spent whole on those who are entitled to it.'],
    zakat: true,
  },
  {
    accountId: 1204,
    scene: 'orphans',
    title: ['كفالة أسر الأيتام', 'Fund for orphaned families'],
    about: [
      'غذاء وإيجار ودواء لأسر فقدت معيلها.',
      'Food, rent and medicine for families who have lost their provider.',
    ],
    target: 900000,
  },
  {
    accountId: 1205,
    scene: 'medicine',
    title: ['علاج المرضى', 'Care for the sick'],
    about: ['عمليات وأدوية لمن لا يقدرون على ثمنها.', 'Operations and medicine for those who cannot pay for them.'],
    target: 650000,
    zakat: true,
  },
  {
    accountId: 1206,
    scene: 'quran',
    title: ['طباعة المصاحف', 'Copies of the Quran'],
    about: [
      'عشرة مصاحف في كل حصة إلى مدارس ومساجد بعيدة.',
      'Each share sends ten copies to schools and mosques far away.',
    ],
    price: 120,
  },
  {
    accountId: 1207,
    scene: 'basket',
    title: ['سلة غذائية', 'A food basket'],
    about: [
      'أرز ودقيق وزيت وتمر يكفي أسرة من ستة أفراد شهرًا.',
      'Rice, flour, oil and dates: a month of food for a family of six.',
    ],
    price: 150,
    zakat: true,
  },
  {
    accountId: 1208,
    scene: 'winter',
    title: ['كسوة الشتاء', 'Winter clothes'],
    about: ['معطف وبطانية وحذاء لطفل يستقبل البرد.', 'A coat, a blanket and shoes for a child who faces the cold.'],
    price: 90,
  },
  {
    accountId: 1209,
    scene: 'bag',
    title: ['حقيبة مدرسية', 'A school bag'],
    about: ['حقيبة فيها كل ما يلزم لسنة دراسية.', 'A bag with all that a year at school needs.'],
    price: 75,
  },
  {
    accountId: 1210,
    scene: 'iftar',
    title: ['كفارة يمين', 'Expiation of an oath'],
    about: ['إطعام عشرة مساكين وجبة مشبعة.', 'A full meal for ten people in need.'],
    price: 150,
  },
  {
    accountId: 1211,
    scene: 'well',
    title: ['صندوق الماء', 'The water fund'],
    about: ['يكمل الصندوق آبارًا لم يبق عليها إلا القليل.', 'The fund completes wells that lack only a little.'],
    target: 400000,
  },
  {
    accountId: 1240,
    scene: 'family',
    title: ['التبرع السريع للحالات الإنسانية', 'Quick gift for urgent cases'],
    about: ['يُوزَّع تبرعك على الحالات الأشد حاجة في قطر.', 'Your gift is shared among the most urgent cases in Qatar.'],
    countryId: 542,
  },
  {
    accountId: 1241,
    scene: 'truck',
    title: ['قوافل الخير', 'Relief convoys'],
    about: [
      'غذاء ودواء في الطريق إلى من قطعت عنهم السبل.',
      'Food and medicine on their way to people who are cut off from help.',
    ],
  },
  {
    accountId: 1737,
    scene: 'hands',
    title: ['دعم التطبيق', 'App support'],
    about: ['يساعدنا دعمك على تحسين الموقع والتطبيق.', 'Your support helps us to improve the website and the app.'],
  },
];

/** Seasonal pieces: counted, each at its price. */
export const seasonalPieces: Fund[] = [
  {
    accountId: 61001,
    group: ['إفطار صائم', 'Iftar'],
    scene: 'iftar',
    title: ['إفطار صائم في {country}', 'Iftar for one in {country}'],
    about: ['وجبة إفطار ساخنة لصائم مع تمر وماء.', 'A hot iftar meal with dates and water.'],
    price: 15,
  },
  {
    accountId: 61002,
    group: ['سلال رمضان', 'Baskets'],
    scene: 'basket',
    title: ['سلة رمضان في {country}', 'A Ramadan basket in {country}'],
    about: ['مؤونة الشهر كله لأسرة صائمة.', 'Provisions for a family for the whole month.'],
    price: 180,
  },
  {
    accountId: 61003,
    group: ['أضاحٍ', 'Sacrifices'],
    scene: 'sheep',
    title: ['أضحية في {country}', 'A sacrifice in {country}'],
    about: [
      'تُذبح الأضحية أيام العيد ويوزَّع لحمها على المحتاجين.',
      'The sacrifice is made on the days of Eid and the meat shared among families in need.',
    ],
    price: 420,
  },
  {
    accountId: 61004,
    group: ['كسوة العيد', 'Eid clothes'],
    scene: 'present',
    title: ['كسوة العيد في {country}', 'Eid clothes in {country}'],
    about: ['ثياب جديدة لطفل في صباح العيد.', 'New clothes for a child on the morning of Eid.'],
    price: 110,
  },
];

/**
 * One person or family with a story of their own. Unlike a project, a case has no field, no
 * location marker and no duration, and its texts are ready to show. It has no id either: if code
 * derives a number from the position in the list, inserting or reordering entries will shift the
 * numbers of those that follow, and adding at the end will not.
 */
export interface CaseTemplate {
  /**
   * Follows the story, not the type. 'home' appears with overdue rent, with housing and with
   * living costs, so a scene cannot stand in for the category and does not single out a case.
   */
  scene: Scene;
  /**
   * Category written out as text in each entry instead of a key into a table. Treatment, for
   * example, is repeated in five cases. Each pair is a separate array, so comparing two of them
   * with === gives false even when the words agree; group by one of the strings inside. A
   * different spelling in a single entry would split its group.
   */
  type: Both;
  /**
   * Describes the person by situation and gives no name, as the other cases do. Keep to that when
   * adding one, and keep titles distinct, since there is no id to tell two cases apart.
   */
  title: Both;
  /**
   * Some texts mention a season or a span of time, such as surgery before winter or no work until
   * autumn. They are fixed strings and do not follow the calendar, so they need rewording by hand
   * when the time they speak of has passed.
   */
  about: Both;
  /**
   * Full amount the case needs, from 3900 to 118000 here. It says nothing of what has already been
   * given; progress has to be kept elsewhere, and this number should not be lowered to show it.
   */
  cost: number;
}

/** People in Qatar who need help now. */
export const cases: CaseTemplate[] = [
  {
    scene: 'clinic',
    cost: 48000,
    type: ['علاج', 'Treatment'],
    title: ['عملية قلب لأب لثلاثة أطفال', 'Heart surgery for a father of three'],
    about: [
      'يحتاج إلى عملية عاجلة لا يغطيها التأمين، وقد استنفد مدخراته في العلاج.',
      'He needs urgent surgery that no insurance covers, and treatment has used up his savings.',
    ],
  },
  {
    scene: 'home',
    cost: 21000,
    type: ['إيجار متأخر', 'Overdue rent'],
    title: ['أسرة مهددة بالإخلاء', 'A family about to lose its home'],
    about: [
      'تأخر إيجار سبعة أشهر بعد أن فقد المعيل عمله.',
      'Seven months of rent are due since the father lost his work.',
    ],
  },
  {
    scene: 'hands',
    cost: 67000,
    type: ['غارمون', 'Debt'],
    title: ['أم معيلة عليها دين', 'A mother who carries a debt'],
    about: [
      'كفلت قريبًا لها فعجز عن السداد، وصدر عليها حكم.',
      'She stood surety for a relative who could not pay, and a court has ruled against her.',
    ],
  },
  {
    scene: 'reading',
    cost: 14500,
    type: ['رسوم دراسية', 'School fees'],
    title: ['أربعة إخوة خارج المدرسة', 'Four siblings out of school'],
    about: [
      'لم تُسدد رسوم العام الماضي، فتوقف الإخوة عن الدراسة.',
      'Last year’s fees are unpaid, so the children had to stop.',
    ],
  },
  {
    scene: 'wheelchair',
    cost: 33500,
    type: ['أجهزة طبية', 'Medical devices'],
    title: ['كرسي متحرك وجهاز تنفس لطفلة', 'A wheelchair and a ventilator for a girl'],
    about: [
      'طفلة في التاسعة تستطيع العودة إلى بيتها بجهاز واحد.',
      'She is nine, and one device is all that keeps her from going home.',
    ],
  },
  {
    scene: 'basket',
    cost: 9200,
    type: ['معيشة', 'Living costs'],
    title: ['أرملة مع خمسة أطفال', 'A widow with five children'],
    about: [
      'تحتاج الأسرة إلى الغذاء والكهرباء حتى صدور معاشها.',
      'The family needs food and electricity until its pension begins.',
    ],
  },
  {
    scene: 'clinic',
    cost: 118000,
    type: ['علاج', 'Treatment'],
    title: ['علاج سرطان لشاب جامعي', 'Cancer treatment for a student'],
    about: ['بقيت ثلاث جرعات على نهاية علاجه.', 'Three more rounds and his treatment is complete.'],
  },
  {
    scene: 'home',
    cost: 27500,
    type: ['سكن', 'Housing'],
    title: ['إصلاح بيت بعد حريق', 'Repairs after a fire'],
    about: [
      'نجت الأسرة واحترق البيت. تكفي التبرعات لإصلاح غرفتين ومطبخ.',
      'The family is safe, the house is not. Donations will repair two rooms and the kitchen.',
    ],
  },
  {
    scene: 'sewing',
    cost: 3900,
    type: ['أدوات عمل', 'Tools for work'],
    title: ['ماكينة خياطة لأم معيلة', 'A sewing machine for a mother'],
    about: ['تخيط لأهل الحي كله على ماكينة مستعارة.', 'She sews for the whole street, on a machine that is not hers.'],
  },
  {
    scene: 'medicine',
    cost: 52000,
    type: ['علاج', 'Treatment'],
    title: ['زراعة قوقعة لطفل في الرابعة', 'A hearing implant for a boy of four'],
    about: [
      'لم يسمع صوت أمه يومًا، وعملية واحدة تغير ذلك.',
      'He has never heard his mother’s voice. One operation can change that.',
    ],
  },
  {
    scene: 'home',
    cost: 5400,
    type: ['معيشة', 'Living costs'],
    title: ['أسرة بلا كهرباء', 'A family without electricity'],
    about: [
      'سبق العلاج كل المصاريف، وتراكمت فواتير ثلاثة أشهر.',
      'Treatment came first, and three months of bills are due.',
    ],
  },
  {
    scene: 'bag',
    cost: 18500,
    type: ['رسوم دراسية', 'School fees'],
    title: ['سنة أخيرة في كلية التمريض', 'The last year of nursing school'],
    about: [
      'هي الأولى على دفعتها، ولم يعد والدها قادرًا على دفع الرسوم.',
      'She is top of her class, and her father can no longer pay the fees.',
    ],
  },
  {
    scene: 'orphans',
    cost: 12600,
    type: ['أيتام', 'Orphans'],
    title: ['ثلاثة إخوة مع جدتهم', 'Three siblings with their grandmother'],
    about: [
      'ترعاهم جدتهم وحدها منذ الربيع بمعاش صغير.',
      'Since spring she has cared for them alone, on one small pension.',
    ],
  },
  {
    scene: 'clinic',
    cost: 39000,
    type: ['علاج', 'Treatment'],
    title: ['غسيل كلى لجدة', 'Dialysis for a grandmother'],
    about: [
      'تحتاج إلى ثلاث جلسات كل أسبوع حتى تتوفر لها كلية.',
      'She needs three sessions a week until a kidney is found.',
    ],
  },
  {
    scene: 'family',
    cost: 7200,
    type: ['معيشة', 'Living costs'],
    title: ['توأمتان وُلدتا قبل موعدهما', 'Twins who came early'],
    about: [
      'تحتاج الأسرة إلى الحليب والحفاضات ومدفأة لطفلتين صغيرتين.',
      'The family needs milk, nappies and a heater for two small girls.',
    ],
  },
  {
    scene: 'wheelchair',
    cost: 26500,
    type: ['أجهزة طبية', 'Medical devices'],
    title: ['ساق صناعية لعامل بناء', 'A new leg for a builder'],
    about: [
      'يريد أن يعود إلى عمله، وأن يوصل ابنته إلى المدرسة سيرًا.',
      'He wants to go back to work, and to walk his daughter to school.',
    ],
  },
  {
    scene: 'home',
    cost: 16800,
    type: ['سكن', 'Housing'],
    title: ['بيت آمن لكفيف وأمه', 'A safe home for a blind man and his mother'],
    about: [
      'منحدر ودرابزين وأسلاك جديدة تبقيهما في بيت يعرفان كل خطوة فيه.',
      'A ramp, rails and new wiring let them stay where they know every step.',
    ],
  },
  {
    scene: 'iftar',
    cost: 6100,
    type: ['معيشة', 'Living costs'],
    title: ['طعام لأسرة عامل مصاب', 'Meals for the family of an injured worker'],
    about: [
      'لن يستطيع العمل قبل الخريف، وأسرته تحتاج إلى الطعام حتى ذلك الحين.',
      'He cannot work until autumn, and his family needs food until then.',
    ],
  },
  {
    scene: 'medicine',
    cost: 22400,
    type: ['علاج', 'Treatment'],
    title: ['بصر طفلة في السابعة', 'Sight for a girl of seven'],
    about: ['عملية في عينيها قبل الشتاء تنقذ بصرها.', 'Surgery on both eyes before winter will save her sight.'],
  },
  {
    scene: 'truck',
    cost: 29000,
    type: ['غارمون', 'Debt'],
    title: ['سائق فقد شاحنته', 'A driver who lost his lorry'],
    about: [
      'أعالت شاحنته سبعة أفراد حتى الحادث، وما زال قرضها مستحقًا.',
      'It fed seven people until the accident, and the loan is still due.',
    ],
  },
];

/**
 * One row stands for a whole group, not for one person: it gives the size of the group and the
 * limits within which its members fall. Single people have to be made up from a row, and the name
 * lists below offer material for that.
 */
interface SponsoredKind {
  /**
   * The codes are 1, 2, 3, 5 and 8, so they are not positions in the array. Category 5 sits at
   * index 3, and reading index 5 gives undefined. Search for the row whose categoryId matches.
   */
  categoryId: number;
  /**
   * Singular in both languages because it labels one member of the group. For category 2 that one
   * member is a whole family.
   */
  name: Both;
  /**
   * One flat amount for the kind, the same at any age in its range. The number carries neither a
   * currency nor a period, so code that shows it must add them.
   */
  amount: number;
  /**
   * Lowest age first, then the highest. The labels from and to only document the order; swapped
   * numbers would still compile. If both ends are to count, a random pick needs to - from + 1
   * values: 3 to 16 gives 14 ages, and without the 1 nobody would be 16. The ranges overlap
   * between kinds, so an age does not reveal the category. The readonly tuple keeps code from
   * changing the limits in place.
   */
  ages: readonly [from: number, to: number];
  /**
   * Size of the group, 78 over all five rows. In each row helped is smaller than count, 17 against
   * 46 for the first. Keep that order when editing, or a donor could be shown helping more people
   * than the group holds.
   */
  count: number;
  /** How many the first donor helps already. */
  helped: number;
}

/** Who waits for a sponsor; the codes are those of the sponsorship categories. */
export const sponsoredKinds: SponsoredKind[] = [
  { categoryId: 1, name: ['يتيم', 'Orphan'], amount: 200, ages: [3, 16], count: 46, helped: 17 },
  { categoryId: 2, name: ['أسرة', 'Family'], amount: 500, ages: [28, 55], count: 10, helped: 4 },
  { categoryId: 3, name: ['حالة خاصة', 'Special case'], amount: 250, ages: [6, 30], count: 8, helped: 4 },
  { categoryId: 5, name: ['معلم', 'Teacher'], amount: 400, ages: [24, 50], count: 6, helped: 3 },
  { categoryId: 8, name: ['طالب علم', 'Student'], amount: 300, ages: [17, 24], count: 8, helped: 5 },
];

/**
 * Given names in two lists of ten, each entry holding the same name in Arabic and English, so a
 * person keeps one identity when the language changes. The Record type demands both keys. Ten is
 * fewer than the 46 orphans in the table above, so given names must repeat in a group of that
 * size, and a given name alone does not identify anyone.
 */
export const names: Record<'M' | 'F', Both[]> = {
  M: [
    ['يوسف', 'Yusuf'],
    ['عمر', 'Omar'],
    ['إبراهيم', 'Ibrahim'],
    ['حمزة', 'Hamza'],
    ['بلال', 'Bilal'],
    ['آدم', 'Adam'],
    ['زيد', 'Zaid'],
    ['إسماعيل', 'Ismail'],
    ['سالم', 'Salem'],
    ['طارق', 'Tariq'],
  ],
  F: [
    ['مريم', 'Maryam'],
    ['عائشة', 'Aisha'],
    ['فاطمة', 'Fatima'],
    ['خديجة', 'Khadija'],
    ['هاجر', 'Hajar'],
    ['زينب', 'Zainab'],
    ['سمية', 'Sumaya'],
    ['نور', 'Noor'],
    ['رقية', 'Ruqayya'],
    ['ليلى', 'Layla'],
  ],
};

/**
 * Kept apart from the given names and not split by key, so each can follow a name from either
 * list. That makes 10 times 9, or 90, combinations for each list. The lengths matter to code that
 * steps through both lists together with a remainder: 10 and 9 share no factor, so a pair returns
 * only after 90 steps. A tenth family name would cut that to 10 steps, with the same pairs coming
 * round again and again.
 */
export const familyNames: Both[] = [
  ['عبد الرحمن', 'Abdulrahman'],
  ['حسن', 'Hassan'],
  ['عثمان', 'Osman'],
  ['الصالح', 'Al-Saleh'],
  ['ديالو', 'Diallo'],
  ['كريم', 'Karim'],
  ['حسين', 'Hussain'],
  ['الأمين', 'Al-Amin'],
  ['محمود', 'Mahmoud'],
];
