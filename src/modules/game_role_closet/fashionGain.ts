import { word } from '@/globals/word'
import type { ItemFashionLevelTableData } from '@/staticdata/fashion'

/** What a fashion gives at one level, worn or not. */
export const fashionGain = ({ charm, allAttr: [crit] }: ItemFashionLevelTableData): string =>
  `${word('closet_charm', charm)}  ${word('closet_crit', crit.value / 100)}`
