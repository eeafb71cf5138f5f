import { TowerTimeBuffGropeTableDataUtils } from '@/modules/utils/towers'
import { GivenBy } from '../buff/buffTypes'
import { opposite } from '../kinds'
import type { BOTower } from '../tower/BOTower'
import { AbsSkillEffect } from './AbsSkillEffect'
import { EffectType } from './effectTypes'
import { allUnits, battle, buffs, carriersOf, give, levelOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

const Mode = { versus: 1, together: 2 } as const

/**
 * Time pieces of both camps buff all pieces of their merge level; with a p2 of 1 the lower ones too. A p1 of 1
 * brings the awakened buffs.
 */
export class PveSkillEffectTowerTimeChanges extends AbsSkillEffect {
  check(): void {
    const clocks = carriersOf(EffectType.clock, allUnits())
    // One that leaves takes its buffs along.
    if (!clocks.length) return
    for (const clock of clocks) buffs().removeBuffEffect(clock, GivenBy.clock)
    for (const piece of allUnits())
      for (const camp of [opposite(piece.voRole.campId), piece.voRole.campId])
        buffFrom(
          clocks.filter(clock => clock.voRole.campId === camp),
          piece,
        )
  }
}

const rowOf = (clock: BOTower) => clock.voRole.getSkillEffectDataByType(EffectType.clock)!

/** The clocks are those of one camp. */
function buffFrom(clocks: readonly BOTower[], piece: BOTower): void {
  const level = levelOf(piece)
  const exact = clocks.filter(clock => levelOf(clock) === level)
  const covering = clocks.filter(
    clock => exact.includes(clock) || (rowOf(clock).p2 === 1 && levelOf(clock) > level),
  )
  const source = (exact[0] ?? covering[0])?.voRole
  if (!source) return
  const isOwn = source.campId === piece.voRole.campId
  const mode = battle().isBattleMod() ? Mode.versus : Mode.together
  const count = isOwn || mode === Mode.together ? covering.length : exact.length
  const row = TowerTimeBuffGropeTableDataUtils.getTowerTimeGrope(level, mode, count)
  if (!row) return
  const [plain, awakened] = isOwn
    ? [row.meBuffId, row.awakenMeBuffId]
    : [row.otherBuffId, row.awakenOtherBuffId]
  give(piece, [clocks.some(clock => rowOf(clock).p1 === 1) ? awakened : plain], source)
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerTimeChanges, [EffectType.clock])
