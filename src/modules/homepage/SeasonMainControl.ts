/*
 * Draws the stops of the season road as a list and turns taps on them into claims, previews or
 * hints. Both the first placing of the list and the later drawings go through fillRoad, which has
 * the store refresh its stops and keeps a reversed copy of them. An index in that copy is also the
 * index of the row in the list, and all that scrolls or asks what is in view depends on this. The
 * functions below the class fill and answer for a single row; they keep no state of their own and
 * hand claims to ServiceSeasonControl.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { word } from '@/globals/word'
import type { UI_ItemTrackPrize } from '@/guicode/viewuicode/game_items'
import {
  UI_ItemSeasonPrize,
  type UI_ItemSeasonStop,
  UI_ItemSeasonTheme,
  UI_ViewSeasonMain,
} from '@/guicode/viewuicode/game_season'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { openSeasonRewards } from '@/modules/game_ad_reward/openSeasonRewards'
import { withChestInfo } from '@/modules/gameItems/chests'
import { seasonBonusOf } from '@/modules/gameItems/chestViews'
import { showTrackPrize } from '@/modules/gameItems/trackPrize'
import { hint } from '@/modules/hint/hint'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { setting } from '@/modules/utils/setting'
import { rowBy } from '@/modules/utils/shapes'
import { ItemTableData } from '@/staticdata/items'
import { SeasonTableData, SeasonTileDecorateTableData, SeasonTileMapTableData } from '@/staticdata/leagues'
import { StatueTableData } from '@/staticdata/looks'
import type { Component } from '@/uikit/Component'
import { EventUI } from '@/uikit/EventUI'
import { single } from '@/utils/single'
import { SeasonOpenControl } from './panel_seasonOpen/SeasonOpenControl'
import { StatueInfoControl, StatueShow } from './panel_statueInfo/StatueInfoControl'
import { seasonScenes } from './season/scenes'
import { openSeasonChallenge } from './season/seasonWays'
import { showHeroes } from './season/showHeroes'
import { showStretch } from './season/showStretch'
import { ServiceSeasonControl } from './vos/ServiceSeasonControl'
import { ScoreReward, type VOItemSeasonPrize } from './vos/VOItemSeasonPrize'
import { VOSeasonChallengeControl } from './vos/VOSeasonChallengeControl'
import { League, VOSeasonControl } from './vos/VOSeasonControl'

/**
 * Row heights, picked by heightOf. They serve twice: fillRoad gives them to the rows, and
 * moveListToPosition compares them with MARGIN, so a change here can shift where the list stops.
 */
const HEIGHT = { prize: 140, statue: 226, statueWithHeroes: 370 }
/** What is brought into view stands so far below the list's top. */
const MARGIN = 200
/** Prizes ahead that have a page of their own; for the others the player is told the trophies. */
const TOLD_OF: readonly number[] = [
  ItemType.hero,
  ItemType.chest,
  ItemType.randomChest,
  ItemType.head,
  ItemType.headFrame,
  ItemType.expression,
]

/**
 * This holds the getter itself, not what it returns, so the instance is asked for at each store()
 * and not when the module loads.
 */
const store = VOSeasonControl.getInstance
const landOf = rowBy(SeasonTileMapTableData, 'id')
const decorationOf = rowBy(SeasonTileDecorateTableData, 'id')
const challenge = VOSeasonChallengeControl.getInstance

/** The season road, the highest prize on top. */
export class SeasonMainControl extends PanelControl<UI_ViewSeasonMain> {
  static readonly getInstance = single(() => new SeasonMainControl(UI_ViewSeasonMain, seasonScenes.main))

  /**
   * Highest score first, in step with the rows of the list. A smaller index therefore means
   * further up the road.
   */
  private m_list_season_prize: VOItemSeasonPrize[] = []
  /** The trophies of the prize to bring into view. */
  private m_param: number | undefined
  /**
   * The store's endOfSeason when the panel was shown or last heard of a change; closeOldOffers
   * compares against it.
   */
  private shownSeasonEnd = 0

