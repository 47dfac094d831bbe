/** Names differ in case and in the blanks after their commas. */
const normalized = (name: string) =>
  name
    .split(',')
    .map((part) => part.trim().toLowerCase())
    .join(',');

export const isSameName = (one: string, other: string) => normalized(one) === normalized(other);

/** Whether an entry is the one of this name, or below it. */
export const isWithin = (name: string, ancestor: string) =>
  `,${normalized(name)}`.endsWith(`,${normalized(ancestor)}`);
