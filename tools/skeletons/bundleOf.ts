/** JSON files in one, each on a line of its own under its address, as `Loader.loadBundle` takes them apart. */
export const bundleOf = (files: readonly (readonly [address: string, json: string])[]): string =>
  `{\n${files.map(([address, json]) => `${JSON.stringify(address)}:${json}`).join(',\n')}\n}`
