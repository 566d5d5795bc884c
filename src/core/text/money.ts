/** As "150.000 ₫": money from Vietnam reads so in every language of the app. An amount that is missing has no text. */
export function moneyText(amount: number | undefined, currency: string): string | undefined {
  if (amount === undefined) return undefined;
  try {
    return new Intl.NumberFormat('vi-VN', { style: 'currency', currency }).format(amount);
  } catch {
    // No currency that anybody knows.
    return `${amount} ${currency}`.trim();
  }
}

/** As "$12.5", or as "12.5$" with the sign behind it. An amount that is missing has no text. */
export function dollarText(amount: number | undefined, sign: 'before' | 'behind' = 'before'): string | undefined {
  if (amount === undefined) return undefined;
  return sign === 'before' ? `$${amount}` : `${amount}$`;
}
