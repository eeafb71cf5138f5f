/** Names that differ only in how they are written, as by capitals or wide letters, are the same. */
export const plain = (name: string): string => name.normalize('NFKC').toLowerCase()

export const isTakenName = (name: string, others: readonly { readonly name: string }[]): boolean =>
  others.some(other => plain(other.name) === plain(name))
