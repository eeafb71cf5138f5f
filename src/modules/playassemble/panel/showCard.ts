import { showRedPoint } from '@/common/scene/showRedPoint'
import type { ViewControl } from '@/common/scene/ViewControl'
import type { UI_ViewModeEntrance } from '@/guicode/viewuicode/game_playassemble'
import { openRules } from '@/modules/activity_common_info/openInfo'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { Component } from '@/uikit/Component'
import { DAY_SECONDS } from '@/utils/localDay'
import { TimeUtils } from '@/utils/TimeUtils'
import { hoursOf, type ModeCard, modeOf } from '../modes'
import { bestScoreLock } from '../scoreLock'
import { datesText, hoursText } from '../times'
import { type Entry, isStanding } from '../VOPlayAssemble'

/** An announced mode tells in place of its hours what the player lacks for it: there is time to win that. */
const announcedHours = (activity: VOActivityInfo): string =>
  bestScoreLock(activity) ?? modeOf(activity)?.lacks?.(activity) ?? hoursText(activity)

/** Modes that are open all day don't say so. */
const limitedHours = (activity: VOActivityInfo): string => (hoursOf(activity) ? hoursText(activity) : '')

const cardOf = (activity: VOActivityInfo): ModeCard => ({
  title: activity.title,
  picture: activity.m_activityTableData.extranceUrl,
  hours: activity.m_bBegin ? limitedHours(activity) : announcedHours(activity),
  dates: datesText(activity),
  ...(activity.m_bBegin && modeOf(activity)?.card(activity)),
  ...(bestScoreLock(activity) && { lock: bestScoreLock(activity) }),
})

function helpOf(entry: Entry): (() => void) | undefined {
  if (isStanding(entry)) return entry.help && (() => entry.help?.())
  return () => (modeOf(entry)?.help ?? (() => openRules(entry.m_atyID)))(entry)
}

/** A fact's picture, its ends and the gap between picture and text. */
const AROUND_FACT = 62

export function showCard(host: ViewControl<Component>, view: UI_ViewModeEntrance, entry: Entry): void {
  const activity = isStanding(entry) ? undefined : entry
  const card = isStanding(entry) ? entry.card() : cardOf(entry)
  const help = helpOf(entry)
  view.name = `mode_${activity?.clientType ?? 'standing'}`
  view.c_state.page = activity && !activity.m_bBegin ? 'announced' : card.lock ? 'locked' : 'open'
  view.c_is_last.pageIf('last day', activity?.m_bBegin && activity.leftSeconds <= DAY_SECONDS)
  view.m_loader_bg.url = card.picture ?? ''
  view.m_txt_title.text = card.title ?? ''
  view.m_text_time.text = card.hours ?? ''
  view.m_text_time.visible = !!card.hours
  host.countdown(view.m_txt_time_activity, card.clock?.deadline ?? card.datesUntil, {
    word: card.clock?.word,
    format: card.clock ? TimeUtils.formater10 : () => card.dates ?? '',
    ended: () => host.redraw(),
  })
  if (!card.clock) view.m_txt_time_activity.text = card.dates ?? ''
  view.m_text_cup.text = card.lock ?? ''
  view.m_list_facts.fill(card.facts ?? [], (row, { icon, text }) => {
    row.m_loader_icon.url = icon
    row.m_txt_fact.text = text
    row.width = row.m_txt_fact.textWidth + AROUND_FACT
  })
  view.m_btn_help.visible = !!help
  view.m_btn_help.setClick(view, () => help?.())
  showRedPoint(view, !card.lock && card.redPoint)
}
