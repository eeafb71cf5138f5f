/*
 * Shows how much of the team's damage each own hero dealt, as bars that grow one after another. On
 * each showing it takes the heroes from `VOPveControl`, has `percentsOf` turn their damage totals
 * into whole percents and fills the list. Percents and heroes are matched by index alone, so both
 * must stay in the same order.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { tweens } from '@/engine/Tweens'
import { UI_ViewPveFightDamagePercent } from '@/guicode/viewuicode/game_fight_pve'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { single } from '@/utils/single'
import { Camp } from '../../../base/kinds'
import { VOPveControl } from '../../../base/vos/VOPveControl'
import { endScenes } from '../../../public_ui/end_parts/scenes'
import { percentsOf } from './percentsOf'

const GROWS_MS = 500
const NEXT_MS = 100

/** For the end of a battle that the player fights alone. It reads the battle, so it opens before that is left. */
export class PveFightDamagePercentControl extends PanelControl<UI_ViewPveFightDamagePercent> {
  static readonly getInstance = single(
    () => new PveFightDamagePercentControl(UI_ViewPveFightDamagePercent, endScenes.damageShares),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    const heroes = VOPveControl.getInstance().getBattleHeroList(Camp.own)
    const percents = percentsOf(heroes.map(({ damageTotal }) => damageTotal))
    this.view.m_list_damage.fill(
      heroes,
      ({ m_progressbar: bar, m_loader_icon, m_txt_name }, { heroID, m_skinGroupID }, at) => {
        const hero = VOItemFactory.createHero(heroID)
        m_loader_icon.url = hero?.getIconInSkin(m_skinGroupID) ?? ''
        m_txt_name.text = hero?.getName() ?? ''
        // A growth still running from an earlier fill would go on writing `value` after the reset
        // to 0.
        tweens.clearAll(bar)
        Object.assign(bar, { max: 100, value: 0, title: `${percents[at]}%` })
        // Each row starts 100 ms after the one before: the third waits 200 ms and is full at 700
        // ms. Its title shows the final percent from the start.
        tweens.to(bar, { value: percents[at] }, GROWS_MS, 'quadOut', null, at * NEXT_MS)
      },
    )
  }
}
