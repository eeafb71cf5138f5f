/*
 * Holds the championship data of the current role and tells listeners whenever a message has
 * changed it. A full reply replaces both the data and the ranking rows made from it, while a state
 * message only patches the data already held. The getters derive everything else on each read, and
 * go through `m_curData`, so a reply with an error counts as no championship for them. The rows
 * are the exception: they are read as received.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  type PTCL_S_Role_ChampionshipState,
  type PTCL_S_Role_GetChampionshipData,
  type PTCL_T_Championship_Rank,
  SendChampionShip,
} from '@/modules/protocol/championship'
import { ChampionshipTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'

const RUNNING = 1
const JOINED = 2

export interface RankRow {
  /** From 1. Equal scores share one. */
  readonly rank: number
  readonly me: boolean
  readonly data: PTCL_T_Championship_Rank
}

/** The player's championship, and the ranking of the player's division. */
export class VOChampionShipControl extends Dispatcher<'CHAMPIONSHIP_CHANGE'> {
  static readonly getInstance = single(() => new VOChampionShipControl())

  /**
   * Kept per role, so that one role's ranking does not show up for another.
   */
  private readonly role = perRole(() => ({
    data: undefined as PTCL_S_Role_GetChampionshipData | undefined,
    rows: [] as RankRow[],
  }))

  requestGetChampionshipData(): void {
    SendChampionShip.__cs__p_role_getchampionshipdata({})
  }

  receiveData(data: PTCL_S_Role_GetChampionshipData): void {
    this.role.data = data
    // Whether a row is the player's own is settled here, once per reply, so the views need not
    // compare ids.
    this.role.rows = data.rankVec.map(row => ({
      rank: row.rank,
      me: MeControl.getInstance().isMe(row.roleid),
      data: row,
    }))
    this.event('CHAMPIONSHIP_CHANGE')
  }

  receiveDataState({ state, stateJoin }: PTCL_S_Role_ChampionshipState): void {
    // A state that comes before any data has nothing to patch and is dropped, yet the event still
    // goes out.
    if (this.role.data) Object.assign(this.role.data, { state, stateJoin })
    this.event('CHAMPIONSHIP_CHANGE')
  }

  /** Absent while there is none. */
  get m_curData(): PTCL_S_Role_GetChampionshipData | undefined {
    return this.role.data?.error ? undefined : this.role.data
  }

  get tabledata(): ChampionshipTableData | undefined {
    return this.m_curData && ChampionshipTableData.getData(this.m_curData.championshipID)
  }

  /** One of `ChampionshipKind`. */
  get kind(): number | undefined {
    return this.tabledata?.type
  }

  get playerType(): number {
    return this.m_curData?.playerType ?? 0
  }

  get m_dataList(): readonly RankRow[] {
    return this.role.rows
  }

  get isRunning(): boolean {
    return this.m_curData?.state === RUNNING
  }

  /** The player's row, once they have entered. */
  get own(): RankRow | undefined {
    // The state has to say that the player has joined; a row of theirs in the ranking is not
    // enough.
    return this.m_curData?.stateJoin === JOINED ? this.role.rows.find(({ me }) => me) : undefined
  }

  /** Whom the player overtakes next from this round; nobody, if they lead. */
  findLastRankListByRound(round: number): RankRow | undefined {
    // The better of this round and the recorded score counts. The search needs rows sorted from
    // best to worst, as it takes the last one that is not behind. With others at 30, 20 and 12, an
    // own score of 10 and round 15, it returns the row with 20. An equal score still counts as
    // ahead.
    const score = Math.max(round, this.own?.data.scores ?? 0)
    return this.role.rows.findLast(({ me, data }) => !me && data.scores >= score)
  }
}
