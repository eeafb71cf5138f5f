/*
 * Shows what a new season brings as a list of entries, each leading to its own place. The season's
 * table rows decide the order and icons, while `entries` supplies by type the condition, the
 * drawing and the tap. `draw` keeps the wanted rows, sizes the panel for them and lets each entry
 * finish its row. When the panel hides, it records the welcome under the season's end and passes
 * on to the next pop-up.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemSeasonInfo, UI_ViewSeasonInfo } from '@/guicode/viewuicode/game_season'
import { openSelectMatch } from '@/modules/gameMatch/panel_matching/selectWays'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { openGoldLeague } from '@/modules/goldLeague/goldLeagueWays'
import { VOGoldLeagueControl } from '@/modules/goldLeague/vos/VOGoldLeagueControl'
import { HintControl } from '@/modules/hint/HintControl'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { openThemeBoxForPasses } from '@/modules/themebox/themeBoxWays'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { rowsOf } from '@/modules/utils/shapes'
import { SeasonInfoFuncTableData, SeasonOpenTableData } from '@/staticdata/leagues'
import { ThemeBoxTableData } from '@/staticdata/shop'
import { SceneBuffInfoTableData } from '@/staticdata/skills'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { seasonScenes } from '../season/scenes'
import { openBuffTip } from '../season/seasonBuffs'
import { League, VOSeasonControl } from '../vos/VOSeasonControl'

/** For so many entries the panel is designed. */
const ROWS = 3
/**
 * Added to the panel's height for each row beyond `ROWS`.
 */
const ROW_HEIGHT = 134
const LEAGUE_HINT_COLOUR = 0xfff0db

/** One kind of the panel's entries. */
interface Entry {
  /**
   * Any truthy answer counts, so an entry may return a length: 0 buffs leave the entry out.
   */
  wanted(): unknown
  draw(row: UI_ItemSeasonInfo): void
  tap(row: UI_ItemSeasonInfo): void
}

const store = VOSeasonControl.getInstance
const goldLeague = VOGoldLeagueControl.getInstance
const entryRows = rowsOf(SeasonInfoFuncTableData)

/** Welcomes the player to a new season, once. */
export class SeasonInfoControl extends PanelControl<UI_ViewSeasonInfo> {
  static readonly getInstance = single(() => new SeasonInfoControl(UI_ViewSeasonInfo, seasonScenes.info))

