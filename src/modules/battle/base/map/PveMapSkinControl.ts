import { CSVMapSkinTableData } from '@/staticdata/looks'
import { Camp } from '../kinds'
import { VOPveControl } from '../vos/VOPveControl'

/** The property `skinType` of the map's objects whose tile is a "tileSkin". */
export const SkinType = { upper: 1, lower: 2 } as const

/** Which pictures the players' map skins put on the map. */
export class PveMapSkinControl {
  /** The file for a half of the map; "" if it has none. */
  static getSkinPath(skinType: number): string {
    const battle = VOPveControl.getInstance()
    const skinOf = (camp: number) => CSVMapSkinTableData.getData(battle.getPlayerInfoByCamp(camp).mapSkinID)
    const own = skinOf(Camp.own)
    if (battle.isBattleMod() || battle.isGuideMod())
      return (skinType === SkinType.upper ? skinOf(Camp.other)?.map_up : own?.map_down) ?? ''
    if (!own) return ''
    if (battle.isRoguelikeMod()) return own.map_down
    if (battle.isHuntingRace() || battle.isDuelMatchMod()) return own.map_hunting_all
    if (battle.isMythicPlus()) {
      const number = Math.min(Math.max(battle.setup.mythicMap ?? 1, 1), own.map_mythic_all.length)
      return own.map_mythic_all[number - 1] ?? ''
    }
    return battle.isCooperationMod() ? own.map_all : ''
  }
}
