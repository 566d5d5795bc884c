/** Hands a text to another app. False where the device has nothing to do that with. */
export type ShareText = (message: string) => Promise<boolean>;
