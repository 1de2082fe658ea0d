/*
 * Takes payments by Apple Pay or Google Pay through one library. The platform settles the key and
 * the payment method, and `canPay` and `pay` each build a new request inside `withWallet`. `pay`
 * shows the sheet and returns the token together with `complete`, through which the caller reports
 * the outcome to the wallet.
 */
import type {
  AndroidPaymentMethodDataInterface,
  IosPaymentMethodDataInterface,
  PaymentRequest,
} from '@rnw-community/react-native-payments';
import { Platform } from 'react-native';
import { settings } from '../settings';
import { outsideService } from './outsideService';
import type { Wallet } from './wallet';

type Sdk = typeof import('@rnw-community/react-native-payments');

const isApple = Platform.OS === 'ios';
/**
 * Google Pay needs both settings: if either is missing, the key is falsy and `isAvailable` is
 * false.
 */
const key = isApple ? settings.applePayMerchant : settings.googlePayMerchant && settings.gatewayMerchant;

const withWallet = outsideService(
  isApple ? 'Apple Pay' : 'Google Pay',
  key,
  (): Sdk => require('@rnw-community/react-native-payments'),
);

const currencyCode = 'QAR';
const countryCode = 'QA';

/**
 * The enums come from the loaded library, passed in as `sdk`, because the import above is of types
 * only.
 */
const applePay = ({ PaymentMethodNameEnum, SupportedNetworkEnum: network }: Sdk): IosPaymentMethodDataInterface => ({
  supportedMethods: PaymentMethodNameEnum.ApplePay,
  data: {
    merchantIdentifier: settings.applePayMerchant ?? '',
    supportedNetworks: [network.Visa, network.Mastercard],
    countryCode,
    currencyCode,
  },
});

/**
 * Development builds pay in Google's test environment, all others in production.
 */
const googlePay = ({
  PaymentMethodNameEnum,
  SupportedNetworkEnum: network,
  EnvironmentEnum,
}: Sdk): AndroidPaymentMethodDataInterface => ({
  supportedMethods: PaymentMethodNameEnum.AndroidPay,
  data: {
    supportedNetworks: [network.Visa, network.Mastercard],
    countryCode,
    currencyCode,
    environment: __DEV__ ? EnvironmentEnum.TEST : EnvironmentEnum.PRODUCTION,
    gatewayConfig: { gateway: 'mpgs', gatewayMerchantId: settings.gatewayMerchant ?? '' },
  },
});

/**
 * An amount of 12.5 becomes "12.50" and 50 becomes "50.00". Only Android also gets the total as a
 * displayed item.
 */
function requestFor(sdk: Sdk, amount: number): PaymentRequest {
  // Google takes whole sums or two decimals.
  const total = { label: 'Halvera', amount: { currency: currencyCode, value: amount.toFixed(2) } };
  return new sdk.PaymentRequest([isApple ? applePay(sdk) : googlePay(sdk)], {
    id: 'donation details',
    displayItems: isApple ? undefined : [total],
    total,
  });
}

/** How Android says no, as where Google's services are missing. */
function unlessUnsupported(error: Error & { code?: string }): boolean {
  // Just this one code turns into "cannot pay"; any other error reaches the caller of `canPay`.
  if (error.code !== 'E_UNSUPPORTED_ANDROID_PAY') throw error;
  return false;
}

/** An iPhone can always pay by wallet: what counts is a card in it. */
const canPay = (request: PaymentRequest) =>
  isApple ? request.hasEnrolledInstrument() : request.canMakePayment().catch(unlessUnsupported);

/**
 * A closed sheet rejects with an AbortError. It becomes undefined here, which `pay` returns as "no
 * payment".
 */
function unlessClosed(error: Error): undefined {
  if (error.name !== 'AbortError') throw error;
}

export const wallet: Wallet = {
  isAvailable: Boolean(key),
  // A request can't be built without a total, so it asks with 1 QAR; no sheet appears. Where
  // `withWallet` yields nothing, the answer is false.
  canPay: async () => (await withWallet(sdk => canPay(requestFor(sdk, 1)))) ?? false,
  pay: async amount =>
    withWallet(async sdk => {
      const response = await requestFor(sdk, amount).show().catch(unlessClosed);
      if (!response) return undefined;
      // An iPhone's whole response is sent as JSON, of Android's only the raw token.
      return {
        token: isApple ? JSON.stringify(response) : response.details.androidPayToken.rawToken,
        complete: isPaid => response.complete(isPaid ? sdk.PaymentComplete.SUCCESS : sdk.PaymentComplete.FAIL),
      };
    }),
};
