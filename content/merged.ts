/** The named things of several files as one. A name belongs to one file: another one would replace it unseen. */
export function merged<T>(files: Readonly<Record<string, Readonly<Record<string, T>>>>): Record<string, T> {
  const all: Record<string, T> = {}
  for (const [file, named] of Object.entries(files))
    for (const [name, value] of Object.entries(named)) {
      if (Object.hasOwn(all, name)) {
        const first = Object.keys(files).find(other => Object.hasOwn(files[other], name))
        throw new Error(`"${name}" stands both in ${first} and in ${file}`)
      }
      all[name] = value
    }
  return all
}
