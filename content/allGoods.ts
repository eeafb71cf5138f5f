import type { Goods } from './items'

/** The goods of all features: the default export of every file in `goods/`. */
export const goods: readonly Goods[] = Object.values(
  import.meta.glob<readonly Goods[]>('./goods/*.ts', { eager: true, import: 'default' }),
).flat()
