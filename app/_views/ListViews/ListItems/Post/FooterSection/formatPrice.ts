const cut = (value: number, unit: number) => Math.floor((value * 100) / unit) / 100;

/** Puts a comma before every group of three digits. */
const commaNumber = (text: string) =>
  text.replace(/\d{4,}/g, (digits) => {
    const first = digits.length % 3 || 3;
    return digits.slice(0, first) + digits.slice(first).replace(/\d{3}/g, ',$&');
  });

/** Abbreviates a price ("1.23K"). Truncates instead of rounding, so it is never overstated. */
export function formatPrice(price: string | number): string {
  const value = Number(price);
  if (value > 999_999) return `${cut(value, 1_000_000)}M`;
  if (value > 999) return `${cut(value, 1000)}K`;
  return commaNumber(String(price));
}
