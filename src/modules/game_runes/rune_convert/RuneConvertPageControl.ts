import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewRuneConvertPage } from '@/guicode/viewuicode/game_runes'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showDrops } from '@/modules/panels/drops'
import { SendItemRuneMsg } from '@/modules/protocol/itemrunemsg'
import { rowBy } from '@/modules/utils/shapes'
import { ItemGemConvertTableData } from '@/staticdata/gems'
import { single } from '@/utils/single'
import { RunesArrtInfoControl } from '../runesArrtInfo/RunesArrtInfoControl'
import { oldRuneScenes } from '../scenes'
import { VoRuneConvertControl } from '../vos/VoRuneConvertControl'

const conversionOf = rowBy(ItemGemConvertTableData, 'id')

/** All old runes, and what they become. */
export class RuneConvertPageControl extends PanelControl<UI_ViewRuneConvertPage> {
  static readonly getInstance = single(
    () => new RuneConvertPageControl(UI_ViewRuneConvertPage, oldRuneScenes.convert),
  )

  private readonly store = VoRuneConvertControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_info.onClick(this, () => RunesArrtInfoControl.getInstance().scene.showScene())
    this.view.m_btn_convert.onClick(this, () => {
      const { gains } = this
      // A second tap may come when the runes are gone, but the reply is not here yet.
      if (!gains.length) return
      this.store.role.newRune = gains
      SendItemRuneMsg.__cs__p_role_gemconvert({})
    })
  }

  override updateOnShow(): void {
    this.hear(this.store, 'RUNES_CONVERTED', this.hideScene)
  }

  protected override draw(): void {
    showDrops(this.view.m_list_old, this.store.oldRunes)
    showDrops(this.view.m_list_new, this.gains)
  }

  private get gains(): Drop[] {
    const sums = new Map<number, Drop>()
    for (const { id, count } of this.store.oldRunes) {
      const { convertItem = [], multiplier = 0 } = conversionOf(id) ?? {}
      for (const drop of convertItem) {
        const dropNum = (sums.get(drop.dropID)?.dropNum ?? 0) + drop.dropNum * count * multiplier
        sums.set(drop.dropID, { ...drop, dropNum })
      }
    }
    return [...sums.values()]
  }
}
