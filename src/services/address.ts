/** What every request can read of the session, the device and the settings. */
export interface CallValues {
  donorId: string | number | null;
  tempDonorId: string | number | null;
  donorIdOrFallback: string | number;
  language: '1' | '2';
  isIOS: 'true' | 'false';
  version: string;
}

/**
 * `{0}` an argument, `{0.field}` a field of a record argument, `{donorId}` a value of the call;
 * `{0=x}` takes x when the argument is left out, `{0||x}` whenever it is empty.
 */
const PLACEHOLDER = /\{(\w+)(?:\.(\w+))?(?:(=|\|\|)([^}]*))?\}/g;
const LONE_SURROGATE = /[\uD800-\uDFFF]/gu;

/** Half an emoji, as a cut text may hold at its end, can't be encoded: it gives way to the sign for what is unreadable. */
export const wellFormed = (text: string): string => text.replace(LONE_SURROGATE, '\uFFFD');

/** A query value: nothing in it can break or add a key; commas and slashes stay readable. */
const encodeValue = (value: unknown) =>
  encodeURIComponent(wellFormed(String(value)))
    .replace(/%2C/g, ',')
    .replace(/%2F/g, '/');

function read(name: string, field: string | undefined, values: CallValues, args: unknown[]): unknown {
  const source = /^\d+$/.test(name) ? args[Number(name)] : values[name as keyof CallValues];
  return field ? (source as Record<string, unknown> | undefined)?.[field] : source;
}

export function fillAddress(template: string, values: CallValues, args: unknown[]): string {
  return template.replace(PLACEHOLDER, (_all, name: string, field?: string, rule?: string, fallback?: string) => {
    const value = read(name, field, values, args);
    const isReplaced = rule === '||' ? !value : rule === '=' && value === undefined;
    return encodeValue(isReplaced ? fallback : value);
  });
}
