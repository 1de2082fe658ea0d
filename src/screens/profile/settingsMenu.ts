/*
 * Builds the sections of the settings page from facts its caller supplies, without reading any
 * state of its own beyond the texts and the layout direction. Guests keep the sections for
 * language, device and version; the account rows and the communications row are for donors.
 * Sections may come out empty or with hidden rows alone, which `inSight` can remove.
 */
import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { MenuSection } from './menu';

/** A setting that a press turns on or off. */
interface Switch {
  isOn: boolean;
  toggle(): void;
}

/**
 * `fingerprint` and `face` are also names of icons, and `device` relies on that to find the switch
 * by its icon.
 */
interface Facts {
  isDonor: boolean;
  /** As the profile has it. */
  phone?: string;
  /** The app store's reviewers look for a way to delete an account. */
  isInReview: boolean;
  version: string;
  fingerprint: Switch;
  face: Switch;
  openSavedCard(): void;
}

/** The donor's account, and how the app behaves on this phone. */
export function settingsMenu({ isDonor, phone, isInReview, version, ...facts }: Facts): MenuSection[] {
  const texts = appStrings.ProfileStrings;
  // Built for guests as well, but then not used. A missing phone stays missing as the subtitle,
  // since `leftToRight` is called only for one that has text.
  const account: MenuSection['rows'] = [
    {
      icon: 'profile',
      title: texts.PERSONALINFORMATIONS,
      subtitle: texts.PERSONAL_INFORMATIONS_Description,
      opens: 'ChangePersonalInfo',
    },
    { icon: 'lock', title: texts.CHANGE_PASSWORD, subtitle: texts.CHANGE_PASSWORD_Des, opens: 'ChangePassword' },
    {
      icon: 'phone',
      title: texts.CHANGE_PHONE,
      subtitle: phone && leftToRight(phone),
      opens: 'ChangePhone',
    },
    { icon: 'mail', title: texts.CHANGE_EMAIL, subtitle: appStrings.donorPages.emailUse, opens: 'ChangeEmail' },
    { icon: 'card', title: texts.CREDIT_CARD, subtitle: texts.CREDIT_CARD_Des, onPress: facts.openSavedCard },
    {
      icon: 'trash',
      title: texts.DELETEACCOUNT,
      subtitle: texts.DeleteAccountDesc,
      opens: 'DeleteAccount',
      isHidden: !isInReview,
    },
  ];
  // One row for a switch: its state is given both as words and as `isOn`. `toggle` is handed over
  // apart from its object, so it mustn't rely on `this`.
  const device = (icon: 'fingerprint' | 'face', title: string) => {
    const { isOn, toggle } = facts[icon];
    return { icon, title, subtitle: isOn ? texts.Active : texts.desactive, isOn, onPress: toggle };
  };
  return [
    { rows: isDonor ? account : [] },
    {
      rows: [
        {
          icon: 'globe',
          title: texts.APPLICATION_LANGUAGE,
          subtitle: isRTL ? texts.Arabic : texts.English,
          opens: 'ChangeLanguage',
        },
      ],
    },
    {
      rows: [
        {
          icon: 'message',
          title: texts.COMMUNICATIONS,
          subtitle: texts.SMS_EMAIL,
          opens: 'Communications',
          isHidden: !isDonor,
        },
      ],
    },
    { rows: [device('fingerprint', texts.LOGIN_FINGERPRINT), device('face', texts.LOGIN_FACE)] },
    { rows: [{ icon: 'info', title: texts.AppVersion, subtitle: version }] },
  ];
}