  /**
   * Only the score is kept, and updateOnShow looks it up again among the untaken prizes. Without a
   * prize it is undefined, which clears the wish of an earlier opening.
   */
  openScene(prize?: VOItemSeasonPrize): void {
    this.m_param = prize?.score
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_help.onClick(this, () => CommonHelpControl.getInstance().showCommonHelp('season_rules'))
    view.m_btn_statues.onClick(this, () => SeasonOpenControl.getInstance().scene.showScene())
    view.m_btn_challenge.onClick(this, openSeasonChallenge)
    // The goal is worked out at the tap: first a prize waiting out of sight, and only when there
    // is none the stop where the player stands.
    view.m_btn_return.onClick(this, () => this.moveListToPosition(this.prizeAhead ?? this.current, true))
    // Scrolling changes which stops are in view, and with them whether the button shows, which way
    // it points and its red point.
    view.m_list_prize.on(EventUI.SCROLL, this, this.showReturn)
    this.redPoint(view.m_btn_challenge, () => challenge().getSeasonChallengeAllRedPoint())
  }

  /** The list is placed once; later drawings leave it where the player has it. */
  override updateOnShow(): void {
    // Taken before listening begins, so that the first change is compared with the season this
    // panel was opened in.
    this.shownSeasonEnd = store().endOfSeason
    this.hear(store(), 'SEASON_CHANGE', this.closeOldOffers)
    this.watch(store(), 'SEASON_CHANGE')
    this.watch(VideoAdControl.getInstance(), 'VIDEO_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE', 'CLIENT_DATA_CHANGE')
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    // Only to find the place: else the pictures of stops that nobody sees would come first.
    this.fillRoad(() => {})
    // A prize that has been taken meanwhile is not found here, and the list then goes to the first
    // untaken one, or to the player's own stop if nothing waits.
    const wanted = store().untaken.find(({ score }) => score === this.m_param)
    // The red point that has led here may be a statue's, far from where the player stands.
    this.moveListToPosition(wanted ?? store().firstUntaken ?? this.current)
  }

  protected override draw(): void {
    const { view } = this
    const season = store().m_currentSeasonData
    view.c_state.pageIf('season', season)
    view.m_txt_title.text = word(
      (season && SeasonTableData.getData(season.seasonID)?.name_word) || 'season_road',
    )
    // Season ids count from 1 and pages from 0, so season 3 selects page 2. Without a season the
    // page stays as it was.
    if (season) view.c_season.selectedIndex = season.seasonID - 1
    view.m_btn_challenge.visible = challenge().isOpen
    this.countdown(view.m_txt_time, season?.seasonEndTime)
    this.fillRoad((row, stop) => {
      if (row instanceof UI_ItemSeasonTheme) showStatue(row, stop)
      else if (row instanceof UI_ItemSeasonPrize) showPrize(row, stop)
    })
    this.showReturn()
  }

  private fillRoad(show: (row: Component, stop: VOItemSeasonPrize) => void): void {
    store().updateAllVOItemSeasonPrize()
    // The copy is reversed and the store's own list keeps its order.
    this.m_list_season_prize = store().m_voItemSeasonPrizeList.toReversed()
    this.view.m_list_prize.fillMixed(
      this.m_list_season_prize,
      stop => (stop.statueID ? UI_ItemSeasonTheme : UI_ItemSeasonPrize).url,
      (row, stop) => {
        row.name = `stop_${stop.score}`
        // The height has to come from heightOf, as moveListToPosition reckons with the same
        // figures without looking at the rows.
        row.height = heightOf(stop)
        show(row, stop)
      },
    )
  }

  /** A season's end mails its prizes, so one that is still on offer over the road would be refused, even after a video. */
  private closeOldOffers(): void {
    const { endOfSeason } = store()
    // Other changes within the same season leave the boxes open, as the end is then still the
    // same.
    if (endOfSeason !== this.shownSeasonEnd) SceneControl.getInstance().popBoxesOn(this.scene)
    this.shownSeasonEnd = endOfSeason
  }

  private get current(): VOItemSeasonPrize | undefined {
    // With no current stop the last of the reversed list stands in, which is the lowest of the
    // road. An empty list gives undefined.
    return this.m_list_season_prize.find(stop => stop.isCurrent) ?? this.m_list_season_prize.at(-1)
  }

