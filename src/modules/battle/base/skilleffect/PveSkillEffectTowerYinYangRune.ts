import { show } from '../seams/show'
import { showOnBadge } from '../showOnBadge'
import { has } from '../tower/asking'
import { SQUARES } from '../tower/grid'
import { BattleHeroSkillControl } from '../vos/BattleHeroSkillControl'
import { isTower } from '../vos/roleKinds'
import { VOBattleHero } from '../vos/VOBattleHero'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { carriersOf, give, unitOn, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'
import { inSkinOf, layToken } from './squareMarks'

/**
 * The hero p1 lays one rune at a time, the bone p3, on a seeded square. A yin-yang piece there collects it, up to
 * p2. All get the listed buff for the count, also who comes later. The camp passes through.
 */
export class PveSkillEffectTowerYinYangRune extends AbsTowerEffect {
  check(): unknown {
    const { row, extData: hero } = this
    const player = playerOfCamp(this.data as number)
    const isFull = player.runeNum >= row.p2
    const isBoardChange = isTower(this.attackTarget)
    if (!isFull && !isBoardChange && !player.runePos && hero instanceof VOBattleHero)
      player.runePos = layToken(
        player.camp,
        1 + player.yinYangSeed.randomMinMaxInt(0, SQUARES - 1),
        inSkinOf(hero, row.p3),
      )
    if ((!isFull && this.collects(player)) || isBoardChange) this.buffFamily(player)
    return player.camp
  }

  private collects(player: VOBattlePlayer): boolean {
    const { p1, p4 } = this.row
    const finder = player.runePos && unitOn(player.camp, player.runePos.position)?.voRole
    if (!finder || !has(finder, EffectType.yinYang)) return false
    if (p4) show.boneAtSquare(finder.m_voTowerPosition, finder.inSkin(p4))
    player.runePos?.remove()
    player.runePos = undefined
    player.runeNum++
    const hero = player.getBattleHeroByID(p1)
    if (hero) BattleHeroSkillControl.getInstance().restExistSkillEffectByVOBattleHero(hero, this.type)
    showOnBadge(player.camp, p1, player.runeNum)
    return true
  }

  private buffFamily({ camp, runeNum }: VOBattlePlayer): void {
    for (const piece of carriersOf(EffectType.yinYang, unitsOf(camp)))
      give(piece, [this.row.structIntVec[runeNum - 1]])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerYinYangRune, [EffectType.yinYangRune])
