import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { EquipAttrCompareUtils } from '@/modules/utils/EquipAttrCompareUtils'
import type { HeroAttribute } from '../growth'
import type { AttributeLine } from '../vos/heroAttributes'

/** What something gives, and what it would give. */
export const gainLines = (now: readonly HeroAttribute[], then = now): AttributeLine[] =>
  EquipAttrCompareUtils.getAttrBothCompare(then, now).map(
    ({ clientTab, valueRatioStr: value, nextValueRatioStr: next }) => ({
      icon: clientTab?.icon ?? '',
      name: clientTab ? word(clientTab.info) : '',
      value,
      next: next === value ? '' : next,
    }),
  )

/** A line without a picture, for a level or a limit. */
export const numberLine = (name: string, now: number, then: number): AttributeLine => ({
  icon: '',
  name,
  value: withCommas(now),
  next: then === now ? '' : withCommas(then),
})
