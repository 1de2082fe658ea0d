import { setTimeout as wait } from 'node:timers/promises';
import type { Device } from './device';

/** How long the donor reads a question, in milliseconds. */
const READING = 500;

/**
 * Whether the donor lets the app use something. Android's window keeps one listener: where a second question is put while
 * one is open, neither gets an answer. Expo's modules wait for theirs before they ask again.
 */
export function createQuestions({ os, allowed, refused }: Device) {
  let open: { isLost: boolean } | undefined;
  let lastOfExpo: Promise<unknown> = Promise.resolve();

  async function read() {
    const question = { isLost: Boolean(open) };
    if (open) open.isLost = true;
    open = question;
    await wait(READING);
    if (open === question) open = undefined;
    if (question.isLost) await new Promise(() => {});
  }

  async function ask(owner: string): Promise<boolean> {
    if (os === 'android' && !allowed.has(owner)) await read();
    if (!refused.has(owner)) allowed.add(owner);
    return allowed.has(owner);
  }

  return {
    ask,
    askByExpo(owner: string): Promise<boolean> {
      const answer = lastOfExpo.then(() => ask(owner));
      lastOfExpo = answer;
      return answer;
    },
  };
}

export type Questions = ReturnType<typeof createQuestions>;
