import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewAttrInfo } from '@/guicode/viewuicode/game_runes'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { SendItemRuneMsg } from '@/modules/protocol/itemrunemsg'
import { single } from '@/utils/single'
import { oldRuneScenes } from '../scenes'
import { VoRunesType } from '../vos/VoRunesType'

const { RUNE_ARRT_1, RUNE_ARRT_2, RUNE_ARRT_3, RUNE_ARRT_4 } = VoRunesType

/** The attributes of old runes. They give none any more, so the lines have no values. */
export class RunesArrtInfoControl extends PanelControl<UI_ViewAttrInfo> {
  static readonly getInstance = single(
    () => new RunesArrtInfoControl(UI_ViewAttrInfo, oldRuneScenes.attributes),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_reset.onClick(this, () =>
      CommonTipsControl.getInstance().openCommonTipsView(
        TypeCommonTips.Common_Tips_type_5,
        word('uninstall_all_runes_tips'),
        () => SendItemRuneMsg.__cs__p_role_battlerunealldown({}),
        0,
        true,
        'answer_take_off',
      ),
    )
  }

  protected override draw(): void {
    this.view.m_list_attr.fill([RUNE_ARRT_1, RUNE_ARRT_2, RUNE_ARRT_3, RUNE_ARRT_4], (row, name) => {
      row.m_txt_info.text = word(name)
      row.m_txt_value.text = '-'
    })
  }
}
