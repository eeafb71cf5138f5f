/*
 * Draws the part that pages of a stage have in common: the choice of group, the time text and the
 * day's present. The stage comes from a callback at each use, and the shown group is remembered by
 * stage until the page hides. Each draw settles the group first, fills the panel, and then hands
 * the group to drawGroup of the subclass. Choosing a group or reaching the end of the countdown
 * leads back into a redraw.
 */
import { showRedPoint } from '@/common/scene/showRedPoint'
import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import type { UI_ItemMatchGuessPanelStage } from '@/guicode/viewuicode/activity_match_guess'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { TaskState } from '@/modules/task/taskKinds'
import type { Component } from '@/uikit/Component'
import { EventUI } from '@/uikit/EventUI'
import { TimeUtils } from '@/utils/TimeUtils'
import { groupName } from './positions'
import { VoActivityMatchGuessControl } from './vos/VoActivityMatchGuessControl'
import { GroupStage, type VoMatchGuessGroupData } from './vos/VoMatchGuessGroupData'

/** Says how a group stands; while guessing is open it counts down. */
export function showTime(
  page: ViewControl<Component>,
  text: { text: string },
  group: VoMatchGuessGroupData,
): void {
  const { stage, closes, m_activity: record } = group
  const style = { word: 'match_guessing_text_guess_left_time', ended: () => page.redraw() } as const
  // Only open guessing has a moment to count down to; at its end the redraw reads the stage anew,
  // and one of the lines below writes the text instead.
  page.countdown(text, stage === GroupStage.guessing ? closes : undefined, style)
  if (stage === GroupStage.running) text.text = word('match_guessing_text_matching')
  if (stage === GroupStage.finished) text.text = word('match_guessing_text_matching_end')
  // Without an activity record no begin time is known, so the text stays empty.
  if (stage === GroupStage.notBegun)
    text.text = record
      ? word('match_guessing_text_matching_begin_time', TimeUtils.formaterYYDDHHMM(record.beginTime))
      : ''
}

const withWinnings = (groups: readonly VoMatchGuessGroupData[]): VoMatchGuessGroupData | undefined =>
  groups.find(({ groupVec }) => groupVec.some(({ hasWinnings }) => hasWinnings))

/** A page that shows one group of one stage, under the stage's panel. */
export abstract class StagePage<
  View extends Component & { m_panel_stage: UI_ItemMatchGuessPanelStage },
> extends PartControl<View> {
  protected readonly store = VoActivityMatchGuessControl.getInstance()
  /** By stage: the group that is shown, until the page is left. */
  private readonly m_groupIds = new Map<number, number>()

  constructor(
    view: View,
    private readonly stage: () => number,
  ) {
    super(view)
  }

  protected abstract drawGroup(group: VoMatchGuessGroupData): void

  /** The group on which the page opens, if not on the first. */
  protected firstOf(groups: readonly VoMatchGuessGroupData[]): VoMatchGuessGroupData | undefined {
    return withWinnings(groups)
  }

  /** The red point of the stage may stand for another group than the one that is shown. */
  turnToWinnings(): void {
    // Replaces even a group the player chose, and does not redraw by itself. Without winnings the
    // choice stays.
    const waiting = withWinnings(this.groups)
    if (waiting) this.m_groupIds.set(this.stage(), waiting.row.groupId)
  }

  private get groups(): VoMatchGuessGroupData[] {
    return this.store.serverdata?.groupsOf(this.stage()) ?? []
  }

  override initOnceWhenOnShow(): void {
    const { m_combobox: choice, m_click: present } = this.view.m_panel_stage
    choice.on(EventUI.STATE_CHANGED, this, () => {
      // The ids are compared strictly in draw, so the value of the box has to become a number.
      this.m_groupIds.set(this.stage(), Number(choice.value))
      this.redraw()
    })
    present.onClick(this, () => this.store.takePresent())
  }

  override updateOnHide(): void {
    // Forgetting the groups lets firstOf decide again when the page is next shown.
    this.m_groupIds.clear()
  }

  protected override draw(): void {
    const { groups } = this
    const { m_panel_stage: panel } = this.view
    const chosen = this.m_groupIds.get(this.stage())
    // A remembered id that new data no longer holds falls through to firstOf, and then to the
    // first group.
    const group = groups.find(({ row }) => row.groupId === chosen) ?? this.firstOf(groups) ?? groups.at(0)
    if (!group) return
    // Remembering the default as well keeps the page in place: once the winnings of group 2 are
    // collected, firstOf might name another group, and the next redraw would jump there.
    this.m_groupIds.set(this.stage(), group.row.groupId)
    panel.c_group.pageIf('several', groups.length > 1)
    panel.m_combobox.items = groups.map(({ row }) => word('match_guessing_text_group_name', row.groupId))
    panel.m_combobox.values = groups.map(({ row }) => row.groupId)
    // Items, values and this index all follow the order of groups, so they have to be built from
    // the same array.
    panel.m_combobox.selectedIndex = groups.indexOf(group)
    panel.m_txt_name.text = groupName(group)
    showTime(this, panel.m_txt_time, group)
    this.drawPresent(panel)
    this.drawGroup(group)
  }

  private drawPresent(panel: UI_ItemMatchGuessPanelStage): void {
    const { m_dailyTask: task, everyDayRedPoint: waits } = this.store
    panel.m_click.visible = !!task
    panel.m_click.c_state.page =
      task?.state === TaskState.taken ? 'claimed' : waits ? 'can be claimed' : 'plain'
    showRedPoint(panel.m_click, waits)
    panel.m_txt_refresh.visible = !!task && !this.store.isLastDay
    panel.c_reward_state.selectedIndex = task?.state ?? 0
    if (task) showItem(panel.m_click, itemsOf(task.tableData.prizeID)[0], !waits)
  }
}
