import { Dispatcher } from '@/engine/Dispatcher'
import { Camp } from '@/modules/battle/base/kinds'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  PTCL_S_Fight_FightBattleArrayDataSync,
  type PTCL_T_Fight_BattleArray_Item,
} from '@/modules/protocol/fight'
import type { PTCL_T_Match_RoleBattleArray } from '@/modules/protocol/match'
import { single } from '@/utils/single'

export const RoundResult = { notFought: -1, lost: 0, won: 1 } as const

export type Team = PTCL_T_Fight_BattleArray_Item

/** The teams of a match of several rounds, and what has become of them. */
export class VOBattleArraySelectControl extends Dispatcher<'ROUNDS_CHANGE'> {
  static readonly getInstance = single(() => new VOBattleArraySelectControl())

  private data = new PTCL_S_Fight_FightBattleArrayDataSync()

  update(data: PTCL_S_Fight_FightBattleArrayDataSync): void {
    this.data = data
    this.event('ROUNDS_CHANGE')
  }

  destroy(): void {
    this.data = new PTCL_S_Fight_FightBattleArrayDataSync()
  }

  /** Of the choice, in UTC milliseconds; 0 until the server has opened it. */
  get m_endTime(): number {
    return this.data.endTime
  }

  /** The one that is chosen for or fought, from 1. */
  get m_round(): number {
    return this.teamsOf(Camp.own).filter(({ result }) => result !== RoundResult.notFought).length + 1
  }

  teamsOf(camp: number): readonly Team[] {
    return this.sideOf(camp)?.arrays ?? []
  }

  lockedOf(camp: number): Team | undefined {
    return this.teamsOf(camp).find(({ arrayID }) => arrayID === this.sideOf(camp)?.arrayIDLock)
  }

  /** One for each round that there can be. */
  resultsOf(camp: number): number[] {
    const teams = this.teamsOf(camp)
    return teams.map((_, at) => teams.find(({ round }) => round === at + 1)?.result ?? RoundResult.notFought)
  }

  getNoSelectBattleArrayID(camp: number): Team | undefined {
    return this.teamsOf(camp).find(({ result }) => result === RoundResult.notFought)
  }

  /** Until a team is locked, the first one stands in. */
  teamOfRound(camp: number): PTCL_T_Match_RoleBattleArray | undefined {
    const { battleArray } = VOGameMatchControl.getInstance().getRoleAbstract(camp)
    return battleArray.getObj(this.lockedOf(camp)?.arrayID ?? 0) ?? battleArray.values[0]
  }

  private sideOf(camp: number) {
    const { keys, values } = this.data.arrays
    return values.find((_, at) => MeControl.getInstance().isMe(keys[at]) === (camp === Camp.own))
  }
}
