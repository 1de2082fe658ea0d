import type { Fields } from '../ask.ts';
import { type Both, type Language, say } from '../language.ts';
import type { State } from '../state/state.ts';

export interface Request {
  state: State;
  language: Language;
  address: URL;
  form: Fields;
  cookies: string;
}

export interface Page {
  status: number;
  headers: Record<string, string>;
  body?: string;
}

/** Some pages wait for the bank. */
export type Answer<Value> = Value | Promise<Value>;

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

const STYLE = `
*{box-sizing:border-box}
body{margin:0;font:16px/1.5 Almarai,"Fira Sans",system-ui,sans-serif;color:#20365c;background:#f6f7f9}
main{max-width:440px;margin:0 auto;padding:24px 20px 48px}
h1{font-size:22px;margin:0 0 4px}
p{margin:0 0 16px;color:#5b6b85}
.card{background:#fff;border-radius:20px;padding:20px;box-shadow:0 2px 14px #0b1f3f14;margin-bottom:16px}
.lines{list-style:none;margin:0;padding:0}
.lines li{display:flex;justify-content:space-between;gap:16px;padding:8px 0;border-bottom:1px solid #eef0f4}
.amount{white-space:nowrap}
.total{display:flex;justify-content:space-between;font-weight:700;font-size:20px;padding-top:14px}
label{display:block;font-size:14px;margin:0 0 14px;color:#5b6b85}
input:not([type=checkbox]){display:block;width:100%;margin-top:6px;padding:13px 14px;font:inherit;color:#20365c;border:1px solid #d5dbe5;border-radius:12px;direction:ltr;text-align:start}
input:focus{outline:2px solid #b10c5f55;border-color:#b10c5f}
.row{display:grid;grid-template-columns:1fr 1fr;gap:12px}
.tick{display:flex;gap:10px;align-items:center}
button,.button{display:block;width:100%;padding:15px;border:0;border-radius:14px;background:#b10c5f;color:#fff;font:inherit;font-weight:700;text-align:center;text-decoration:none;cursor:pointer}
button:disabled{opacity:.5}
.quiet{background:none;color:#b10c5f;font-weight:400}
.note{font-size:13px;text-align:center;margin-top:16px}
.mark{display:grid;place-items:center;width:84px;height:84px;margin:32px auto 20px;border-radius:50%;color:#fff;font-size:40px}
.centre{text-align:center}`;

/** An app that shows the page inside its own follows the address by these words. */
const TELL_ADDRESS = `if(parent!==window)parent.postMessage({address:location.href},'*')`;

export function html(language: Language, title: Both, content: string, status = 200): Page {
  const heading = escapeHtml(say(title, language));
  return {
    status,
    headers: { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' },
    body: `<!doctype html><html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${heading}</title><style>${STYLE}</style><main>${content}</main><script>${TELL_ADDRESS}</script></html>`,
  };
}

/** One line of a form, under its label. */
export const field = (language: Language, name: string, label: Both, attributes: string) =>
  `<label>${escapeHtml(say(label, language))}<input name="${name}" required ${attributes}></label>`;

export const redirect = (address: string): Page => ({ status: 303, headers: { Location: address } });

/** A message that fills the page: a mark, a title and a text. */
export const notice = (language: Language, good: boolean, title: Both, text: Both, more = '', status = 200) =>
  html(
    language,
    title,
    `<div class="centre"><div class="mark" style="background:${good ? '#43c0b9' : '#f16474'}" aria-hidden="true">${good ? '✓' : '!'}</div><h1>${escapeHtml(say(title, language))}</h1><p>${escapeHtml(say(text, language))}</p>${more}</div>`,
    status,
  );
