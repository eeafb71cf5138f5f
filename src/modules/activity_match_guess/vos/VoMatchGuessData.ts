/*
 * Joins the static table of matches with the positions and stakes of one sync reply. The
 * constructor builds two views on the same position objects: groups by stage for the pages, and a
 * map by position id for lookups. The getters rely on the stages lying in playing order, the final
 * last.
 */
import type { PTCL_S_Activity_MatchGuessing_SyncData } from '@/modules/protocol/activity'
import { ActivityMatchGuessingTableDataUtils } from '@/modules/utils/matches'
import { GroupStage, VoMatchGuessGroupData } from './VoMatchGuessGroupData'
import { Status, VoMatchGuessPlayer } from './VoMatchGuessPlayer'

/** The knockout as the server told it last. */
export class VoMatchGuessData {
  readonly m_activityID: number
  /** The positions on which somebody stands. */
  readonly m_guessMap = new Map<number, VoMatchGuessPlayer>()
  /** By stage and group. */
  readonly m_stateMap = new Map<number, Map<number, VoMatchGuessGroupData>>()

  constructor({ activityID, posData, guessingData }: PTCL_S_Activity_MatchGuessing_SyncData) {
    this.m_activityID = activityID
    const rows = ActivityMatchGuessingTableDataUtils.tabledata.values
    // Sorting a copy leaves the shared table alone. Maps keep the order of insertion, so this sort
    // is what makes the last stage the final.
    for (const row of rows.toSorted((a, b) => a.subActivityID - b.subActivityID)) {
      const groups = this.m_stateMap.get(row.state) ?? new Map<number, VoMatchGuessGroupData>()
      // Rows with the same stage and group share one object, whose row and times are those of the
      // lowest subActivityID.
      const group = groups.get(row.groupId) ?? new VoMatchGuessGroupData(row)
      this.m_stateMap.set(row.state, groups.set(row.groupId, group))
      for (const id of row.posId) {
        const position = new VoMatchGuessPlayer(id, row, posData.getObj(id), guessingData.getObj(id))
        group.groupVec.push(position)
        // The group also keeps its empty places; the map leaves them out.
        if (posData.getObj(id)) this.m_guessMap.set(id, position)
      }
    }
  }

  groupsOf(stage: number): VoMatchGuessGroupData[] {
    return [...(this.m_stateMap.get(stage)?.values() ?? [])]
  }

  /** The group that runs now; between two stages, the last that has players. */
  get currentGroup(): VoMatchGuessGroupData | undefined {
    const groups = [...this.m_stateMap.keys()].flatMap(stage => this.groupsOf(stage))
    const manned = groups.filter(({ groupVec }) => groupVec.some(({ isTaken }) => isTaken))
    // The filter left only groups with a taken position, so there is a first one to ask.
    return manned.find(({ groupVec }) => groupVec[0].m_activity?.m_bBegin) ?? manned.at(-1)
  }

  /** The final has been played. */
  get hasChampion(): boolean {
    // An empty table gives 0, for which there are no groups, and so no champion.
    const final = [...this.m_stateMap.keys()].at(-1) ?? 0
    return this.groupsOf(final).some(({ groupVec }) => groupVec.some(({ status }) => status === Status.won))
  }

  isReached(stage: number): boolean {
    // A finished group counts as reached even when its activity record is gone.
    return this.groupsOf(stage).some(group => group.m_activity || group.stage !== GroupStage.notBegun)
  }
}
