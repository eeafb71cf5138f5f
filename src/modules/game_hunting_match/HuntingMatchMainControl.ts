/*
 * Runs the hunt's main page: score and place, two teams to beat, the prize row, and the buttons
 * that start, renew or set up hunts. The player's own data comes from the store, the rival teams
 * from ranking replies. Asking for teams empties what is known and requests the first ranking
 * page; refreshRank gathers the replies, may ask for one further page, and redraws. Claims,
 * renewals and team changes go out as requests, and draw shows whatever the store holds at that
 * moment.
 */
import { word } from '@/globals/word'
import { UI_ViewHuntingMatchMain } from '@/guicode/viewuicode/game_hunting_match'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showCost } from '@/modules/activitys/kit/showCost'
import { hasFinishedTask } from '@/modules/activitys/tasks'
import { FightType } from '@/modules/battle/base/fightTypes'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import type { RankData } from '@/modules/game_setting/panel_rank/vos/rankList'
import { canPay } from '@/modules/mall/purchases'
import { pickModeTeam } from '@/modules/playassemble/kit/pickModeTeam'
import { tellOfRuneChange } from '@/modules/playassemble/kit/showRun'
import { showStep, showSteps } from '@/modules/playassemble/kit/showSteps'
import type { Step } from '@/modules/playassemble/steps'
import { SendActivity } from '@/modules/protocol/activity'
import { EventUI } from '@/uikit/EventUI'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { Renewal } from './huntRules'
import { HuntingMatchControl } from './match/HuntingMatchControl'
import { HuntingMatchListControl } from './rank/HuntingMatchListControl'
import { neighboursOf, pageOfPlace } from './rank/neighbours'
import { HUNT_RANKS, showPair } from './rank/showPair'
import { huntScenes } from './scenes'
import { rowOf, VoHuntingMatchControl } from './VoHuntingMatchControl'

/**
 * This is the getter itself, not the instance, so it has to be called at each use.
 */
const ranks = RankListRequestControl.getInstance

export class HuntingMatchMainControl extends EventPage<UI_ViewHuntingMatchMain> {
  static readonly getInstance = single(
    () => new HuntingMatchMainControl(UI_ViewHuntingMatchMain, huntScenes.main),
  )

  private readonly store = VoHuntingMatchControl.getInstance()
  /** The teams to beat. They may stand on two pages of the ranking. */
  private readonly known = new Map<number, RankData>()
  /**
   * Places in the ranking, not players. A place that has no entry in known is left out when
   * drawing.
   */
  private neighbours: number[] = []

  private get record() {
    return this.store.getData(this.activityID)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const lists = HuntingMatchListControl.getInstance()
    view.m_btn_rank.onClick(this, () => lists.openScene(this.activity, 'ranking'))
    view.m_btn_task.onClick(this, () => lists.openScene(this.activity, 'tasks'))
    view.m_btn_monster.onClick(this, () => lists.openScene(this.activity, 'bosses'))
    for (const button of [view.m_btn_start, view.m_btn_setting]) button.onClick(this, this.chooseTeam)
    view.m_btn_match.onClick(this, () => {
      if (this.store.checkCanMatch(this.activityID))
        HuntingMatchControl.getInstance().showScene(this.activity)
    })
    // The item way sends its request only if canPay agrees to the cost. The advert way sends it
    // from the callback given to watchAd.
    view.m_btn_buy.onClick(this, () => canPay(rowOf(this.activityID)!.itemCost) && this.renew(Renewal.item))
    view.m_btn_ad.onClick(this, () => watchAd(VideoPlace.huntRenewal, () => this.renew(Renewal.advert)))
    // Scrolling changes which steps are in view, so the special prize beyond the edge has to be
    // sought again.
    view.m_list_prize.on(EventUI.SCROLL, this, this.previewSpecial)
    this.redPoint(view.m_btn_task, () => hasFinishedTask(this.activityID))
  }

  override updateOnShow(): void {
    this.store.curActivity = this.activity
    // The listener is set up before the teams are asked for, so that the reply finds it in place.
    this.hear(ranks(), 'RANK_CHANGE', this.refreshRank)
    this.keepFresh(this.askForTeams)
    if (this.record.isRuneChange) tellOfRuneChange()
  }

