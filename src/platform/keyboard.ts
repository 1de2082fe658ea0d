/** How much of the screen the phone's keyboard hides. A browser makes room for it by itself. */
export const useKeyboardHeight = (): number => 0;

/** Which of the things that are drawn as a control, and are none to the browser, each key presses. */
const pressedBy: Record<string, string> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=menuitem]',
  Enter: '[role=link]',
};

/** Browsers press by keys only what is a control to them, and buttons bring it along. */
export function pressByKeys(): void {
  const press = (event: KeyboardEvent) => {
    const { key, target, repeat } = event;
    const roles = pressedBy[key];
    if (!roles || !(target instanceof HTMLElement) || target.matches('a, input') || !target.matches(roles)) return;
    // The space bar would scroll the page as well.
    event.preventDefault();
    if (!repeat) target.click();
  };
  document.addEventListener('keydown', press, true);
}
