/** An amount as the learner's part of the world writes it. */
export const moneyText = (amount: number, currency: string): string =>
  new Intl.NumberFormat(currency === 'VND' ? 'vi-VN' : 'en', {
    style: 'currency',
    currency,
    trailingZeroDisplay: 'stripIfInteger',
  }).format(amount);
