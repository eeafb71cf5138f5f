/*
 * Shows one random arena run and sends the player's choices in it: picking heroes, looking for a
 * match, claiming win prizes, giving up and ending. What it draws comes from the activity's record
 * in the store, and the page keeps no copy of its own. Clicks only send messages or open other
 * windows; the view changes when draw reads the record again.
 */
import { TypeMatching } from '@/consts/TypeMatching'
import { stage } from '@/engine/Stage'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { type UI_ItemArenaOffer, UI_ViewRandomArenaMain } from '@/guicode/viewuicode/game_randomarena'
import { ActivityCommonInfoControl } from '@/modules/activity_common_info/ActivityCommonInfoControl'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { ask } from '@/modules/alert/ask'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { ResultEmblems } from '@/modules/battle/public_ui/end_parts/ResultEmblems'
import { BoneId } from '@/modules/bone/BoneId'
import { HeroEntry, openHeroInfo } from '@/modules/herocultivatemain/heroWays'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { searchMatch } from '@/modules/playassemble/addMode'
import { showWinRecord, winsLabel } from '@/modules/playassemble/kit/showRun'
import { showSteps } from '@/modules/playassemble/kit/showSteps'
import { lentHero, showTeam } from '@/modules/playassemble/kit/showTeam'
import { isRunOver, livesLeft } from '@/modules/playassemble/lives'
import { checkOpenNow } from '@/modules/playassemble/times'
import { SendActivity } from '@/modules/protocol/activity'
import { RandomArenaRewardTableDataUtils } from '@/modules/utils/leagues'
import { settingText } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { randomArenaScenes } from './scenes'
import { VORandomArenaControl } from './VORandomArenaControl'

/**
 * Sent as the type of the end message, so the numbers are part of what the host reads.
 */
const End = { won: 1, lost: 2 } as const
const RULES_OF_A_RUN: WordKey[] = ['random_arena_in_help1', 'random_arena_in_help2', 'random_arena_in_help3']

/**
 * Uses || so that both a missing table row and an empty icon fall back to the setting.
 */
const winIconOf = (activityID: number, wins: number): string =>
  RandomArenaRewardTableDataUtils.getData(activityID, wins)?.winIcon || settingText('randomArena_winIcon_0')

/** A run, from its first pick to its end. It closes when there is none. */
export class RandomArenaMainControl extends EventPage<UI_ViewRandomArenaMain> {
  static readonly getInstance = single(
    () => new RandomArenaMainControl(UI_ViewRandomArenaMain, randomArenaScenes.main),
  )

  private readonly store = VORandomArenaControl.getInstance()
  private readonly lights = new ResultEmblems()

  /**
   * Looked up on each access, so handlers bound earlier still read the record of the current
   * activity.
   */
  private get record() {
    return this.store.getData(this.activityID)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_match.onClick(
      this,
      () => checkOpenNow(this.activity) && searchMatch(TypeMatching.MATCH_TYPE_RANDOM_ARENA),
    )
    view.m_btn_help.setClick(this, () =>
      ActivityCommonInfoControl.getInstance().openWithWords(this.activityID, RULES_OF_A_RUN),
    )
    view.m_btn_giveup.onClick(this, this.askToGiveUp)
    // The outcome comes from the lives, not the wins: a run with lives left is sent as won, one
    // with none as lost.
    view.m_btn_end.onClick(this, () => {
      const type = livesLeft(this.record.failNum) ? End.won : End.lost
      SendActivity.__cs__p_activity_randomarenaend({ activityID: this.activityID, type })
    })
  }

  override updateOnShow(): void {
    this.lights.play(this.view.m_itemLights, BoneId.arenaLights)
  }

  override updateOnHide(): void {
    this.lights.clear()
  }

  protected override draw(): void {
    const { view, record, activityID } = this
    // Without a ticket there is no run to draw, so the page hides itself and skips the rest.
    if (!record.isTicket) return void this.hideScene()
    const picked = record.selectHeroID.length
    const mostWins = RandomArenaRewardTableDataUtils.getMaxWinNum(activityID)
    // The order matters: a finished run shows as over even if the team was never filled.
    // Otherwise, fewer picks than TEAM_SIZE means picking, and a full team means running.
    view.c_state.page = isRunOver(record, mostWins) ? 'over' : picked < TEAM_SIZE ? 'picking' : 'running'
    // Numbers the pick being made, not those done: with 2 heroes picked it shows 3.
    view.m_txt_pick.text = word('arena_pick', picked + 1)
    view.m_list_offer.fill(record.offerHeroID, (row, id) => this.showOffer(row, id))
    showTeam(view.m_list_hero, record.selectHeroID.map(lentHero))
    showWinRecord(view.m_item_record, record, mostWins)
    view.m_item_record.m_loader_win.url = winIconOf(activityID, record.winNum)
    showSteps(view.m_list_prize, this.store.stepsOf(activityID), winsLabel, ({ need }) =>
      SendActivity.__cs__p_activity_receiverandomarenaprize({ activityID, winNum: need }),
    )
  }

  private showOffer(row: UI_ItemArenaOffer, id: number): void {
    const { activityID, record } = this
    const hero = lentHero(id)!
    // Joins the pick count and the hero id, so 2 picks and hero 15 give "2 15". A redraw with the
    // same key leaves the animation alone, while the same hero offered at the next pick gives "3
    // 15" and plays it again.
    const offer = `${record.selectHeroID.length} ${id}`
    if (row.data !== offer) row.t_show.play()
    row.data = offer
    showHeroCard(row.m_item_hero, hero)
    row.m_txt_name.text = hero.getName()
    row.m_txt_info.text = word(`hero_info_${id}` as string)
    row.m_item_hero.setClick(row, () => openHeroInfo(hero, HeroEntry.preview))
    // Sends the whole team so far with the new hero last: picks 11 and 12 plus hero 15 go out as
    // 11, 12, 15. Spreading into a new array leaves the stored list untouched.
    row.m_btn_pick.setClick(row, () => {
      SendActivity.__cs__p_activity_uprandomarenahero({
        activityID,
        selectHeroID: [...record.selectHeroID, id],
      })
      // The next offer appears under the finger, and a second quick tap must not choose it.
      stage.pointer.forgetThing(row.displayObject)
    })
  }

  /**
   * The message goes out from the callback handed to ask, not from the button click itself.
   */
  private askToGiveUp(): void {
    const { activityID } = this
    ask(word('pve_fight_giveUp'), 'giveUp', () =>
      SendActivity.__cs__p_activity_randomarenagiveup({ activityID }),
    )
  }
}
