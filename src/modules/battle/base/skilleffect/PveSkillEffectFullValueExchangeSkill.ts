import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { GivenBy } from '../buff/buffTypes'
import { CAMPS } from '../kinds'
import { showOnBadge } from '../showOnBadge'
import type { BOTower } from '../tower/BOTower'
import { ANY } from '../utils/fits'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { allUnits, battle, carriersOf, strip, unitsOf } from './families'
import { gather, gathered } from './gathering'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/**
 * Every p1 kills add its tower parameter to the hero p4, under the source p3. Once p2 is gathered, its carriers
 * exchange the first list's skills for the second's.
 */
export class PveSkillEffectFullValueExchangeSkill extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp, type } = this
    const isVersus = battle().isBattleMod()
    const total = () => gathered(row.p3, isVersus ? tower.homeaway : ANY, row.p4)
    if (!this.data && playerOfCamp(camp).killValue % row.p1 === 0 && total() < row.p2)
      gather(row.p3, tower, row.structTower, row.p4)
    const shown = Math.min(Math.trunc(total()), row.p2)
    if (shown >= row.p2)
      for (const piece of carriersOf(type, isVersus ? unitsOf(camp) : allUnits()))
        exchange(piece, piece.voRole.getSkillEffectDataByType(type)!)
    for (const one of isVersus ? [camp] : CAMPS) showOnBadge(one, row.p4, shown)
  }
}

function exchange(piece: BOTower, { structIntVec, structIntVec_ext }: CSVSkillEffectTableData): void {
  for (const id of structIntVec) piece.removeSkillByID(id)
  for (const id of structIntVec_ext) {
    if (piece.getSkillRefreshByID(id)) continue
    strip(piece, GivenBy.extraByKills)
    piece.addSkillByID(id)
    piece.activeSkill(id)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectFullValueExchangeSkill, [EffectType.extraByKills])
