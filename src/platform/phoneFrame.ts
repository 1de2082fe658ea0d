/** Starts the app: in a wide window inside the frame of a phone, not around it. */
export function startInPhone(start: () => void): void {
  // Whatever throws while the first code still runs makes the browser read all of it once more: a tenth of the start.
  if (!drawPhoneFrame()) queueMicrotask(start);
}

const PHONE = { width: 375, height: 812 };
const WIDEST_PHONE = 600;

/** In a wide window, shows the same page in a frame of phone size and says so. */
function drawPhoneFrame(): boolean {
  if (window.self !== window.top || window.innerWidth <= WIDEST_PHONE) return false;

  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = 'Halvera';
  frame.allow = 'clipboard-read; clipboard-write; geolocation; microphone; payment; web-share';
  Object.assign(frame.style, {
    width: `${PHONE.width}px`,
    height: `min(${PHONE.height}px, calc(100vh - 48px))`,
    border: '10px solid #121212',
    borderRadius: '44px',
    boxShadow: '0 24px 64px #07204733',
    background: '#FFFFFF',
  });
  Object.assign(document.body.style, {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: '100vh',
    background: 'linear-gradient(160deg, #F2F6F9, #FBF2F7)',
  });
  document.body.replaceChildren(frame);
  return true;
}
