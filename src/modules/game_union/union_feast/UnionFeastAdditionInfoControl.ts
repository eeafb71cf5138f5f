import { word } from '@/globals/word'
import { UI_ViewUnionFeastAdditionInfo } from '@/guicode/viewuicode/game_union'
import { teamOf, VOHeroFightValueControl } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { fitToList } from '@/modules/panels/fitToList'
import { showPlayer } from '@/modules/panels/players'
import { single } from '@/utils/single'
import { guildScenes } from '../scenes'
import { FeastPanel } from './FeastPanel'
import { ADDING_GUESTS, getAdditionValue, getFeastValue } from './feastRules'
import { percent } from './showFeast'
import type { VoUnionFeastTableData } from './vos/VoUnionFeastTableData'

function ownFightValue(): number {
  const team = teamOf(VOItemControl.getInstance().voHeroBattleArrayIDData.m_defineID)
  return VOHeroFightValueControl.getInstance().getTeamFightValue(team).total
}

/** What a table's bonus is made of. */
export class UnionFeastAdditionInfoControl extends FeastPanel<UI_ViewUnionFeastAdditionInfo> {
  static readonly getInstance = single(
    () => new UnionFeastAdditionInfoControl(UI_ViewUnionFeastAdditionInfo, guildScenes.feastAddition),
  )

  declare private m_data: VoUnionFeastTableData

  openScene(table: VoUnionFeastTableData): void {
    this.m_data = table
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    const { view } = this
    const { config, member, additionValue } = this.feast.latest(this.m_data)
    const fightValue = member.find(({ isMe }) => isMe)?.fightValue ?? ownFightValue()
    view.m_loader_icon.url = config.icon_small
    view.m_txt_kind.text = word(config.title)
    view.m_txt_addition_value.text = percent(config.addition / 10_000)
    view.m_txt_total_add.text = percent(additionValue)
    view.m_txt_value.text = word('union_feast_word_value', getFeastValue(fightValue, additionValue))
    view.m_list_member.fill(member, (row, guest, at) => {
      showPlayer(row, guest)
      row.c_addition.pageIf('counts', at < ADDING_GUESTS)
      row.m_img_host.visible = guest.isHost
      row.m_txt_fightValue.text = guest.fightValue
      row.m_txt_value_s.text = percent(getAdditionValue(guest.fightValue))
    })
    fitToList(view, view.m_list_member)
  }
}
