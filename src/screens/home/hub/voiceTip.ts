import { act } from '../../../store/run';

const KEY = 'siriAlertVisibility1';
const steps = ['1', '2', '3', '4', '5'] as const;

/** The step after the one that the device keeps. Nothing once the donor has seen the tip at five starts. */
export function nextTipStep(kept: string | null): string | undefined {
  const place = steps.indexOf(kept as (typeof steps)[number]);
  return steps[place + 1];
}

let decision: Promise<boolean> | undefined;

/** Whether this run of the app shows the tip about the voice assistant. */
export const showsVoiceTip = act(({ storage }) => {
  decision ??= (async () => {
    const step = nextTipStep(await storage.get(KEY));
    if (step) await storage.set(KEY, step);
    return step !== undefined;
  })();
  return decision;
});
