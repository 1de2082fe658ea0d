/** What a control does, and to what, for who doesn't see that beside it. The service doesn't name everything. */
export const controlName = (action: string, what: string | undefined): string => (what ? `${action}: ${what}` : action);
