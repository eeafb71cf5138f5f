/** Modules found by a pattern, by their file names without ending. */
export const byName = <T>(modules: Readonly<Record<string, T>>): Record<string, T> =>
  Object.fromEntries(
    Object.entries(modules).map(([file, value]) => [file.slice(file.lastIndexOf('/') + 1, -3), value]),
  )
