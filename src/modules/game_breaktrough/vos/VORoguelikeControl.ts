/*
 * Keeps the chapters of the brave trials for the current role and picks the one to play next. Each
 * sync from the server replaces all chapters and fires `TRIALS_CHANGE`; the getters for prizes,
 * red points and entry work from that state. Starting a run notes whether a cleared chapter is
 * being replayed, and the next sync reads that note when it chooses `current`.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import { expectBattle } from '@/modules/battle/enterBattle'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendMatch } from '@/modules/protocol/match'
import { type PTCL_S_Role_RoguelikeSync, SendRole } from '@/modules/protocol/role'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { setting } from '@/modules/utils/setting'
import { RoguelikeTableData } from '@/staticdata/pve'
import { single } from '@/utils/single'
import { ChapterState, PrizeState, TRIAL_TASKS } from '../trialRules'
import { RoguelikeInfo } from './RoguelikeInfo'

/** The chapters of the brave trials. */
export class VORoguelikeControl extends Dispatcher<'TRIALS_CHANGE' | 'RUN_REFUSED'> {
  static readonly getInstance = single(() => new VORoguelikeControl())

  readonly serverdata = perRole(() => ({
    roguelikeObj: new Map<number, RoguelikeInfo>(),
    currentCampId: 0,
    /** The cleared chapter that was played last, or 0: a second tap is to pay for no other. */
    replayed: 0,
  }))

  get chapters(): RoguelikeInfo[] {
    return [...this.serverdata.roguelikeObj.values()]
  }

  /** The furthest that is open, unless a cleared one was played last. */
  get current(): RoguelikeInfo | undefined {
    return this.serverdata.roguelikeObj.get(this.serverdata.currentCampId)
  }

  /**
   * Before the first sync there is no current chapter, so the trials count as closed whatever the
   * score.
   */
  get checkEnterCondition(): boolean {
    const needed = setting('brave_trials_open_score')
    return !!this.current && MeControl.getInstance().voRole.maxScore >= needed
  }

  /** For holding out so long. */
  get duePrizes(): Drop[] {
    const stages = this.chapters.flatMap(chapter => chapter.prize)
    return stages.filter(({ state }) => state === PrizeState.claimable).map(({ prize }) => prize)
  }

  get checkRedPoint(): boolean {
    return this.duePrizes.length > 0
  }

  get hasTaskPrize(): boolean {
    return VOTaskControl.getInstance()
      .getTaskListByClientType(TRIAL_TASKS)
      .some(({ state }) => state === 1)
  }

  receiveSync({ roguelikeData }: PTCL_S_Role_RoguelikeSync): void {
    const chapters = roguelikeData.values.flatMap(record => {
      // A record whose id has no table row is left out.
      const row = RoguelikeTableData.getData(record.id)
      return row ? new RoguelikeInfo(row, record) : []
    })
    // Locked is 0 and so falsy: states 2, 1, 0 give the second chapter. If all are locked it is
    // the first. This relies on the records coming in the order of play.
    const furthest = chapters.findLast(({ state }) => state) ?? chapters[0]
    this.serverdata.roguelikeObj = new Map(chapters.map(chapter => [chapter.id, chapter]))
    // A replayed chapter goes first: after a run in a cleared chapter 3, 3 stays current though 4
    // is open.
    this.serverdata.currentCampId = this.serverdata.replayed || (furthest?.id ?? 0)
    // Fired last, so that listeners find chapters and current id already in step.
    this.event('TRIALS_CHANGE')
  }

  requestRoguelikeBuyPower(isFree = false): void {
    SendRole.__cs__p_role_roguelikebuypower({ isFree })
  }

  enterRoguelikeFigth({ id, state }: RoguelikeInfo): void {
    // Noted before the request goes out, so the sync that follows can use it. Playing a chapter
    // that is not cleared resets it to 0, and the choice falls back to the furthest.
    this.serverdata.replayed = state === ChapterState.cleared ? id : 0
    expectBattle()
    SendMatch.__cs__p_match_roguelike_fight({ roguelikeID: id })
  }
}
