// Lists of what has happened. They forget their oldest entries.

/** For a list whose latest entry is the last. */
export function addLast<T>(history: T[], entry: T, most: number): void {
  history.push(entry)
  history.splice(0, Math.max(0, history.length - most))
}

/** For a list whose latest entry is the first. */
export function addFirst<T>(history: T[], entry: T, most: number): void {
  history.unshift(entry)
  history.splice(most)
}
