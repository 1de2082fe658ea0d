/*
 * Keeps the voice assistant's language for the whole app: 'en' until readVoiceLanguage has found
 * another.
 */
import { getSelectedSiriLanguage } from '../../../platform/siri';

let language = 'en';

/** Language of the phone's voice assistant. */
export const voiceLanguage = (): string => language;

export async function readVoiceLanguage(): Promise<void> {
  // A failed reading counts as none, and the language stays as it was.
  const selected = await getSelectedSiriLanguage().catch(() => undefined);
  // 'ar-QA' becomes 'ar'; if nothing stands before the hyphen, the whole text is kept.
  if (selected) language = selected.split('-', 1)[0] || selected;
}
