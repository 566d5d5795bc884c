/** As "150.000 ₫": money from Vietnam reads so in every language of the app. */
export function moneyText(amount: number, currency: string): string {
  try {
    return new Intl.NumberFormat('vi-VN', { style: 'currency', currency }).format(amount);
  } catch {
    // No currency that anybody knows.
    return `${amount} ${currency}`.trim();
  }
}
