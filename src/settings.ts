import { origin } from './platform/origin';

/*
 * Every value that differs between builds. The bundler replaces each `process.env.EXPO_PUBLIC_…` by its text,
 * so every name stands here in full. An address of "/" is the one that served the app.
 */

const missing: string[] = [];

function needed(name: string, value: string | undefined): string {
  if (!value) missing.push(name);
  return value ?? '';
}

const optional = (value: string | undefined): string | undefined => value || undefined;

/** An address that ends in "/". */
function base(address: string): string {
  const absolute = address.startsWith('/') ? origin + address : address;
  return absolute.endsWith('/') ? absolute : `${absolute}/`;
}

const siteUrl = base(needed('EXPO_PUBLIC_SITE_URL', process.env.EXPO_PUBLIC_SITE_URL));
const onSite = (address: string | undefined) => (address ? base(address) : siteUrl);

/** What attribution hears of: each event has a token, and one without is told to nobody. */
export const attributionEvents = [
  'addToBasket',
  'appSupport',
  'cardPayment',
  'checkout',
  'deleteFromBasket',
  'donateNow',
  'loginMethod',
  'purchase',
  'registration',
  'registrationType',
  'search',
] as const;

export type AttributionEvent = (typeof attributionEvents)[number];

/** "registration=abc123,purchase=def456" */
function eventTokens(text = ''): Partial<Record<AttributionEvent, string>> {
  return Object.fromEntries(
    text
      .split(',')
      .filter(Boolean)
      .map(pair => pair.split('=')),
  );
}

export const settings = {
  /** Base address of the web service. */
  serviceUrl: base(needed('EXPO_PUBLIC_SERVICE_URL', process.env.EXPO_PUBLIC_SERVICE_URL)),
  /** The charity's web site. */
  siteUrl,
  /** Pictures of countries, categories and causes. */
  imagesUrl: onSite(process.env.EXPO_PUBLIC_IMAGES_URL),
  /** Host of the charity's own short links. */
  shortLinksUrl: onSite(process.env.EXPO_PUBLIC_SHORT_LINKS_URL),
  /** The word for the programme of convoys in addresses of the web site. */
  convoysPage: needed('EXPO_PUBLIC_CONVOYS_PAGE', process.env.EXPO_PUBLIC_CONVOYS_PAGE),
  /** Host of the attribution provider's short links of this app. */
  attributionLinksUrl: optional(process.env.EXPO_PUBLIC_ATTRIBUTION_LINKS_URL),

  cardPaymentUrl: onSite(process.env.EXPO_PUBLIC_CARD_PAYMENT_URL),
  debitPaymentUrl: onSite(process.env.EXPO_PUBLIC_DEBIT_PAYMENT_URL),
  /** Signs saved-card payments; without it they are switched off. */
  savedCardSecret: optional(process.env.EXPO_PUBLIC_SAVED_CARD_SECRET),
  /** The account that the service books payments of unregistered donors on. */
  guestDonorId: needed('EXPO_PUBLIC_GUEST_DONOR_ID', process.env.EXPO_PUBLIC_GUEST_DONOR_ID),
  applePayMerchant: optional(process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT),
  googlePayMerchant: optional(process.env.EXPO_PUBLIC_GOOGLE_PAY_MERCHANT),
  gatewayMerchant: optional(process.env.EXPO_PUBLIC_GATEWAY_MERCHANT),

  timeLabel: needed('EXPO_PUBLIC_TIME_LABEL', process.env.EXPO_PUBLIC_TIME_LABEL),
  /** 32 places: `x` any digit, `y` the variant digit, the rest fixed marks. */
  requestIdTemplate: needed('EXPO_PUBLIC_REQUEST_ID_TEMPLATE', process.env.EXPO_PUBLIC_REQUEST_ID_TEMPLATE),
  aesKey: needed('EXPO_PUBLIC_AES_KEY', process.env.EXPO_PUBLIC_AES_KEY),
  aesIv: needed('EXPO_PUBLIC_AES_IV', process.env.EXPO_PUBLIC_AES_IV),
  ctrStart: Number(needed('EXPO_PUBLIC_CTR_START', process.env.EXPO_PUBLIC_CTR_START)),

  /** Country code and number, digits only. */
  supportPhone: needed('EXPO_PUBLIC_SUPPORT_PHONE', process.env.EXPO_PUBLIC_SUPPORT_PHONE),
  /** Answers chats, where it is another number than the one for calls. */
  whatsAppPhone: optional(process.env.EXPO_PUBLIC_WHATSAPP_PHONE),
  appStoreId: optional(process.env.EXPO_PUBLIC_APP_STORE_ID),
  playStoreId: optional(process.env.EXPO_PUBLIC_PLAY_STORE_ID),
  zakatAppStoreId: optional(process.env.EXPO_PUBLIC_ZAKAT_APP_STORE_ID),
  zakatPlayStoreId: optional(process.env.EXPO_PUBLIC_ZAKAT_PLAY_STORE_ID),

  oneSignalAppId: optional(process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID),
  uxCamKey: optional(process.env.EXPO_PUBLIC_UXCAM_KEY),
  insiderPartner: optional(process.env.EXPO_PUBLIC_INSIDER_PARTNER),
  insiderAppGroup: optional(process.env.EXPO_PUBLIC_INSIDER_APP_GROUP),
  adjustToken: optional(process.env.EXPO_PUBLIC_ADJUST_TOKEN),
  adjustEvents: eventTokens(process.env.EXPO_PUBLIC_ADJUST_EVENTS),
  facebookAppId: optional(process.env.EXPO_PUBLIC_FACEBOOK_APP_ID),
  /** "1" when the Firebase files of both phones are in place. */
  firebase: optional(process.env.EXPO_PUBLIC_FIREBASE),
  googleClientId: optional(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID),
  recaptchaAndroidKey: optional(process.env.EXPO_PUBLIC_RECAPTCHA_ANDROID_KEY),
  recaptchaIosKey: optional(process.env.EXPO_PUBLIC_RECAPTCHA_IOS_KEY),
  recaptchaWebKey: optional(process.env.EXPO_PUBLIC_RECAPTCHA_WEB_KEY),

  /** The phone that a browser presents itself as. */
  previewOs: process.env.EXPO_PUBLIC_PREVIEW_OS === 'ios' ? ('ios' as const) : ('android' as const),
};

if (missing.length > 0) throw new Error(`Settings that this build lacks: ${missing.join(', ')}`);
