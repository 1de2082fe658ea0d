import type { Both } from '../language.ts';

export interface Country {
  id: number;
  name: Both;
  iso3: string;
  callingCode: string;
  /** Towns and regions in which the charity works. */
  places: Both[];
}

/** Stands for a donation that is bound to no country. */
export const UNRESTRICTED = 613;
export const QATAR = 542;

const country = (id: number, iso3: string, callingCode: string, name: Both, places: Both[] = []): Country => ({
  id,
  name,
  iso3,
  callingCode,
  places,
});

export const countries: Country[] = [
  country(
    QATAR,
    'QAT',
    '974',
    ['قطر', 'Qatar'],
    [
      ['الدوحة', 'Doha'],
      ['الوكرة', 'Al Wakrah'],
      ['الخور', 'Al Khor'],
      ['الريان', 'Al Rayyan'],
    ],
  ),
  country(UNRESTRICTED, '', '', ['غير مشروطة', 'Unrestricted']),
  country(
    101,
    'BGD',
    '880',
    ['بنغلاديش', 'Bangladesh'],
    [
      ['كوكس بازار', "Cox's Bazar"],
      ['سيلهيت', 'Sylhet'],
      ['رنغبور', 'Rangpur'],
    ],
  ),
  country(
    102,
    'PAK',
    '92',
    ['باكستان', 'Pakistan'],
    [
      ['ثارباركر', 'Tharparkar'],
      ['سوات', 'Swat'],
      ['مظفر آباد', 'Muzaffarabad'],
    ],
  ),
  country(
    103,
    'IND',
    '91',
    ['الهند', 'India'],
    [
      ['مورشيد آباد', 'Murshidabad'],
      ['كيشانغانج', 'Kishanganj'],
    ],
  ),
  country(
    104,
    'LKA',
    '94',
    ['سريلانكا', 'Sri Lanka'],
    [
      ['بوتالام', 'Puttalam'],
      ['باتيكالوا', 'Batticaloa'],
    ],
  ),
  country(
    105,
    'NPL',
    '977',
    ['نيبال', 'Nepal'],
    [
      ['سونساري', 'Sunsari'],
      ['راوتاهات', 'Rautahat'],
    ],
  ),
  country(
    106,
    'IDN',
    '62',
    ['إندونيسيا', 'Indonesia'],
    [
      ['بالو', 'Palu'],
      ['لومبوك', 'Lombok'],
      ['آتشيه', 'Aceh'],
    ],
  ),
  country(
    107,
    'PHL',
    '63',
    ['الفلبين', 'Philippines'],
    [
      ['مراوي', 'Marawi'],
      ['كوتاباتو', 'Cotabato'],
    ],
  ),
  country(
    111,
    'YEM',
    '967',
    ['اليمن', 'Yemen'],
    [
      ['تعز', 'Taiz'],
      ['مأرب', 'Marib'],
      ['لحج', 'Lahij'],
      ['الحديدة', 'Hodeidah'],
    ],
  ),
  country(
    112,
    'SYR',
    '963',
    ['سوريا', 'Syria'],
    [
      ['إدلب', 'Idlib'],
      ['أعزاز', 'Azaz'],
      ['الباب', 'Al-Bab'],
    ],
  ),
  country(
    113,
    'JOR',
    '962',
    ['الأردن', 'Jordan'],
    [
      ['المفرق', 'Mafraq'],
      ['الزرقاء', 'Zarqa'],
      ['معان', "Ma'an"],
    ],
  ),
  country(
    114,
    'LBN',
    '961',
    ['لبنان', 'Lebanon'],
    [
      ['عرسال', 'Arsal'],
      ['طرابلس', 'Tripoli'],
      ['صيدا', 'Sidon'],
    ],
  ),
  country(
    115,
    'PSE',
    '970',
    ['فلسطين', 'Palestine'],
    [
      ['غزة', 'Gaza'],
      ['خان يونس', 'Khan Yunis'],
      ['جنين', 'Jenin'],
      ['القدس', 'Jerusalem'],
    ],
  ),
  country(
    116,
    'IRQ',
    '964',
    ['العراق', 'Iraq'],
    [
      ['الموصل', 'Mosul'],
      ['الرمادي', 'Ramadi'],
    ],
  ),
  country(
    117,
    'TUR',
    '90',
    ['تركيا', 'Türkiye'],
    [
      ['هاتاي', 'Hatay'],
      ['غازي عنتاب', 'Gaziantep'],
    ],
  ),
  country(
    120,
    'EGY',
    '20',
    ['مصر', 'Egypt'],
    [
      ['أسيوط', 'Asyut'],
      ['سوهاج', 'Sohag'],
    ],
  ),
  country(
    121,
    'SDN',
    '249',
    ['السودان', 'Sudan'],
    [
      ['كسلا', 'Kassala'],
      ['الفاشر', 'El Fasher'],
      ['الأبيض', 'El Obeid'],
    ],
  ),
  country(
    122,
    'SOM',
    '252',
    ['الصومال', 'Somalia'],
    [
      ['بيدوا', 'Baidoa'],
      ['بلدوين', 'Beledweyne'],
      ['كيسمايو', 'Kismayo'],
    ],
  ),
  country(
    123,
    'KEN',
    '254',
    ['كينيا', 'Kenya'],
    [
      ['غاريسا', 'Garissa'],
      ['مرسابيت', 'Marsabit'],
      ['وجير', 'Wajir'],
    ],
  ),
  country(
    124,
    'ETH',
    '251',
    ['إثيوبيا', 'Ethiopia'],
    [
      ['جيجيجا', 'Jijiga'],
      ['هرر', 'Harar'],
    ],
  ),
  country(
    125,
    'DJI',
    '253',
    ['جيبوتي', 'Djibouti'],
    [
      ['علي صبيح', 'Ali Sabieh'],
      ['تاجورة', 'Tadjoura'],
    ],
  ),
  country(
    126,
    'NER',
    '227',
    ['النيجر', 'Niger'],
    [
      ['زيندر', 'Zinder'],
      ['مرادي', 'Maradi'],
      ['تاهوا', 'Tahoua'],
    ],
  ),
  country(
    127,
    'MLI',
    '223',
    ['مالي', 'Mali'],
    [
      ['موبتي', 'Mopti'],
      ['سيغو', 'Ségou'],
    ],
  ),
  country(
    128,
    'BFA',
    '226',
    ['بوركينا فاسو', 'Burkina Faso'],
    [
      ['دوري', 'Dori'],
      ['كايا', 'Kaya'],
    ],
  ),
  country(
    129,
    'TCD',
    '235',
    ['تشاد', 'Chad'],
    [
      ['أبشي', 'Abéché'],
      ['مونقو', 'Mongo'],
    ],
  ),
  country(
    130,
    'NGA',
    '234',
    ['نيجيريا', 'Nigeria'],
    [
      ['كانو', 'Kano'],
      ['مايدوغوري', 'Maiduguri'],
    ],
  ),
  country(
    131,
    'GHA',
    '233',
    ['غانا', 'Ghana'],
    [
      ['تامالي', 'Tamale'],
      ['وا', 'Wa'],
    ],
  ),
  country(
    132,
    'SEN',
    '221',
    ['السنغال', 'Senegal'],
    [
      ['كاولاك', 'Kaolack'],
      ['تامباكوندا', 'Tambacounda'],
    ],
  ),
  country(
    133,
    'GMB',
    '220',
    ['غامبيا', 'Gambia'],
    [
      ['باسي', 'Basse'],
      ['فارافيني', 'Farafenni'],
    ],
  ),
  country(
    134,
    'MRT',
    '222',
    ['موريتانيا', 'Mauritania'],
    [
      ['كيفه', 'Kiffa'],
      ['النعمة', 'Néma'],
    ],
  ),
  country(
    135,
    'TUN',
    '216',
    ['تونس', 'Tunisia'],
    [
      ['القصرين', 'Kasserine'],
      ['سيدي بوزيد', 'Sidi Bouzid'],
    ],
  ),
  country(
    141,
    'BIH',
    '387',
    ['البوسنة والهرسك', 'Bosnia and Herzegovina'],
    [
      ['سريبرينيتسا', 'Srebrenica'],
      ['زينيتسا', 'Zenica'],
    ],
  ),
  country(
    142,
    'XKX',
    '383',
    ['كوسوفا', 'Kosovo'],
    [
      ['بريزرن', 'Prizren'],
      ['بيا', 'Peja'],
    ],
  ),
  country(
    143,
    'ALB',
    '355',
    ['ألبانيا', 'Albania'],
    [
      ['شكودر', 'Shkodër'],
      ['إلباسان', 'Elbasan'],
    ],
  ),
  country(
    144,
    'KGZ',
    '996',
    ['قيرغيزستان', 'Kyrgyzstan'],
    [
      ['أوش', 'Osh'],
      ['باتكن', 'Batken'],
    ],
  ),
  country(151, 'SAU', '966', ['السعودية', 'Saudi Arabia']),
  country(152, 'KWT', '965', ['الكويت', 'Kuwait']),
  country(153, 'ARE', '971', ['الإمارات', 'United Arab Emirates']),
  country(154, 'OMN', '968', ['عُمان', 'Oman']),
  country(155, 'BHR', '973', ['البحرين', 'Bahrain']),
  country(156, 'GBR', '44', ['المملكة المتحدة', 'United Kingdom']),
];

const byId = new Map(countries.map(entry => [entry.id, entry]));

export const countryOf = (id: number): Country => byId.get(id) ?? (byId.get(UNRESTRICTED) as Country);

/** Where the charity works abroad. */
export const fieldCountries = countries.filter(({ id, places }) => id !== QATAR && places.length > 0);
