/** Only Android 13 and later have a permission of the system's own for this; elsewhere messaging asks. */
export async function requestNotificationPermission(): Promise<void> {}
