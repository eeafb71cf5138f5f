import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import { word } from '@/globals/word'
import type { UI_ItemRolePrompt } from '@/guicode/viewuicode/game_items'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { frameBonus, headBonus, mapSkinBonus } from '@/modules/gameRole/vos/lookBonus'
import { VOItemLegendGemControl } from '@/modules/herocultivatemain/legendstone/vos/VOItemLegendGemControl'
import { VOHeroCultivateControl } from '@/modules/herocultivatemain/vos/VOHeroCultivateControl'
import { VOHeroSkinControl } from '@/modules/herocultivatemain/vos/VOHeroSkinControl'
import { sumOf } from '@/utils/sumOf'

const percent = (value: number): string => `+${Number(value.toFixed(2))}%`

/** The critical damage that the player's collections give. A tap unfolds its sources, the next one anywhere folds them. */
export function showRolePrompt(view: UI_ItemRolePrompt): void {
  const sources = [
    ['hero', VOHeroCultivateControl.getInstance().allHeroCritValue],
    ['head', headBonus()],
    ['frame', frameBonus()],
    ['map', mapSkinBonus()],
    ['skin', VOHeroSkinControl.getInstance().getHeroSkinHarmNumber()],
    ['equipment', VORoleClosetControl.getInstance().allRoleCritValue],
    ['gem', VOItemLegendGemControl.getInstance().allGemHurtValue],
  ] as const
  view.m_txt_attribute_value.text = percent(sumOf(sources, ([, value]) => value))
  view.m_list_prompt.fill(sources, (row, [name, value]) => {
    row.m_txt_addition.text = word(`txt_${name}_addition_tip`)
    row.m_txt_num.text = percent(value)
  })
  view.setClick(view, (tap: StageEvent) => {
    if (view.c_show.page === 'unfolded') return
    tap.stopPropagation()
    view.c_show.page = 'unfolded'
    stage.once('click', view, () => view.c_show.pageIf('unfolded', false))
  })
}
