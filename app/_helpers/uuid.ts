const HEX = 16;
const BYTES = 16;

/** A random UUID v4. `crypto.randomUUID` is missing in some phones' web views. */
export function uuid() {
  const bytes = crypto.getRandomValues(new Uint8Array(BYTES));
  const digits = [...bytes].map((byte) => byte.toString(HEX).padStart(2, '0')).join('');
  const variant = '89ab'[(bytes[0] ?? 0) % '89ab'.length];
  const groups = [
    digits.slice(0, 8),
    digits.slice(8, 12),
    `4${digits.slice(13, 16)}`,
    `${variant}${digits.slice(17, 20)}`,
    digits.slice(20),
  ];
  return groups.join('-') as ReturnType<Crypto['randomUUID']>;
}
