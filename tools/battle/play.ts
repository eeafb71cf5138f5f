import { BattleLoop } from '../../src/modules/battle/base/BattleLoop'
import type { BattleSetup } from '../../src/modules/battle/base/BattleSetup'
import { CAMPS } from '../../src/modules/battle/base/kinds'
import { PveControl } from '../../src/modules/battle/base/PveControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { hashOfBattle } from '../../src/modules/battle/base/record/hashOfBattle'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { transport } from '../../src/modules/battle/base/seams/transport'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { VOPveReportControl } from '../../src/modules/battle/base/vos/VOPveReportControl'
import { VOBattlePveFigthControl } from '../../src/modules/battle/battle_pve/vos/VOBattlePveFigthControl'
import type { PTCL_T_Fight_BattleReport } from '../../src/modules/protocol/fight'

/** An hour. A battle that is still undecided then is given up. */
const MOST_TICKS = 3_600_000 / TICK_MS

export interface Outcome {
  /** For camp 1. */
  readonly result: 'won' | 'lost' | 'undecided'
  /** That were begun. */
  readonly waves: number
  readonly ticks: number
  readonly hash: string
  readonly camps: readonly CampOutcome[]
  /** What the server is told. */
  readonly report: PTCL_T_Fight_BattleReport | undefined
}

interface CampOutcome {
  readonly lives: number
  readonly kills: number
  readonly energyGained: number
  readonly heroes: readonly { id: number; level: number; damage: number; mixLevels: number[] }[]
}

/** Plays a battle to its end without a display, and tears it down. The content must be loaded. */
export function play(setup: BattleSetup, afterTick?: (ticks: number) => void): Outcome {
  const loop = BattleLoop.getInstance()
  const { reportResult, requestRoguelikeEnd } = transport
  let result: Outcome['result'] = 'undecided'
  let report: Outcome['report']
  const end = (isWon: boolean): void => {
    result = isWon ? 'won' : 'lost'
    report = VOPveReportControl.getInstance().getReportInfo(isWon)
  }
  transport.reportResult = end
  transport.requestRoguelikeEnd = () => {
    const { m_gameSecond, m_maxGameTime } = VOBattlePveFigthControl.getInstance()
    end(m_gameSecond >= m_maxGameTime)
  }
  try {
    if (!PveControl.getInstance().enterGame(setup))
      throw new Error(`There is no campaign ${setup.campaignId}.`)
    PveControl.getInstance().begin()
    while (result === 'undecided' && loop.ticks < MOST_TICKS) {
      loop.tick()
      afterTick?.(loop.ticks)
    }
    const waves = PveWaveControl.getInstance().getWave() + 1
    const camps = CAMPS.map(outcomeOf)
    return { result, waves, ticks: loop.ticks, hash: hashOfBattle(), camps, report }
  } finally {
    PveControl.getInstance().destroy()
    Object.assign(transport, { reportResult, requestRoguelikeEnd })
  }
}

function outcomeOf(camp: number): CampOutcome {
  const tallies = VOPveReportControl.getInstance().getRoleDetailInfo(camp)?.typeMonster.values ?? []
  const kills = tallies.reduce((sum, { deathNum }) => sum + deathNum, 0)
  const { hp, allSp, m_heroList } = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const heroes = m_heroList.map(({ heroID, level, damageTotal }) => {
    const towers = PveTowerControl.getInstance().getTowerArrayByIDAndCamp(camp, heroID)
    return {
      id: heroID,
      level,
      damage: damageTotal,
      mixLevels: towers.map(tower => tower.voRole.mixData.level),
    }
  })
  return { lives: Math.max(0, hp), kills, energyGained: allSp, heroes }
}
