import type { Ciphers } from './ciphers';
import type { ServiceSession } from './session';
import {
  createRequestId,
  handshakeDigest,
  minuteCount,
  parseHandshake,
  type RequestHeaders,
  requestToken,
  signRequest,
} from './signing';

interface ServiceDevice {
  isRTL: boolean;
  os: 'android' | 'ios';
  version: string;
  model: string;
  getUniqueId(): Promise<string>;
}

export interface SigningSettings {
  timeLabel: string;
  /** 32 places: `x` any digit, `y` the variant digit, the rest fixed marks. */
  requestIdTemplate: string;
}

export interface SignerParts {
  device: ServiceDevice;
  session: ServiceSession;
  settings: SigningSettings;
  ciphers: Ciphers;
  clock: () => number;
  random: () => number;
}

/** Signs requests with what the handshake handed out, read from the session each time. */
export function createSigner({ device, session, settings, ciphers, clock, random }: SignerParts) {
  const create_UUID = () => createRequestId(settings.requestIdTemplate, clock(), random);

  async function _getHashedInfo() {
    const { Segment, Pass, Key } = session.read();
    const token = requestToken({ Segment: `${Segment}`, Pass: `${Pass}` }, settings.timeLabel, minuteCount(clock()));
    return { token, appKey: Key };
  }

  async function buildRequestConfig(): Promise<{ headers: RequestHeaders }> {
    const { token: bearer = null } = session.read();
    const uniqueId = await device.getUniqueId();
    const { token, appKey } = await _getHashedInfo();
    if (appKey === undefined || appKey === null) throw new Error('The handshake with the service has not succeeded');
    return {
      headers: {
        ...signRequest(token, appKey, create_UUID()),
        Authorization: `Bearer ${bearer}`,
        CTH: '',
        DeviceId: device.model,
        DeviceUniqueId: uniqueId,
        'User-Agent': `Halvera/${device.os}/${device.version}`,
        EncryptedCheckoutId: '',
      },
    };
  }

  /** Opens the handshake's encrypted answer and keeps its three values in the session. */
  function _segmentPassKey(data: string): void {
    const text = ciphers.decryptFunc(data);
    if (text === undefined) throw new Error('The answer to the handshake cannot be read');
    const values = parseHandshake(text);
    session.change('Segment', values.Segment);
    session.change('Pass', values.Pass);
    session.change('Key', values.Key);
  }

  return {
    create_UUID,
    _getHashedInfo,
    buildRequestConfig,
    _segmentPassKey,
    createHandshakeDigest: () => handshakeDigest(settings.timeLabel, minuteCount(clock())),
  };
}
