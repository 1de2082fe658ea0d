export interface RecaptchaClient {
  /** A token that proves to the service that a person started the action. */
  execute(action: string): Promise<string>;
}

/** What a build without a key sends. The charity's service refuses it; the stand-in service takes it. */
export const standInClient: RecaptchaClient = { execute: async () => 'no-captcha' };
