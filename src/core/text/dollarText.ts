/** As "$12.5", or as "12.5$" with the sign behind it. An amount that is missing has no text. */
export function dollarText(amount: number | undefined, sign: 'before' | 'behind' = 'before'): string | undefined {
  if (amount === undefined) return undefined;
  return sign === 'before' ? `$${amount}` : `${amount}$`;
}
