import { getInitialLink, subscribeLinks } from './links';
import { subscribeConnection } from './network';
import { storage } from './storage';

interface Incoming {
  link: string;
  /** The link has opened the app. */
  isFirst?: boolean;
}

type Open = (incoming: Incoming) => void;

/** What the phone has handed over: after a restart it does so again with one of them. */
const handed = new Set<string>();
/** The last one that came, until its page can open. */
let waiting: Incoming | undefined;
let open: Open | undefined;
let isConnected = true;

function goOn(): void {
  if (!waiting || !open || !isConnected) return;
  const incoming = waiting;
  waiting = undefined;
  open(incoming);
}

function take(incoming: Incoming): void {
  waiting = incoming;
  goOn();
}

/** Takes what a message or another source leads to, after the time that its page needs. */
export function takeLink(link: unknown, delay = 0): void {
  if (typeof link !== 'string' || !link) return;
  if (delay) setTimeout(() => take({ link }), delay);
  else take({ link });
}

/** What was tapped before something that the donor has to see now: its page would cover that. */
export function forgetLink(): void {
  waiting = undefined;
}

const TABS_APPEAR = 200;

/** To be told when the tabs are there: what has waited for them opens, and from then on whatever comes. */
export function openLinksWith(opener: Open): () => void {
  const start = setTimeout(() => {
    open = opener;
    goOn();
  }, TABS_APPEAR);
  return () => {
    clearTimeout(start);
    open = undefined;
  };
}

const KEPT = 'incomingLink';

interface Kept {
  handed: string[];
  waiting?: Incoming;
}

/** The link that the phone has opened the app by, unless it is an old one; after a restart, the one that waited. */
async function readFirst(): Promise<void> {
  const [link, text] = await Promise.all([getInitialLink(), storage.get(KEPT).catch(() => null)]);
  if (text) storage.remove(KEPT).catch(() => {});
  const kept: Kept = text ? JSON.parse(text) : { handed: [] };
  if (link) handed.add(link);
  if (link && !kept.handed.includes(link)) take({ link, isFirst: true });
  else if (kept.waiting) take(kept.waiting);
}

/** To be told before the app restarts. */
export async function keepLinks(): Promise<void> {
  if (handed.size === 0 && !waiting) return;
  await storage.set(KEPT, JSON.stringify({ handed: [...handed], waiting } satisfies Kept)).catch(() => {});
}

/** Listens for as long as the app is drawn. Android may end that, and draw it anew by another link. */
export function hearLinks(): () => void {
  const ends = [
    subscribeLinks(link => {
      handed.add(link);
      take({ link });
    }),
    subscribeConnection(connection => {
      isConnected = connection === 'connected';
      goOn();
    }),
  ];
  readFirst().catch(() => {});
  return () => {
    for (const end of ends) end();
  };
}
