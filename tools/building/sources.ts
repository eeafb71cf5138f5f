const sources = import.meta.glob<Record<string, unknown>>([
  '../../content/ui/*/*.tsx',
  '../../content/pictures/*.ts',
  '../../content/sounds/*.ts',
])

/** Loads a source of content by its file's name. */
export const load = <T = Record<string, unknown>>(file: string): Promise<T> =>
  sources[`../../${file}`]() as Promise<T>
