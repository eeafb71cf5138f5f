import { serverSeconds } from '@/common/time/serverClock'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import type { VoCommonHeroTeamData } from '@/modules/common_choose_hero/pickers'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { PTCL_T_ForeverResound_Data } from '@/modules/protocol/sociaty'
import type { ForeverResoundSeasonTableData } from '@/staticdata/guild'
import { DAY_SECONDS } from '@/utils/localDay'
import { boundsOf, isInWindow, Phase, windowOf } from './leagueRules'

/** The season as the server has told it. Its times follow from the season's row. */
export class VOForeverResoundSynData {
  readonly m_state: number
  readonly m_isSigned: boolean
  readonly m_matchTimes: number
  /** Of the phase, in UTC seconds. */
  readonly m_begingTime: number
  readonly m_endTime: number

  constructor(
    private readonly record: PTCL_T_ForeverResound_Data,
    readonly m_foreverTab: ForeverResoundSeasonTableData,
  ) {
    this.m_state = record.state
    this.m_isSigned = record.isSigned
    this.m_matchTimes = record.matchTimes
    this.m_begingTime = boundsOf(m_foreverTab)[record.state - 1]
    this.m_endTime = boundsOf(m_foreverTab)[record.state]
  }

  get fightDuringDay(): number {
    return 1 + Math.floor((serverSeconds() - this.m_foreverTab.fightTime) / DAY_SECONDS)
  }

  get isWindowOpen(): boolean {
    return this.m_state === Phase.fight && isInWindow(this.m_foreverTab, serverSeconds())
  }

  get isOverToday(): boolean {
    return serverSeconds() >= windowOf(this.m_foreverTab, serverSeconds()).matchEnd
  }

  get isLastDay(): boolean {
    return this.m_state === Phase.fight && serverSeconds() + DAY_SECONDS >= this.m_endTime
  }

  /** No match of the season is left to the player. */
  get isPlayedOut(): boolean {
    const isLeft = this.m_matchTimes && !this.isOverToday
    return this.m_state === Phase.settlement || (this.isLastDay && !isLeft)
  }

  /** Of today's matches, those that the player has heroes for: each takes a team of others. */
  get playableMatches(): number {
    const locked = this.m_team.filter(team => team.locked).length
    const teams = Math.floor(VOItemControl.getInstance().getHerosArmedGeneral().length / TEAM_SIZE)
    return Math.min(this.m_matchTimes, Math.max(0, teams - locked))
  }

  /** With the heroes and gems as the bag has them now. */
  get m_team(): VoCommonHeroTeamData[] {
    const bag = VOItemControl.getInstance()
    const { keys, values } = this.record.teams
    return values.map(({ locked, heros, gems }, at) => ({
      teamPostion: keys[at],
      locked,
      heros: Array.from(
        { length: TEAM_SIZE },
        (_, slot) => bag.getItemByStaticId(heros.getObj(slot + 1)?.heroID ?? 0) as VOItemHero | undefined,
      ),
      gems: bag.getItemByStaticId(gems.getObj(0)?.gemID ?? 0),
    }))
  }
}
