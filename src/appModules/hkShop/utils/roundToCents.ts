/** An amount to show. The server's own sums may end in stray digits, as in 199.90000000000003. */
export const roundToCents = (amount?: number | string | null) => Math.round(Number(amount) * 100) / 100 || 0;