  /** The first and the last stop that the player sees. Of those at the list's edges a strip may show, which tells nothing. */
  private get inView(): readonly [top: number, bottom: number] {
    const { m_list_season_prize: stops, view } = this
    const { scrollY, viewHeight } = view.m_list_prize.scrollPane!
    const isSeen = (_: unknown, at: number): boolean => {
      const row = view.m_list_prize.getChildByRealIndex(at)
      // A stop counts as seen when its middle lies inside the view. With scrollY at 600 a row of
      // 140 at y 700 has its middle at 170 and is seen; at 780 the middle is at -10 and it is not.
      // A stop without a row gets 0, which fails the strict comparison.
      const middle = row ? row.y + row.height / 2 - scrollY : 0
      return middle > 0 && middle < viewHeight
    }
    // Both are -1 when no stop is seen.
    return [stops.findIndex(isSeen), stops.findLastIndex(isSeen)]
  }

  /** The nearest prize that waits out of sight, on the way to where the player stands. */
  private get prizeAhead(): VOItemSeasonPrize | undefined {
    const { m_list_season_prize: stops } = this
    const [top, bottom] = this.inView
    const waiting = store().untaken
    // The side is that of the current stop: above if it is above the view, otherwise below. The
    // picks are the nearest ones only as long as untaken runs from the lowest score to the
    // highest. With the view starting at index 4 and prizes waiting at 3 and 1, the one at 3 has
    // the lower score and is found first.
    return stops.findIndex(stop => stop.isCurrent) < top
      ? waiting.find(stop => stops.indexOf(stop) < top)
      : waiting.findLast(stop => stops.indexOf(stop) > bottom)
  }

  private moveListToPosition(stop: VOItemSeasonPrize | undefined, animated = false): void {
    if (!stop) return
    const list = this.view.m_list_prize
    const at = this.m_list_season_prize.indexOf(stop)
    const above = this.m_list_season_prize[at - 1]
    // Rows above the stop make up the margin. One is enough if it is a statue's, with 226 or 370;
    // a plain one of 140 falls short of 200, so a second is added. Stop 5 below a plain row thus
    // scrolls to row 3, below a statue to row 4. Near the top the index is held at 0.
    list.scrollToView(Math.max(0, at - (above && heightOf(above) >= MARGIN ? 1 : 2)), animated, true)
    this.showReturn()
  }

  private showReturn(): void {
    const { m_btn_return: button } = this.view
    const [top, bottom] = this.inView
    const at = this.m_list_season_prize.findIndex(stop => stop.isCurrent)
    // Without a current stop there is nowhere to return to, and the button stays hidden.
    button.visible = at >= 0 && (at < top || at > bottom)
    button.c_way.pageIf('up', at < top)
    showRedPoint(button, this.prizeAhead)
  }
}

/**
 * Heroes are asked for first, since a statue's stop that unlocks some needs the tallest row.
 */
const heightOf = ({ statueID, prizeUnlockHeroList }: VOItemSeasonPrize): number =>
  prizeUnlockHeroList.length ? HEIGHT.statueWithHeroes : statueID ? HEIGHT.statue : HEIGHT.prize

/** There is more for a video, which this player can have. */
const hasExtra = ({ prizeExtra, isExtra }: VOItemSeasonPrize): boolean =>
  prizeExtra.length > 0 && !isExtra && VideoAdControl.getInstance().isOffered

/** A prize that was had before the trophies were lost is not promised again, though its extra may be left. */
const shownState = (stop: VOItemSeasonPrize): number =>
  stop.isPrize && (stop.scoreReward === ScoreReward.unreached || !hasExtra(stop))
    ? ScoreReward.claimed
    : stop.scoreReward

const claim = (stop: VOItemSeasonPrize): void => ServiceSeasonControl.getInstance().claim(stop)

function showStop(view: UI_ItemSeasonStop, stop: VOItemSeasonPrize): void {
  view.m_txt_score.text = stop.score
  view.c_state.pageIf('passed', stop.isFinish)
  view.c_way.pageIf('goes on', stop.nextMax)
  showStretch(view, stop)
}

/**
 * Reached and taken both come from shownState, not from scoreReward. A prize that was had before
 * trophies were lost so appears as taken and not as still to be reached.
 */
const showCell = (cell: UI_ItemTrackPrize, stop: VOItemSeasonPrize, prize: Drop): void =>
  showTrackPrize(cell, {
    prize,
    isReached: shownState(stop) !== ScoreReward.unreached,
    isTaken: shownState(stop) === ScoreReward.claimed,
    needsPass: false,
    // The claim is for the whole stop, whichever of its cells has been tapped.
    take: () => claim(stop),
  })

