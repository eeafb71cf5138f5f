import { word } from '@/globals/word'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { ItemEquipForgeTableDataUtils as Stars } from '@/modules/utils/equipment'
import { summed } from '../../growth'
import type { AttributeLine } from '../../vos/heroAttributes'
import { gainLines, numberLine } from '../gainLines'

/** The row of the star that a piece would get next; nothing at its last one. */
export const nextStarOf = ({ id, starLevel }: VOHeroEquip) =>
  Stars.getItemEquipForgeEquipTab(id, starLevel + 1)

/** What the step to a star changes, at the level that the piece has. */
export function starLines({ id, levelData }: VOHeroEquip, star: number): AttributeLine[] {
  const [before, after] = [star - 1, star].map(at => Stars.getItemEquipForgeEquipTab(id, at))
  return [
    numberLine(
      word('hero_item_equip_forge_star_level_max_limit_info'),
      before?.levelUpTo ?? 0,
      after?.levelUpTo ?? 0,
    ),
    ...gainLines(summed(levelData?.attr, before?.attr), summed(levelData?.attr, after?.attr)),
  ]
}
