import type { Texts } from '../texts';

/** The projects that a donor has given whole or helped to fund. */
export const ownProjects = {
  myProjects: ['My Projects', 'مشاريعي'],
  privateProjects: ['Private Projects', 'مشاريع خاصة'],
  contributions: ['Contribution Projects', 'مشاريع مساهمة'],

  sortedBy: ['Sorted by', 'مصنف حسب'],
  filterResults: ['Filter Results', 'تنقية النتائج'],
  clearAll: ['Clear All', 'امسح الكل'],
  searchWord: ['Search word', 'كلمة البحث'],
  status: ['Status', 'الحالة'],
  allProjects: ['All projects', 'كل المشاريع'],
  projectsWaiting: ['Projects waiting to start', 'مشاريع في إنتظار البدأ'],
  projectsInProgress: ['Projects in progress', 'مشاريع تحت التنفيذ'],
  projectsCompleted: ['Completed projects', 'المشاريع المنجزة'],
  projectsOverdue: ['Payment of project arrears', 'دفع متأخرات المشاريع'],
  sortBy: ['Sort By', 'ترتيب حسب'],
  latestFirst: ['Creation Date - Latest', 'تاريخ الإنشاء - الأحدث'],
  oldestFirst: ['Creation Date - Oldest', 'تاريخ الإنشاء - الأقدم'],
  showResults: ['Show results', 'إظهار نتيجة'],
  noneFound: ['No results found', 'لم يتم العثور علي نتائج'],
  changeSearch: ['Please change your search word or search settings', 'يرجي تغيير كلمة البحث أو إعدادات البحث'],

  waiting: ['waiting to start', 'في إنتظار البدء'],
  inProgress: ['in progress', 'تحت التنفيذ'],
  completed: ['Completed projects', 'المشاريع المنجزة'],
  allPaid: ['Total amount has been paid', 'تم دفع اجمالي مبلغ المشروع'],
  mirel: ['Mirel', 'في ميريل'],
  followUp: ['Follow Up', 'تابع المشروع'],
  latePayments: ['Late Payments', 'دفع المتأخرات'],
  arrearsPayment: ['Arrears payment', 'دفع المتأخرات'],
  goOn: ['Continue your project', 'تابع مشروعك'],
  pictures: ['Pictures', 'الصور'],
  receipts: ['Receipts', 'الإيصالات'],
} satisfies Texts;