/** What the league that opens in a stretch asks for. */
function leagueTip(league: number): string {
  const score = store().openingScoreOf(league)
  // Gold is told by its score alone. Any other league except 0 gets the king text, which also
  // takes a number from the settings; 0 gives an empty tip.
  if (league === League.gold) return word('season_gold_league_tip', score)
  return league ? word('season_king_league_tip', score, setting('kingleague_open_heros')) : ''
}

function showStatue(row: UI_ItemSeasonTheme, stop: VOItemSeasonPrize): void {
  const statue = StatueTableData.getData(stop.statueID)
  showStop(row.m_item_stop, stop)
  const land = landOf(stop.tileMapID)
  // Where a table has no row an empty address is set, so that a row filled again does not keep the
  // picture of another stop.
  row.m_loader_map.url = land?.mapUrl ?? ''
  row.m_loader_mask.url = land?.maskUrl ?? ''
  row.m_loader_decorate.url = decorationOf(stop.decorateID)?.decorateUrl ?? ''
  row.m_loader_statue.url = statue?.statueUrl ?? ''
  row.m_loader_name.url = statue?.statueNameUrl ?? ''
  row.m_txt_tips.text = leagueTip(stop.showTips)
  row.m_list_reward.fill(stop.prize, (cell, prize) => showCell(cell, stop, prize))
  row.c_heros.pageIf('heroes', stop.prizeUnlockHeroList.length)
  showHeroes(row.m_list_heros, stop.prizeUnlockHeroList, seasonScenes.main.id)
  row.m_loader_statue.setClick(row, () => {
    // This goes by scoreReward and not by shownState, so a statue whose trophies have been lost
    // again can still be previewed.
    if (stop.scoreReward === ScoreReward.claimed) return
    const show = stop.scoreReward === ScoreReward.claimable ? StatueShow.claim : StatueShow.preview
    StatueInfoControl.getInstance().showStatueInfoScene(show, stop.statueID, stop.prize, () => claim(stop))
  })
}

function showPrize(row: UI_ItemSeasonPrize, stop: VOItemSeasonPrize): void {
  // A plain row shows just the first prize of its stop. If there is none, the name stays empty and
  // the bonus is looked up with 0.
  const [prize] = stop.prize
  showStop(row.m_item_stop, stop)
  showCell(row.m_item_prize, stop, prize)
  row.m_txt_name.text = (prize && VODropItemControl.getInstance().getVoItemByDropItem(prize)?.getName()) ?? ''
  // The state's number is used as the page index, so the pages of c_state must keep the order of
  // the ScoreReward values.
  row.c_state.selectedIndex = shownState(stop)
  const bonus = seasonBonusOf(prize?.dropID ?? 0)
  row.c_season.pageIf('season bonus', bonus)
  row.m_loader_seasonAdd.url = bonus?.seasonAddUrl ?? ''
  row.m_txt_seasonAdd.text = bonus ? word(bonus.seasonAddInfo) : ''
  row.c_extra.pageIf('more for a video', hasExtra(stop))
  row.setClick(row, () => tapPrize(stop, prize))
}

function tapPrize(stop: VOItemSeasonPrize, prize: Drop): void {
  // An item missing from the table counts as type 0: unreached it gives the trophy hint, and
  // claimable it is taken without a chest panel.
  const type = ItemTableData.getData(prize.dropID)?.type ?? 0
  const take = (): void => claim(stop)
  // The order of these checks matters. Unreached comes first, so a lost prize still tells what it
  // needs although it is shown as claimed. A prize already had whose extra is left is not shown as
  // claimed and gets through to the video offer, which goes before the chest panel.
  if (stop.scoreReward === ScoreReward.unreached) {
    if (TOLD_OF.includes(type)) VOItemControl.getInstance().showItemTool(prize)
    else hint('season_prize_get_hint', stop.score)
  } else if (shownState(stop) === ScoreReward.claimed) return
  else if (hasExtra(stop)) openSeasonRewards(stop, take)
  else if (type === ItemType.chest)
    withChestInfo(panel => panel.showInfoScene(prize.dropID, TypeItemInfoButton.TYPE_CONFIRM, take))
  else take()
}
