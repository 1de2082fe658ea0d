import { Platform } from 'react-native';
import { settings } from '../settings';
import { outsideService } from './outsideService';
import type { fetchRecaptchaClient as Fetch } from './recaptcha';
import { standInClient } from './recaptchaClient';

type Sdk = typeof import('@google-cloud/recaptcha-enterprise-react-native');

const key = Platform.OS === 'ios' ? settings.recaptchaIosKey : settings.recaptchaAndroidKey;

const withRecaptcha = outsideService(
  'The captcha',
  key,
  (): Sdk => require('@google-cloud/recaptcha-enterprise-react-native'),
);

export const fetchRecaptchaClient: typeof Fetch = async () => {
  const client = await withRecaptcha(async ({ Recaptcha, RecaptchaAction }) => {
    const { execute } = await Recaptcha.fetchClient(key ?? '');
    return { execute: (action: string) => execute(RecaptchaAction.custom(action)) };
  });
  return client ?? standInClient;
};
