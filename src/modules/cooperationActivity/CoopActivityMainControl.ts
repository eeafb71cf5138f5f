/*
 * Draws the cooperation event's page from the store and sends the player's choices to the server.
 * Showing the page makes its activity the store's current one and sets up the data request. Each
 * draw then starts with the battle count, since that sets the state page which the team and reward
 * parts read back through `isPlayedOut`. The battle, friend, buy and video buttons pass the
 * store's opening check before they do more. Buying and watching only send requests; the counts
 * themselves are read from the store.
 */
import { untilMidnight } from '@/common/time/serverClock'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { UI_ViewCoopActivityMain } from '@/guicode/viewuicode/game_cooperationActivity'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showCost } from '@/modules/activitys/kit/showCost'
import { ask } from '@/modules/alert/ask'
import { FightType } from '@/modules/battle/base/fightTypes'
import { mayPlayWithFriends, openRoomMenu } from '@/modules/gameMatch/panel_room/roomWays'
import { VOMatchLimitControl } from '@/modules/gameMatch/vos/VOMatchLimitControl'
import { showTeamButtons, watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { heldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { hint } from '@/modules/hint/hint'
import { canPay } from '@/modules/mall/purchases'
import { searchMatch } from '@/modules/playassemble/addMode'
import { tellOfRuneChange } from '@/modules/playassemble/kit/showRun'
import { type Explanation, showStep, showSteps } from '@/modules/playassemble/kit/showSteps'
import { heroAt, showTeam, showTeamGem } from '@/modules/playassemble/kit/showTeam'
import type { Step } from '@/modules/playassemble/steps'
import { SendActivity } from '@/modules/protocol/activity'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { CooprationActivityBuyCountTableDataUtils } from '@/modules/utils/pve'
import { ItemTableData } from '@/staticdata/items'
import { CooprationActivityBuffDetailTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { coopActivityScenes } from './scenes'
import { coopRowOf, VOCoopActivityControl } from './vos/VOCoopActivityControl'

const PLAIN_ITEM = 1
/** The last buffs end with the event, but for the time that the message took. */
const SLACK_SECONDS = 60
const SHOW_TYPE = TypeMatching.MATCH_TYPE_NEWYEAR_COOPERATION

/** A plain item has nothing to tell of itself, and says what it needs. */
const tellingNeed =
  (key: 'coopActivity_challenge_unlock' | 'coopActivity_reward_unlock'): Explanation =>
  ({ state, prize, need }) =>
    state === 'not reached' && ItemTableData.getData(prize.dropID)?.type === PLAIN_ITEM
      ? () => hint(key, need)
      : undefined

export class CoopActivityMainControl extends EventPage<UI_ViewCoopActivityMain> {
  static readonly getInstance = single(
    () => new CoopActivityMainControl(UI_ViewCoopActivityMain, coopActivityScenes.main),
  )

  private readonly store = VOCoopActivityControl.getInstance()

  /** Of the next battle that is bought; none, if no more can be. */
  private get price() {
    const { activityID } = this
    // Purchases are numbered from 1: after 2 bought battles, the cost of number 3 is looked up.
    // Once `buynum` is reached there is no price, which hides the buy button and lets the day
    // count as over.
    const bought = this.store.countsOf(activityID).cooperationBuyNum
    if (bought >= coopRowOf(activityID).buynum) return undefined
    return CooprationActivityBuyCountTableDataUtils.getBuyCooperationDataByNum(activityID, bought + 1)?.cost
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    // The position of the tab is the team type that is sent: 0 for attack, 1 for assist.
    // `drawTeam` compares `teamGroup` with the same two numbers, so the order here must not
    // change.
    for (const [teamType, tab] of [view.m_tab_attack, view.m_tab_assist].entries())
      tab.onClick(this, () => {
        SendActivity.__cs__p_activity_cooperation_selectheroteam({ activityID: this.activityID, teamType })
        this.redraw()
      })
    view.m_btn_quick.onClick(this, () => this.store.checkIsOpen(this.activity) && searchMatch(SHOW_TYPE))
    view.m_btn_friend.onClick(
      this,
      () => this.store.checkIsOpen(this.activity) && mayPlayWithFriends() && openRoomMenu(SHOW_TYPE),
    )
    // Nobody pays for a battle that they can't play: trophies may have been lost since the last one.
    view.m_btn_buy.onClick(this, () => this.store.checkIsOpen(this.activity) && this.offerBattle())
    view.m_btn_ad.onClick(this, () => this.store.checkIsOpen(this.activity) && this.offerVideo())
  }

  override updateOnShow(): void {
    this.store.curActivity = this.activity
    watchHeroes(this)
    this.keepFresh(this.requestData)
    if (this.store.getData(this.activityID).isRuneChange) tellOfRuneChange()
  }

  protected override draw(): void {
    // Must stay first: it sets `c_state`, and the two calls after it would otherwise judge by the
    // state of the previous draw.
    this.updateCooperationNum()
    this.drawTeam()
    this.drawRewards()
  }

  /** No battle is to come any more. */
  private get isPlayedOut(): boolean {
    // Reads the view and not the store, so it is right only once `updateCooperationNum` has run
    // for the current data.
    return this.view.c_state.page === 'last day over'
  }

  private requestData(): void {
    SendActivity.__cs__p_activity_getcooperationdata({ activityID: this.activityID })
  }

  private drawTeam(): void {
    const { view, activityID } = this
    const { teamGroup, heroMap, gemMap, buffID } = this.store.getData(activityID)
    const fightType = FightType.cooperationActivity
    const heroes = heroMap.values.flatMap(hero => heroAt(hero) ?? [])
    // `teamGroup` counts from 0 and the table's index from 1, so the assist team, 1, looks up
    // index 2. Without a row the id is 0.
    const arrayID = BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(fightType, teamGroup + 1)?.arrayID ?? 0
    view.m_tab_attack.selected = teamGroup === 0
    view.m_tab_assist.selected = teamGroup === 1
    showTeam(view.m_list_hero, heroes)
    showTeamGem(view.m_item_gem, gemMap.values)
    // The list above shows each hero that `heroAt` gives; the team buttons get just those that
    // `heldHero` finds too.
    const own = heroes.flatMap(({ id }) => heldHero(id) ?? [])
    view.m_list_button.visible = !this.isPlayedOut
    showTeamButtons(view.m_list_button, { heroes: own, arrayID, fightType })
    view.m_list_buff.fill(
      buffID.flatMap(id => CooprationActivityBuffDetailTableData.getData(id) ?? []),
      (row, buff) => {
        row.m_loader_icon.url = buff.icon
        row.m_txt_name.text = word(buff.name)
        row.m_txt_info.text = word(buff.des)
      },
    )
    // An unknown end counts as infinitely late, so the comparison below fails and no countdown
    // starts.
    const buffEnd = this.store.buffEnd(activityID) ?? Number.POSITIVE_INFINITY
    // With an event that ends at 10000, buffs that end at 9000 get a countdown, as 9060 is still
    // earlier. Buffs that end at 9990 get none: 10050 is past the end, so no others will follow
    // them.
    const changesAgain = !this.isPlayedOut && buffEnd + SLACK_SECONDS < this.activity.endTime
    this.countdown(view.m_txt_buff_time, changesAgain ? buffEnd : undefined, {
      word: 'coop_event_buffs_change',
      // The buffs shown are outdated at zero, so the new ones are asked for.
      ended: () => this.requestData(),
    })
  }

  private drawRewards(): void {
    const { view, activityID } = this
    // Relies on the store having a challenge step for this activity; nothing below copes without
    // one.
    const challenge = this.store.getCurCoopChallengeReward(activityID)!
    view.m_txt_tokens.text = this.store.tokensOf(activityID)
    view.m_txt_max_round.text = word('coopActivity_challenge_max', this.store.countsOf(activityID).maxRound)
    view.m_txt_condition.text = this.conditionOf(challenge)
    showStep(
      view.m_item_challenge,
      challenge,
      () => '',
      ({ rewardID }) =>
        SendActivity.__cs__p_activity_receivecooperationchallengereward({ activityID, rewardID }),
      tellingNeed('coopActivity_challenge_unlock'),
    )
    showSteps(
      view.m_list_prize,
      this.store.getVOCoopCumulativeData(activityID),
      String,
      ({ rewardID }) =>
        SendActivity.__cs__p_activity_receivecooperationcumulativelayersreward({ activityID, rewardID }),
      tellingNeed('coopActivity_reward_unlock'),
    )
  }

  /**
   * The order matters: a claimed prize reads as done even after the last battle. Only a step not
   * reached counts as missed then; one that is reached but unclaimed still shows its condition.
   */
  private conditionOf({ state, need }: Step): string {
    if (state === 'claimed') return word('coop_event_all_done')
    if (state === 'not reached' && this.isPlayedOut) return word('final_prize_missed')
    return word('coopActivity_challenge_condition', need)
  }

  /**
   * Works out whether battles are left, can be had or are over for the day, and shows the buttons
   * and the text to match.
   */
  private updateCooperationNum(): void {
    const { view, activityID, price } = this
    const { daynum, daymaxnum, addnum } = coopRowOf(activityID)
    const {
      cooperationLeftNum: left,
      cooperationNum: played,
      cooperationWatchAdNum: watched,
    } = this.store.countsOf(activityID)
    const { isLastDay } = this.activity
    const mayWatch = watched < addnum && VideoAdControl.getInstance().isOffered
    // The daily maximum ends the day even if battles are left: with a `daymaxnum` of 5, the fifth
    // battle played is the last. Below it, the day is over only when none is left and neither a
    // purchase nor a video can add one.
    const isOver = played >= daymaxnum || (left <= 0 && !price && !mayWatch)
    const over = isLastDay ? 'last day over' : 'day over'
    view.c_state.page = isOver ? over : left > 0 ? 'battles left' : 'none left'
    view.m_btn_ad.visible = mayWatch
    view.m_btn_buy.visible = !!price
    showCost(view.m_btn_buy, price?.[0])
    // Nothing follows the last day, so it gets the plain count and no countdown to midnight.
    const comesMore = view.c_state.page !== 'battles left' && !isLastDay
    this.countdown(view.m_txt_num, comesMore ? untilMidnight : undefined, { word: 'coop_event_next_day' })
    // Uses the same text field as the countdown, so it is written only when no countdown is
    // wanted.
    if (!comesMore) view.m_txt_num.text = word('button_times_left', word('UI_describe_114'), left, daynum)
  }

  /** What one more battle brings, if it is less than usual. */
  private get warning(): string {
    const { activityID } = this
    // With a `prizenum` of 3, the third battle is still rewarded, as 2 were played before it. From
    // the fourth on, the player is told what still comes in.
    const isRewarded = this.store.countsOf(activityID).cooperationNum < coopRowOf(activityID).prizenum
    return isRewarded ? '' : VOMatchLimitControl.getInstance().whatStillComesInEvent
  }

  private offerVideo(): void {
    const { activityID, warning } = this
    // The battle is requested in the callback handed to `watchAd`, not when the button is tapped.
    const watch = (): void =>
      watchAd(VideoPlace.coopEventBattle, () =>
        SendActivity.__cs__p_activity_addcooperationnum({ activityID }),
      )
    if (warning) ask(warning, 'watch', watch)
    else watch()
  }

  private offerBattle(): void {
    // The price is taken once, so the question and the payment check speak of the same amount even
    // if the counts change meanwhile.
    const { activityID, price, warning } = this
    if (!price) return
    ask(
      (warning && `${warning}\n`) + word('coor_addText', price[0].dropNum, coopRowOf(activityID).daynum),
      'buy',
      () => {
        // Checked on confirmation, because what the player owns may have changed while the
        // question was open.
        if (canPay(price)) SendActivity.__cs__p_activity_buycooperationnum({ activityID })
      },
    )
  }
}
