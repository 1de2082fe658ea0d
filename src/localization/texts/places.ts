import type { Texts } from '../texts';

/** What the maps say, and the ways to have something collected. */
export const places = {
  map: ['Map', 'الخريطة'],
  findMe: ['Show where I am', 'عرض موقعي'],
  openSettings: ['OK', 'نعم'],
  turnOnLocation: [
    'Turn on Location Services to allow Halvera to determine your location',
    'فعّل خدمات الموقع ليتمكن تطبيق هالفيرا من تحديد موقعك',
  ],
  positionUnknown: ['Location not available', 'الموقع غير متاح'],

  caseNumber: ['Humanitarian cases: ', 'حالات إنسانية: '],
  noAreas: ["The areas didn't load", 'تعذّر تحميل المناطق'],
  noCases: ["The cases of this area didn't load", 'تعذّر تحميل حالات هذه المنطقة'],
  allHelped: ['Nobody in this area is waiting for help right now', 'لا توجد في هذه المنطقة حالات تنتظر المساعدة حاليًا'],

  searchAddress: ['Search for a street or district', 'ابحث عن شارع أو منطقة'],
  noSuchAddress: [
    'We found no such address. Tap the map instead.',
    'لم نجد هذا العنوان. يمكنك تحديد المكان بلمس الخريطة.',
  ],
  noAddresses: [
    'Addresses can’t be searched right now. You can also tap the map.',
    'لا يمكن البحث عن العناوين الآن. يمكنك أيضًا تحديد المكان بلمس الخريطة.',
  ],
  chosenPlace: ['The place you chose on the map', 'المكان الذي حددته على الخريطة'],
  choosePlace: [
    'Tap the map where our collector should come, or search for the address.',
    'حدد على الخريطة المكان الذي تريد أن يصل إليك فيه المحصل، أو ابحث عن العنوان.',
  ],
  collectorComesTo: ['Our collector comes to', 'يصل إليك المحصل في'],
  paidToCollector: [
    'If it still lies in your basket, please don’t pay for it there as well.',
    'إن بقي تبرعك في صندوق التبرع، فلا تدفعه هناك مرة أخرى.',
  ],
  unsureOrder: [
    'The connection was lost before the answer came. Your request may have reached us: please wait for our call before you order again or pay in the app.',
    'انقطع الاتصال قبل وصول الرد، وربما وصلنا طلبك. نرجو انتظار اتصالنا قبل أن تطلب مرة أخرى أو تدفع في التطبيق.',
  ],
  unsureRequest: [
    'The connection was lost before the answer came. Your request may have reached us: please wait for our call before you send it again.',
    'انقطع الاتصال قبل وصول الرد، وربما وصلنا طلبك. نرجو انتظار اتصالنا قبل إرساله مرة أخرى.',
  ],
} satisfies Texts;
