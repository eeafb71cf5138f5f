/*
 * Keeps the player's hunt data for each activity and works out what pages and hooks need from it:
 * prize steps, renewals, hunts to come and whether a match may start. These are computed on each
 * call from the record and the table rows, and none of the results is stored. The position is the
 * one state added here: the match panel writes it, and createRoomParam hands it to matching and
 * rooms.
 */
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { hint } from '@/modules/hint/hint'
import { leadToMode } from '@/modules/playassemble/leadToMode'
import { ModeStore } from '@/modules/playassemble/ModeStore'
import { checkBestScore } from '@/modules/playassemble/scoreLock'
import { type Step, stepOf, withProgress } from '@/modules/playassemble/steps'
import { checkOpenNow } from '@/modules/playassemble/times'
import { PTCL_T_Activity_HuntingMatch_Data } from '@/modules/protocol/activity'
import { ActivityHuntingMatchPrizeTableDataUtils } from '@/modules/utils/matches'
import { rowBy } from '@/modules/utils/shapes'
import { ActivityHuntingMatchTableData } from '@/staticdata/activityMatches'
import { single } from '@/utils/single'
import { Position } from './huntRules'
import { huntScenes } from './scenes'

/**
 * Callers assert that the row exists, so an activity without a row in this table throws as soon as
 * a field is read.
 */
export const rowOf = rowBy(ActivityHuntingMatchTableData, 'activityID')

export class VoHuntingMatchControl extends ModeStore<PTCL_T_Activity_HuntingMatch_Data> {
  static readonly getInstance = single(() => new VoHuntingMatchControl(PTCL_T_Activity_HuntingMatch_Data))

  /** What the match panel was left on. */
  position: number = Position.either

  /**
   * The activity id must stay first, because the room hook mayJoin reads it from there. Activity
   * 12 with the home side gives [12, 1].
   */
  get createRoomParam(): number[] {
    return [this.currentID, this.position]
  }

  stepsOf(activityID: number): Step[] {
    const { score, prize } = this.getData(activityID)
    const rows = ActivityHuntingMatchPrizeTableDataUtils.getHuntingMatchPrize(activityID) ?? []
    // Whether a prize was taken is looked up by the row's maxScore, the same number that a claim
    // sends as prize id.
    const steps = rows.map(row => ({
      ...stepOf(row.maxScore, row.prize, score, prize.getObj(row.maxScore)?.isReceive),
      isSpecial: row.special,
      partnerDrop: row.companionDrop,
    }))
    return withProgress(steps, score)
  }

  /** By which ways the player can have today's hunts anew. */
  renewalsOf(activityID: number): { readonly byItems: boolean; readonly byVideo: boolean } {
    const { itemResetNum, adResetNum } = this.getData(activityID)
    const { itemNum, adNum } = rowOf(activityID)!
    return {
      byItems: itemResetNum < itemNum,
      byVideo: adResetNum < adNum && VideoAdControl.getInstance().isOffered,
    }
  }

  /** How many hunts the player can still fight, with all that can be had anew. */
  huntsToCome({ m_atyID: id, daysToCome }: VOActivityInfo): number {
    const { matchNum, itemResetNum, adResetNum } = this.getData(id)
    const row = rowOf(id)!
    const adNum = VideoAdControl.getInstance().isOffered ? row.adNum : 0
    // Each renewal counts as one hunt. With 1 hunt left, 1 of 2 item renewals used, 1 advert
    // unused, 3 hunts a day and 2 days to come, today is 1 + 2 - 1 + 1 = 3 and the total 3 + 2 *
    // (3 + 2 + 1) = 15. The max keeps used adverts from counting below zero when adverts are not
    // offered.
    const today = matchNum + row.itemNum - itemResetNum + Math.max(0, adNum - adResetNum)
    return today + daysToCome * (row.matchNum + row.itemNum + adNum)
  }

  /** If it can't, the player is told why. */
  checkCanMatch(activityID: number): boolean {
    const activity = VOActivityControl.getInstance().getVOActivityInfo(activityID)
    const { isFull, matchNum } = this.getData(activityID)
    // The first obstacle decides, and later ones are not looked at. An activity that can't be
    // found is refused as closed.
    if (!activity?.m_bBegin) hint('refusal_closed')
    else if (!checkBestScore(activity)) return false
    else if (!isFull) {
      hint('hunt_no_team')
      leadToMode(activity, huntScenes.main)
    } else if (matchNum <= 0) hint('hunt_no_matches')
    else return checkOpenNow(activity)
    // Reached by the branches that only give a hint.
    return false
  }
}
