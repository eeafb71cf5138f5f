import { CSVMonsterData } from '@/staticdata/monsters'
import { opposite, Side } from '../../kinds'
import { MonsterKind } from '../../monster/monsterKinds'
import type { ExtraMonster } from '../../net/monsterInfo'
import { PveActionControl } from '../../PveActionControl'
import { PveWaveControl } from '../../PveWaveControl'
import { StatePVEPlayBoss } from '../../state/StatePVEPlayBoss'
import { VOPveControl } from '../../vos/VOPveControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** What a monster would have beyond this becomes a reduction of its damage. */
const MOST_HP = 900_000_000

/** Calls the monster p1, p4 times as strong: against the rival, or for its energy (at most p2) where there is none. */
export class PveSkillEffectPlayerSkillSummonBoss extends AbsRowEffect {
  check(): boolean {
    const battle = VOPveControl.getInstance()
    if (battle.isBattleMod() && !StatePVEPlayBoss.bossEnterIng)
      this.add(opposite(this.source.homeaway), this.againstRival())
    else if (battle.isOneLineTypeMod()) this.forEnergy()
    return true
  }

  private againstRival(): Values {
    const { p1, p4 } = this.row
    const sent = playerOfCamp(this.camp).summonMonsterInfo
    const monster = CSVMonsterData.getData(p1)
    if (!sent) return { hp: monster?.hp ?? 1, sp: monster?.dropEnergy ?? 0 }
    const hp = Math.min(Math.floor(sent.hp * p4 * p4), MOST_HP)
    const toughness = (hp / (1 - Math.max(sent.finalReduce, 0))) * p4
    return { hp, sp: 0, finalReduce: 1 - Math.min(toughness, MOST_HP) / toughness }
  }

  private forEnergy(): void {
    const battle = VOPveControl.getInstance()
    // Where each partner has a path to hold, it comes to whoever has called it.
    const isForOne =
      battle.isDuelMatchMod() || battle.isHuntingRace() || battle.isMythicPlus() || battle.isRoguelikeMod()
    const wave = PveWaveControl.getInstance().getWave()
    const sp = Math.floor(Math.min(100 * (wave / 10 + 1), this.row.p2) * this.row.p4) * (isForOne ? 2 : 1)
    // Waves count from 0, and a monster without hit points could never be killed.
    const hp = Math.max(100 * wave, 1)
    for (const side of isForOne ? [this.source.homeaway] : [Side.home, Side.away]) this.add(side, { hp, sp })
  }

  private add(homeaway: number, values: Values): void {
    PveActionControl.getInstance().addMonsterBySeaBoss({
      id: this.row.p1,
      homeaway,
      kind: MonsterKind.seaMonster,
      ...values,
    })
  }
}

type Values = Pick<ExtraMonster, 'hp' | 'sp' | 'finalReduce'>

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillSummonBoss, [EffectType.skillSummonsBoss])
