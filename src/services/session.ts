import type { HandshakeValues } from './signing';

/** What the client reads of the session, at the moment of each call. */
export interface SessionValues extends Partial<{ [Name in keyof HandshakeValues]: string | null }> {
  token?: string | null;
  /** A number after a sign-in, a text after a restart. */
  donorId?: string | number | null;
  tempDonorId?: string | number | null;
  /** The service knows the donor no more. */
  hasEnded?: boolean;
}

export interface ServiceSession {
  read(): SessionValues;
  /** Keeps one value of the handshake. */
  change(prop: keyof HandshakeValues, value: string): void;
  /** Removes the guest id that the device keeps, once its basket belongs to a donor. */
  forgetGuest(): Promise<void>;
  /** The service has ended the session: `read` says so from now on. Told again by what the donor tries in vain. */
  end(): void;
}
