/** 3 to 9 plain letters and digits. */
export const validateName = (name = ''): boolean => /^[a-zA-Z0-9]{3,9}$/.test(name);

/** True when a Vietnamese number, old or new, stands somewhere in the text. */
export const validatePhoneNumber = (text: string): boolean => /[+840|](?:[35789]|1[2689|])\d{8}\b/.test(text);

/** A text that is a Vietnamese mobile number and nothing else. */
export const regexPhoneNumber = /^(?:\+84|0)(?:3[2-9]|5[689]|7[06-9]|8[1-9]|9[0-46-9])\d{7}$/;

/** A text that is an e-mail address and nothing else. It is global: `test` and `exec` remember where they stopped. */
export const regextEmail = /^[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/g;
