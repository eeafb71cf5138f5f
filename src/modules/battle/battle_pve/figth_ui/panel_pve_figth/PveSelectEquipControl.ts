import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { type UI_ItemSelectEquip, UI_ViewPveSelectEquip } from '@/guicode/viewuicode/game_fight_pve'
import { Camp } from '@/modules/battle/base/kinds'
import { PlayerActions } from '@/modules/battle/base/record/PlayerActions'
import { sound } from '@/modules/battle/public_ui/panel_pve_play/hudSounds'
import { hint } from '@/modules/hint/hint'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { CSVPveEquipTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { VOPvePoolControl } from '../../drop/pool/VOPvePoolControl'
import { heroesOfJobs } from '../../drop/pool/VOPvePoolItem'
import { EquipOffer } from '../../equip/EquipOffer'
import { VOPveEquipControl } from '../../equip/VOPveEquipControl'
import { PveTrophyControl } from '../../trophy/PveTrophyControl'
import { VOBattlePveFigthControl } from '../../vos/VOBattlePveFigthControl'
import { trialScenes } from '../scenes'
import { decideNothingYet, showBag, showEquipIcon } from '../showEquip'
import { VOFightShowInfoControl } from '../VOFightShowInfoControl'
import { GameFightPveControl } from './GameFightPveControl'

/** So long the cards take no tap: the finger may still be summoning or merging. */
const GUARD_MS = 450

/** The choice of one piece among three. */
export class PveSelectEquipControl extends PanelControl<UI_ViewPveSelectEquip> {
  static readonly getInstance = single(
    () => new PveSelectEquipControl(UI_ViewPveSelectEquip, trialScenes.selectEquip),
  )

  offerChanged(): void {
    const hud = GameFightPveControl.getInstance()
    if (!EquipOffer.getInstance().equipIds.length) hud.goOn(this)
    else if (this.isOnStage) this.deal()
    else hud.hold(this)
  }

  override initOnceWhenOnShow(): void {
    const { m_list_equip: offers, m_button_refresh: refresh } = this.view
    for (const part of [offers, refresh]) part.on('mousedown', this, decideNothingYet)
    refresh.onClick(this, () => {
      if (VOBattlePveFigthControl.getInstance().refreshTimes <= 0) hint('trial_no_refresh')
      else PlayerActions.getInstance().act({ type: 'drawEquipAgain', camp: Camp.own })
    })
  }

  override updateOnShow(): void {
    this.deal()
  }

  override updateOnHide(): void {
    timer.clear(this, this.takeTaps)
  }

  protected override draw(): void {
    const { view } = this
    const { refreshTimes } = VOBattlePveFigthControl.getInstance()
    const offered = EquipOffer.getInstance().equipIds.flatMap(id => CSVPveEquipTableData.getData(id) ?? [])
    view.m_txt_level.text = word('common_level', PveTrophyControl.getInstance().getCueLevel() + 1)
    view.m_list_equip.fill(offered, showOffer)
    view.m_button_refresh.m_txt_num.text = word('pve_equip_refresh_num', refreshTimes)
    view.m_button_refresh.grayed = refreshTimes <= 0
    // Late in a run these cards may be all that is left: other ones can't be drawn.
    view.m_button_refresh.visible =
      VOPvePoolControl.getInstance().getEquipVOPoolArray().length > offered.length
    showBag(view.m_list_bag)
  }

  private deal(): void {
    this.scene.layerMask = true
    timer.once(GUARD_MS, this, this.takeTaps)
    this.view.t_deal.play()
    sound('levelUp')
    this.redraw()
  }

  private takeTaps(): void {
    this.scene.layerMask = false
  }
}

/** With the heroes of the deck that it is for. */
function showOffer(card: UI_ItemSelectEquip, equip: CSVPveEquipTableData, at: number): void {
  const jobs = VOPveEquipControl.getInstance()
    .getBaseEquipArray()
    .find(row => row.equipID === equip.id)?.sourceVec
  card.name = `offer_${at + 1}`
  card.c_is_upgrade.pageIf('upgrades a piece in the bag', equip.level > 1)
  card.m_txt_name.text = word(equip.name)
  card.m_txt_des.text = VOFightShowInfoControl.getInstance().offeredLinesOf(equip).join('\n')
  showEquipIcon(card.m_item_equip, equip)
  card.m_list_hero.fill(heroesOfJobs(jobs ?? []), (face, { heroID, m_skinGroupID }) => {
    face.icon = VOItemFactory.createHero(heroID)?.getIconInSkin(m_skinGroupID) ?? ''
  })
  card.setClick(card, () =>
    PlayerActions.getInstance().act({ type: 'chooseEquip', camp: Camp.own, equipId: equip.id }),
  )
}
