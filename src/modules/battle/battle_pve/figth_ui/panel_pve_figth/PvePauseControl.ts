import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewPvePause } from '@/guicode/viewuicode/game_fight_pve'
import { ask } from '@/modules/alert/ask'
import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { fight } from '@/modules/protocol/fight'
import { single } from '@/utils/single'
import { VOBattlePveFigthControl } from '../../vos/VOBattlePveFigthControl'
import { PveFightDamagePercentControl } from '../panel_pve_over/PveFightDamagePercentControl'
import { trialScenes } from '../scenes'
import { showBag } from '../showEquip'
import { GameFightPveControl } from './GameFightPveControl'

/** The team and the bag of a run that stands still. */
export class PvePauseControl extends PanelControl<UI_ViewPvePause> {
  static readonly getInstance = single(() => new PvePauseControl(UI_ViewPvePause, trialScenes.pause))

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_continue.onClick(this, () => GameFightPveControl.getInstance().goOn(this))
    view.m_btn_rank.onClick(this, () => PveFightDamagePercentControl.getInstance().scene.showScene())
    view.m_btn_home.onClick(this, () => {
      const isUnpaid = FIGHT_RULES[VOPveControl.getInstance().typeMod]?.paysToTheEnd
      ask(
        (isUnpaid ? `${word('pve_battle_giveUp_unpaid')}<br>` : '') + word('pve_fight_giveUp'),
        'giveUp',
        () => {
          VOBattlePveFigthControl.getInstance().fightGiveUp()
          this.lockUntil(fight.Fight_FightEnd)
        },
      )
    })
  }

  protected override draw(): void {
    const heroes = VOPveControl.getInstance().getBattleHeroList(Camp.own)
    this.view.m_list_hero.fill(heroes, (card, { heroID, m_skinGroupID, voItemHero }) =>
      showHeroCard(card, VOItemFactory.createHero(heroID, voItemHero.serverData.level, m_skinGroupID)),
    )
    showBag(this.view.m_list_equip)
  }
}
