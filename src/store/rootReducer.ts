import { combineReducers } from 'redux';
import { changePassword, changePhone, myAccounts, otherApps, personalData } from './slices/accountForms';
import { auth } from './slices/auth';
import { cart } from './slices/cart';
import { categories } from './slices/categories';
import { kafalaty, myDeductions, myProjects, mySponsership } from './slices/commitments';
import { fastDonationCompaignDetails, fastDonations, paymentInstallments } from './slices/fastDonations';
import { collectors, goodnessFeed } from './slices/feeds';
import { feMirel } from './slices/feMirel';
import { gift } from './slices/gift';
import { globalData } from './slices/globalData';
import { main } from './slices/main';
import { notifications } from './slices/notifications';
import { profile } from './slices/profile';
import { project } from './slices/project';
import { projectAlbum } from './slices/projectAlbum';
import { projects } from './slices/projects';
import { publicPersonalCampaigns } from './slices/publicPersonalCampaigns';
import { searchCards } from './slices/searchCards';
import { dailySadaka, ramadanEftar, ramadanProjects } from './slices/seasonal';
import { customSubCategory, subCategory, subSubCategory } from './slices/subCategories';

export const rootReducer = combineReducers({
  auth,
  profile,
  main,
  subCategory,
  subSubCategory,
  customSubCategory,
  projects,
  project,
  gift,
  dailySadaka,
  categories,
  ramadanEftar,
  ramadanProjects,
  cart,
  kafalaty,
  myDeductions,
  myProjects,
  paymentInstallments,
  fastDonations,
  notifications,
  otherApps,
  feMirel,
  changePassword,
  personalData,
  changePhone,
  myAccounts,
  collectors,
  projectAlbum,
  globalData,
  searchCards,
  publicPersonalCampaigns,
  goodnessFeed,
  fastDonationCompaignDetails,
  mySponsership,
});

export type RootState = ReturnType<typeof rootReducer>;
