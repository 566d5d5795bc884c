/** Codes by SMS that the identity service sends and checks itself, where the Tavo service leaves that to it. */
export interface PhoneCodes {
  /**
   * Sends a code to a number in international form, "+84912345678". Settles once it is on its way, with the handle
   * that the check needs. Fails with a message for the learner.
   */
  send(phone: string): Promise<string>;
  /** The identity token that proves the number to the service. A wrong or old code fails with a message. */
  confirm(handle: string, code: string): Promise<string>;
}
