import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { secondsUntil } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { type PTCL_T_Role_ScoreRecharge, SendRole } from '@/modules/protocol/role'
import type { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'

export interface VOScoreRechargeGroupData {
  readonly m_groupID: number
  /** When it ends, in server seconds. */
  readonly m_refreshTime: number
  readonly m_vecRechargeID: readonly number[]
}

/** Packs that are on offer for a while after a new best in trophies. */
export class VoMallScoreRechargeControl extends Dispatcher<'CHANGE_SCORE_RECHARGEDATA'> {
  static readonly getInstance = single(() => new VoMallScoreRechargeControl())

  private readonly role = perRole(() => ({
    groups: [] as VOScoreRechargeGroupData[],
    bought: new Map<number, number>(),
  }))

  requestC_Role_GetScoreRecharge(): void {
    SendRole.__cs__p_role_getscorerecharge({})
  }

  /** Only the groups of the last entry are listed, and of these the ones whose last pack is not bought. */
  set scoreRechargeData(entries: HashMap<number, PTCL_T_Role_ScoreRecharge>) {
    const { role } = this
    role.bought = new Map()
    role.groups = []
    for (const { groups } of entries.values)
      role.groups = groups.keys.flatMap((m_groupID, at) => {
        const { refreshTime, units } = groups.values[at]
        for (const [place, id] of units.keys.entries()) role.bought.set(id, units.values[place].buyNum)
        GameCDControl.getInstance().update(String(m_groupID), secondsUntil(refreshTime))
        return units.values.at(-1)?.buyNum === 0
          ? { m_groupID, m_refreshTime: refreshTime, m_vecRechargeID: units.keys }
          : []
      })
    this.event('CHANGE_SCORE_RECHARGEDATA')
  }

  getScoreRechargeUnit(rechargeID: number): number {
    return this.role.bought.get(rechargeID) ?? 0
  }

  get vecScoreRechargeGroup(): VOScoreRechargeGroupData[] {
    return this.role.groups.filter(group => secondsUntil(group.m_refreshTime) > 0)
  }

  /** The group that ends first. */
  get voMinRefreshTime(): VOScoreRechargeGroupData | undefined {
    return this.vecScoreRechargeGroup.sort((a, b) => a.m_refreshTime - b.m_refreshTime)[0]
  }
}
