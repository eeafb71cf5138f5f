import { PopPlace } from '@/common/scene/popViewPlace'
import { word } from '@/globals/word'
import { UI_ViewMythicPlusMainTip } from '@/guicode/viewuicode/game_mythic_plus'
import type { StructInfoTip } from '@/staticdata/cells'
import { SceneBuffDetailTableData, SceneBuffInfoTableData } from '@/staticdata/skills'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { mythicScenes } from '../scenes'

const TITLES = [0, 1, 2, 3].map(type => `mythic_plus_main_tip_title${type}`)

/** Explains the week's buff (type 0), or the level's tasks, monsters or scene skills. */
export class MythicPlusMainTipControl extends MythicPanel<UI_ViewMythicPlusMainTip> {
  static readonly getInstance = single(
    () => new MythicPlusMainTipControl(UI_ViewMythicPlusMainTip, mythicScenes.tip),
  )

  private type = 0

  private get entries(): readonly Readonly<StructInfoTip>[] {
    const { fightRow: row, weekBuffID } = this.data
    const buff =
      SceneBuffDetailTableData.getData(weekBuffID)?.isShow && SceneBuffInfoTableData.getData(weekBuffID)
    const ofTheWeek = buff ? [{ icon: buff.icon, title: buff.name_word, desc: buff.info_word }] : []
    return [ofTheWeek, row?.taskInfo, row?.monsterInfo, row?.skillInfo][this.type] ?? []
  }

  popScene(type: number, anchor: UIObject): void {
    this.type = type
    if (this.entries.length) this.scene.showPopView(anchor, PopPlace.middle)
  }

  protected override draw(): void {
    const { view, entries } = this
    view.m_txt_title.text = word(TITLES[this.type], this.data.keyLevel)
    view.m_list_tip.fill(entries, (row, { icon, title, desc }, at) => {
      row.m_loader_icon.url = icon
      row.m_txt_name.text = word(title)
      row.m_txt_info.text = word(desc)
      row.c_line.pageIf('last row', at === entries.length - 1)
    })
    view.height = view.designHeight + (entries.length - 1) * view.m_list_tip.getChildAt(0)!.height
  }
}
