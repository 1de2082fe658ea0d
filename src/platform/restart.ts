/** Starts the app afresh, with nothing but what is stored. */
export async function restart(): Promise<void> {
  window.location.reload();
}
