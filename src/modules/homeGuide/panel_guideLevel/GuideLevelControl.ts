import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemGuideLevel, UI_ViewGuideLevel } from '@/guicode/viewuicode/game_home_guide'
import { LevelState } from '@/modules/guide/guideKinds'
import { hint } from '@/modules/hint/hint'
import { slotOf } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import { playLevel } from '../playLevel'
import { guideScenes } from '../scenes'
import { VOGuideLevelControl } from '../vos/VOGuideLevelControl'
import { ShowKey, type VOItemGuideLevel } from '../vos/VOItemGuideLevel'

/** The levels in a row, and the chosen one in large. */
export class GuideLevelControl extends PanelControl<UI_ViewGuideLevel> {
  static readonly getInstance = single(() => new GuideLevelControl(UI_ViewGuideLevel, guideScenes.levels))

  private readonly store = VOGuideLevelControl.getInstance()
  private chosen = 0

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_before.onClick(this, () => this.choose(this.chosen - 1))
    view.m_btn_next.onClick(this, () => this.choose(this.chosen + 1))
    view.m_btn_confirm.onClick(this, this.play)
  }

  override updateOnShow(): void {
    const levels = this.store.m_voItemGuideLevelList
    this.chosen = Math.max(
      0,
      levels.findLastIndex(({ state }) => state === LevelState.current),
    )
    this.watch(this.store, 'LEVELS_CHANGE')
  }

  protected override draw(): void {
    const { view, chosen } = this
    const levels = this.store.m_voItemGuideLevelList
    if (!levels[chosen]) return
    const { tableData, state } = levels[chosen]
    view.m_t_name.text = word(tableData.name)
    view.m_txt_desc.text = word(tableData.desc)
    view.m_loader_icon.url = tableData.icon_big
    view.m_btn_before.visible = chosen > 0
    view.m_btn_next.visible = chosen < levels.length - 1
    view.m_btn_confirm.grayed = state !== LevelState.current
    view.m_list_level.fill(levels, (row, level) => this.showLevel(row, level, levels.indexOf(level)))
  }

  /** A level's opening and its finish are each celebrated once. */
  private showLevel(row: UI_ItemGuideLevel, level: VOItemGuideLevel, place: number): void {
    const { tableData, state } = level
    row.m_loader_icon.url = tableData.icon
    row.m_txt_name.text = word(tableData.name)
    row.c_state_type.selectedIndex = state
    row.setClick(this, () => this.choose(place))
    if (state === LevelState.current && !level.state_openShow) {
      level.state_openShow = 1
      game.setClientData(slotOf(tableData.id + ShowKey.open), 1)
      row.t_open.play()
    } else if (state === LevelState.won && !level.state_finishShow) {
      level.state_finishShow = 1
      game.setClientData(slotOf(tableData.id + ShowKey.finish), 1)
      row.t_finish.play()
    }
  }

  private choose(place: number): void {
    this.chosen = place
    this.redraw()
  }

  private play(): void {
    const level = this.store.m_voItemGuideLevelList[this.chosen]
    if (level.state === LevelState.current) playLevel(level)
    else hint(level.state === LevelState.won ? 'guide_level_won' : 'guide_level_locked')
  }
}