  /** By the `type` of their rows. */
  private readonly entries: Readonly<Record<number, Entry | undefined>> = {
    1: { wanted: () => true, draw: showReset, tap: () => this.leaveFor(openSelectMatch) },
    2: { wanted: () => game.mayRecharge(), draw: showPass, tap: () => this.tapPass() },
    3: {
      // Compared with undefined and not tested for truth, so an opening score of 0 still lets the
      // entry in.
      wanted: () => goldLeague().checkEnterBtnOpen() && store().openingScoreOf(League.gold) !== undefined,
      draw: row => this.showLeague(row),
      tap: () => this.tapLeague(),
    },
    4: { wanted: () => buffs().length, draw: showBuffs, tap: openBuffTip },
  }
  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    const opening = SeasonOpenTableData.getData(store().getCurSeasonID())
    // Leaves no rows at all if the season has no opening data, and drops a type that `entries`
    // doesn't know. The `!` in the fill below and the one in `showBuffs` rely on this.
    const rows = entryRows().filter(({ type, hide }) => opening && !hide && this.entries[type]?.wanted())
    const { view } = this
    // Grows from the designed height, not the current one, so repeated draws don't add up. Five
    // rows add 2 * 134 = 268; three or fewer add nothing.
    view.height = view.designHeight + Math.max(0, rows.length - ROWS) * ROW_HEIGHT
    // Comes after the new height, on which the centre depends.
    DisplayUtils.centerGObjectByStage(view)
    view.m_loader_title.url = opening?.nameUrl ?? ''
    const { boxID } = VoThemeBoxControl.getInstance().m_dataThemebox ?? {}
    // With `||` a missing box, a box ID of 0 and an empty address all end as no picture.
    view.m_loader_theme.url = (boxID && ThemeBoxTableData.getData(boxID)?.themebgCharge) || ''
    view.m_list_info.fill(rows, (row, { type, imgUrl }) => {
      const { draw, tap } = this.entries[type]!
      row.name = `entry_${type}`
      row.m_loader_icon.url = imgUrl
      // The plain state is set first and the entry's own `draw` runs last, so that it can override
      // the pages and the icon. Otherwise a row could keep the look of an earlier draw.
      row.c_state.page = 'leads on'
      row.c_reset.page = 'same'
      row.setClick(row, () => tap(row))
      draw(row)
    })
  }

  override updateOnHide(): void {
    const { endOfSeason } = store()
    // The pop-up rule in season/feature.ts compares this stored end with the running season's. If
    // the game is busy or the end is 0, nothing is stored and the welcome stays due.
    if (endOfSeason && !GameStateControl.getInstance().isBusy)
      game.setClientData(ClientSlot.seasonWelcomed, endOfSeason)
    // Runs in every case, as the queue of pop-ups would otherwise stop at this panel.
    go.nextPopUp()
  }

  private leaveFor(open: () => void): void {
    // Hides before opening, so the target isn't opened beneath this panel.
    this.hideScene()
    open()
  }

  private tapPass(): void {
    // Someone who has all passes gets a hint and stays on the panel.
    if (VoThemeBoxControl.getInstance().hasAllPasses) hint('themebox_already_recharge')
    else this.leaveFor(openThemeBoxForPasses)
  }

  private showLeague(row: UI_ItemSeasonInfo): void {
    row.m_txt_title.text = word('season_gold_league')
    // A locked league shows the score that opens it and starts no countdown.
    if (!isLeagueOpen()) {
      row.m_txt_info.text = word('goldLeague_word_17', store().openingScoreOf(League.gold))
      return
    }
    // The seconds come from a function, so the league's clock can be read afresh. With time left
    // the text is the word for the current state followed by the time; at 0 it is a fixed word.
    this.countdown(row.m_txt_info, () => goldLeague().countdown.seconds, {
      format: left =>
        left
          ? word(goldLeague().countdown.state) + TimeUtils.formaterTwoUnit(left)
          : word('goldLeague_word_12'),
    })
  }

  private tapLeague(): void {
    const hints = HintControl.getInstance()
    const { openingScore, closedBetween: hours } = goldLeague()
    // The lock is checked before the hours, so a player without access learns the score needed and
    // not the closing times. `hours` is spread to fill the places in the hint's text.
    if (!isLeagueOpen()) hints.hint('goldLeague_word_17', LEAGUE_HINT_COLOUR, openingScore)
    else if (hours) hints.hint('goldLeague_word_9', LEAGUE_HINT_COLOUR, ...hours)
    else this.leaveFor(openGoldLeague)
  }
}

/**
 * Shared by `showLeague` and `tapLeague`, so that the text of the row and the answer to a tap
 * agree.
 */
const isLeagueOpen = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(League.gold)

function showReset(row: UI_ItemSeasonInfo): void {
  const season = store().getCurSeasonID()
  // The score the player will have after the reset, not the present one.
  const after = store().resetScore(season)
  row.m_txt_title.text = `${word('UI_describe_119')}  ${after}`
  row.m_txt_info.text = word('get_season_end_rainbow_num', Math.floor(store().resetRainbow(season)))
  // Marked as a reset only if the score would change: 1200 falling to 1000 is marked, while 1000
  // staying 1000 keeps the page `draw` has set.
  row.c_reset.pageIf('reset', after !== MeControl.getInstance().voRole.score)
}

function showPass(row: UI_ItemSeasonInfo): void {
  const { hasAllPasses } = VoThemeBoxControl.getInstance()
  row.m_txt_title.text = word('season_pass')
  row.m_txt_info.text = word(hasAllPasses ? 'season_info_txt_vip_all_buy' : 'season_info_txt_open_vip')
  row.c_state.pageIf('finished', hasAllPasses)
}

/**
 * Gives an empty list without a current season, and `flatMap` drops IDs that have no buff data.
 */
const buffs = () =>
  (store().m_currentSeasonData?.seasonCooperationBuff.keys ?? []).flatMap(
    id => SceneBuffInfoTableData.getData(id) ?? [],
  )

function showBuffs(row: UI_ItemSeasonInfo): void {
  // Replaces the icon from the entry's table row, which works because `draw` sets that one first.
  row.m_loader_icon.url = SeasonOpenTableData.getData(store().getCurSeasonID())!.iconBuffTilteUrl
  row.m_txt_title.text = word('season_buffs')
  row.m_txt_info.text = buffs()
    .map(buff => word(buff.name_word))
    .join(' · ')
}
