/** A phone is its own frame. */
export const drawPhoneFrame = (): boolean => false;
