/*
 * Draws the theme box button of the home page, and the experience bar that the track shares with
 * it. Each draw reads the one store afresh, so no state is kept here. The part names the store's
 * change event as its trigger; `update` then settles the bar, the badge and the medals in that
 * order. The medal countdown goes on by itself, once a second, while there is something to count.
 */
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ButtonHomeThemeBox } from '@/guicode/viewuicode/game_homepage'
import { counters } from '@/modules/gameItems/flyItem/counters'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import type { HomePart } from '@/modules/homepage/panel_homepage/homeParts'
import { DropType } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { ThemeBoxLevelTableDataUtils as Levels } from '@/modules/utils/drops'
import { ItemEffectTableDataUtils } from '@/modules/utils/items'
import type { ProgressBar } from '@/uikit/ProgressBar'
import { TimeUtils } from '@/utils/TimeUtils'
import { openThemeBox, openThemePasses } from './themeBoxWays'
import { VoThemeBoxControl } from './vos/VoThemeBoxControl'

const store = VoThemeBoxControl.getInstance

/** The way to the next level, on the home page and on the track. */
export function showExperience(bar: ProgressBar, nextLevel: { text: string | number }): void {
  const { boxID = 0, boxLevel = 0, boxExp = 0 } = store().m_dataThemebox ?? {}
  const { leadsOn, lastLevel } = store()
  // 1 stands in for a missing row too, so the bar has a maximum in every case. With 30 of 120 the
  // title is "30/120"; when no level leads on, the bar is 1 of 1 and thus full.
  const maxExp = leadsOn ? (Levels.getData(boxID, boxLevel)?.maxExp ?? 1) : 1
  bar.max = maxExp
  bar.value = leadsOn ? boxExp : maxExp
  bar.title = leadsOn ? `${boxExp}/${maxExp}` : word('UI_describe_115')
  // The level itself may have run past what the player sees, so the end of the track shows the
  // last visible level.
  nextLevel.text = leadsOn ? boxLevel + 1 : lastLevel
}

/** There is room for one thing: the count, with the experience on the bar, and both times take turns. */
const TURNS = ['count', 'count', 'count', 'count', 'next', 'next', 'next', 'all', 'all', 'all'] as const

/** Behind the last level medals bring nothing. */
function showMedals(view: UI_ButtonHomeThemeBox): void {
  const { count, most, untilNext, untilAll } = store().medals
  const { leadsOn } = store()
  const isFilling = leadsOn && count < most
  // The seconds fall, so the turns are walked from the back: at 129 the index is 9, "all" for
  // three seconds, at 126 "next" for three, at 123 "count" for four.
  const turn = isFilling ? TURNS[untilNext % TURNS.length] : 'count'
  const isCount = turn === 'count'
  view.c_countdown.pageIf('medals', isCount)
  view.m_progress.m_title.visible = isCount
  // Behind the last level the turn stays "count", which keeps the bar's title visible, but the
  // number is left blank.
  view.m_txt_medal.text = isCount && leadsOn ? count : ''
  view.m_txt_tip.text = word(turn === 'all' ? 'theme_countDown_max' : 'theme_countDown_tip')
  view.m_txt_time.text =
    turn === 'all' ? TimeUtils.formater10(untilAll) : TimeUtils.formater2(untilNext, 'mm:ss')
  // One call books only the next. Once the medals are full or the home page is off the stage the
  // chain ends, and it takes an `update` to start it again.
  if (isFilling && HomePageControl.getInstance().isOnStage) timer.once(1000, view, showMedals, [view])
}

const hasPrize = (): boolean =>
  store()
    .getList()
    .some(entry => store().hasPrize(entry))

export const themeBoxButton = (): HomePart<UI_ButtonHomeThemeBox> => ({
  view: UI_ButtonHomeThemeBox,
  order: 3,
  wanted: () => !!store().m_dataThemebox,
  changes: [[store(), 'THEME_BOX_CHANGE']],
  init(view) {
    const landed = () => showExperience(view.m_progress, view.m_txt_next_level)
    counters.push(({ id, isVirtualItem }) =>
      isVirtualItem && id === DropType.themeMedals ? { target: view.m_icon, landed } : undefined,
    )
    view.onClick(view, () => {
      // The badge decides where the click leads. It is cleared by hand before the passes open,
      // because `markOffered` itself raises no change event that would redraw it.
      if (view.c_collect.page !== 'offer') return openThemeBox()
      view.c_collect.page = 'nothing'
      openThemePasses()
    })
  },
  hasPrize,
  update(view) {
    const me = MeControl.getInstance()
    // The offer waits until every free reward is taken, so although it goes before "prize" below,
    // it hides no free one.
    const hasOffer = store().getFreeRewardIsAllOk() && store().isOfferDue
    // While the refresh is delayed the bar keeps its old values, and `landed` moves it on. An
    // empty level text means that nothing was drawn yet, so the first draw goes ahead regardless.
    if (!me.DelayRefreshData || !view.m_txt_next_level.text)
      showExperience(view.m_progress, view.m_txt_next_level)
    view.c_collect.page = hasOffer ? 'offer' : hasPrize() ? 'prize' : 'nothing'
    const isDoubled = store().leadsOn && !hasPrize() && ItemEffectTableDataUtils.getItemDataByTimeLimit()
    view.c_medal.pageIf('doubled', isDoubled)
    showMedals(view)
  },
})
