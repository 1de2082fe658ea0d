import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';

export interface WebFrameHandle {
  /** Nothing happens at either end of the history. */
  goBack(): void;
  goForward(): void;
  reload(): void;
}

export interface WebFrameProps {
  address: string;
  /** Go with the request for this address alone, but Android keeps the browser's name; a real browser sends none. */
  headers?: Record<string, string>;
  /** A name for screen readers. */
  title?: string;
  /** Hears every address that the page moves to. */
  onAddress?(address: string): void;
  onLoadStart?(): void;
  onLoadEnd?(): void;
  /** The page sends its form or moves on: the answer can take long. */
  onLeave?(): void;
  onFail?(): void;
  /** The address led to a file, which Android saves, or into another app. */
  onNoPage?(): void;
  ref?: Ref<WebFrameHandle>;
}

/** A web page inside the app. Of pages from elsewhere the browser tells neither address nor history. */
export function WebFrame({ address, title, onAddress, onLoadStart, onLoadEnd, onLeave, ref }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const trail = useRef({ pages: [] as string[], at: -1 }).current;

  function step(by: number) {
    const page = trail.pages[trail.at + by];
    if (!page) return;
    trail.at += by;
    frame.current?.contentWindow?.location.replace(page);
  }
  useImperativeHandle(ref, () => ({
    goBack: () => step(-1),
    goForward: () => step(1),
    reload: () => frame.current?.contentWindow?.location.replace(trail.pages[trail.at] ?? address),
  }));

  // The first page keeps the window of the empty one before it: its form may be sent before its last picture has come.
  useEffect(() => {
    ownWindow(frame.current)?.addEventListener('submit', () => onLeave?.());
  }, [onLeave]);

  function arrive() {
    onLoadEnd?.();
    const page = ownWindow(frame.current);
    if (!page) return;
    const leave = () => {
      onLeave?.();
      onLoadStart?.();
    };
    // The answer to a form can take long: its load begins when it is sent off.
    page.addEventListener('submit', leave);
    // A page that goes because the app is closed loads nothing: the timer goes, too.
    page.addEventListener('pagehide', () => setTimeout(leave));
    const { href } = page.location;
    if (href !== trail.pages[trail.at]) trail.pages.splice(++trail.at, Number.POSITIVE_INFINITY, href);
    onAddress?.(href);
  }

  return (
    <iframe ref={frame} src={address} title={title} onLoad={arrive} style={{ flex: 1, width: '100%', border: 0 }} />
  );
}

/** The window of a page from the app's own address; others are closed to it. */
function ownWindow(frame: HTMLIFrameElement | null): Window | null {
  try {
    return frame?.contentWindow?.location.href ? frame.contentWindow : null;
  } catch {
    return null;
  }
}