  protected override draw(): void {
    const { view, record, activityID } = this
    const row = rowOf(activityID)!
    // The missing team is tested first: a player without a full team sees 'not joined' even with
    // hunts left.
    view.c_state.page = !record.isFull ? 'not joined' : record.matchNum > 0 ? 'ready' : 'no hunts left'
    view.m_txt_score.text = record.score
    // known is emptied before each new request, so while it is empty the page held by the ranking
    // control may be an older one, and the store's rank is used. A playerrank of 0 falls back to
    // the store in the same way.
    const place = (this.known.size && ranks().pageOf(HUNT_RANKS)?.playerrank) || record.rank
    view.m_txt_rank.text = place ? word('hunting_pve_text_rank', place) : word('UI_describe_97')
    view.m_btn_match.title = word('button_times_left', word('hunt_match'), record.matchNum, row.matchNum)
    const { byItems, byVideo } = this.store.renewalsOf(activityID)
    view.m_btn_buy.visible = byItems
    view.m_btn_ad.visible = byVideo
    const { isLastDay } = this.activity
    const usedUp = isLastDay ? 'goldLeague_last_match' : 'hunt_no_matches'
    const hasMore = byItems || byVideo
    view.m_txt_renewal.text = word(hasMore ? 'hunt_renewal' : usedUp)
    // Hidden only when all three hold: it is the last day, no renewal is left and no hunts are
    // left. It reads c_state.page, so the state must have been set before.
    view.m_txt_line.visible = !isLastDay || hasMore || view.c_state.page !== 'no hunts left'
    showCost(view.m_btn_buy, row.itemCost[0])
    view.m_list_rank.fill(
      this.neighbours.flatMap(place => this.known.get(place) ?? []),
      showPair,
    )
    showSteps(view.m_list_prize, this.store.stepsOf(activityID), String, step => this.claim(step))
    this.previewSpecial()
  }

  /** The next special prize that lies beyond the row's right edge waits there. */
  private previewSpecial(): void {
    const { view } = this
    const { scrollX, viewWidth, contentWidth } = view.m_list_prize.scrollPane!
    const steps = this.store.stepsOf(this.activityID)
    // Counts the steps up to the right edge, taking them as equally wide. With 20 steps, a content
    // width of 2000, a view width of 500 and scrollX 300, it is 20 * 800 / 2000 = 8, so the search
    // starts at index 8. Through rounding, a step that shows by half or more counts as in view.
    const inView = Math.round((steps.length * (scrollX + viewWidth)) / contentWidth)
    const ahead = steps.slice(inView).find(({ isSpecial }) => isSpecial)
    view.c_special.pageIf('ahead', ahead)
    if (ahead) showStep(view.m_item_special, ahead, String, step => this.claim(step))
  }

  /**
   * The score that a step needs doubles as the id of its prize.
   */
  private claim({ need: prizeID }: Step): void {
    SendActivity.__cs__p_activity_receivehuntingmatchprize({ activityID: this.activityID, prizeID })
  }

  private askForTeams(): void {
    // Whoever reads the ranking stays on its page, which has the own place too.
    if (HuntingMatchListControl.getInstance().isOnStage) return
    // Emptying the map also makes the next reply count as the first one in refreshRank.
    this.known.clear()
    this.neighbours = []
    ranks().requestRankData(HUNT_RANKS, 1, this.activityID)
  }

  private refreshRank(): void {
    const reply = ranks().pageOf(HUNT_RANKS)
    // With fewer than three teams in all, the places that neighboursOf names can't all be filled,
    // so the rows stay empty.
    if (!reply || (reply.maxpage <= 1 && reply.ranklist.length < 3)) return
    // Has to be read before the loop below fills the map.
    const isFirstReply = !this.known.size
    for (const { rankID, rankData } of reply.ranklist) this.known.set(rankID, rankData)
    if (reply.lastplayerdata) this.known.set(reply.lastplayerrank!, reply.lastplayerdata)
    // For rank 24 this gives places 1 and 23. The first page brings places 1 to 10, so 23 is
    // missing and page 3 is requested. A player without a rank gets the last place, whose team
    // came along as lastplayerdata.
    this.neighbours = neighboursOf(reply.playerrank, reply.lastplayerrank ?? 0)
    const missing = this.neighbours.find(place => !this.known.has(place))
    // Asking only after the first reply prevents an endless round of requests when a place never
    // arrives. If the last place is unknown, missing is 0, which is falsy and sends nothing.
    if (missing && isFirstReply) ranks().requestRankData(HUNT_RANKS, pageOfPlace(missing), this.activityID)
    this.redraw()
  }

  /**
   * Also called by the match panel when its gem is tapped. It works on this page's own activity
   * and record, not on the caller's.
   */
  chooseTeam(): void {
    const { activityID, record, closing } = this
    const bubble = word(`hunting_pve_text_match_info_${this.activity.clientType}`)
    pickModeTeam(
      record,
      {
        fightType: FightType.huntingRace,
        disabled: record.disableHero,
        isNew: !record.isFull,
        bubble,
        isGemOptional: true,
        closing,
      },
      (heroMap, gemID) => {
        const gemMap = new HashMap<number, number>()
        gemMap.putObj(0, gemID)
        SendActivity.__cs__p_activity_uphuntingmatchhero({ activityID, heroMap })
        // No gem counts as 0 on the side of the record, so the gem request goes out only when the
        // choice differs from what is stored. The heroes are sent each time.
        if (gemID !== (record.gemMap.values[0]?.gemID ?? 0))
          SendActivity.__cs__p_activity_uphuntingmatchgem({ activityID, gemMap })
      },
    )
  }

  /**
   * The type is one of the values in Renewal.
   */
  private renew(type: number): void {
    SendActivity.__cs__p_activity_uphuntingmatchrenew({ activityID: this.activityID, type })
  }
}
