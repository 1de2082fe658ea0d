/** The picture that covers the app while it starts: in a browser, the page's element of this id. */
const LAUNCH_SCREEN = 'launch-screen';

/** Keeps the launch screen until it is hidden. */
export function keepLaunchScreen(): void {}

export function hideLaunchScreen(): void {
  document.getElementById(LAUNCH_SCREEN)?.remove();
}
