import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { ChestSound } from '@/common/sound/SoundId'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewOpenBoxShow } from '@/guicode/viewuicode/game_items'
import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { BoneId } from '@/modules/bone/BoneId'
import { perRole } from '@/modules/gamestate/perRole'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import { type Drop, DropType, HeroQuality, ItemId } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { settingText } from '@/modules/utils/setting'
import { ItemBoxTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { endsAwayFromHome } from './endsAwayFromHome'
import { showHeroOnCard } from './heroCard'
import { chestScenes } from './scenes'
import { withRewardPopUp } from './showRewards'
import { showChestRewards } from './vos/chestRewards'
import { WaitingBoxes } from './vos/WaitingBoxes'

/** Until the card of a hero who is new to the player has turned round. */
const TURNED_MS = 560
const EPIC = 3
const WITHOUT_SHOW = 1
/** What shines behind cards that come out of no chest. */
const REVEALS = {
  showHeroBoneID1: BoneId.revealCommon,
  showHeroBoneID2: BoneId.revealEpic,
  showHeroBoneID3: BoneId.revealLegend,
}

interface Show {
  /** 0 for cards without a chest. */
  readonly m_boxID: number
  readonly m_prize: readonly Drop[]
  readonly m_handler?: () => void
}

export const heroesAmong = (prize: readonly Drop[]): VOItemHero[] =>
  VODropItemControl.getInstance()
    .getVOItemArrayByRewardItem(prize)
    .filter(item => item instanceof VOItemHero)

/** A chest shakes and bursts, and its heroes come out card by card. A tap goes on at once. */
export class OpenBoxShowControl extends PanelControl<UI_ViewOpenBoxShow> {
  static readonly getInstance = single(() => new OpenBoxShowControl(UI_ViewOpenBoxShow, chestScenes.show))

  private readonly role = perRole(() => ({
    show: undefined as Show | undefined,
    m_rewardHeroList: [] as VOItemHero[],
  }))
  private readonly m_boxBone = new BoneBase()
  private readonly m_heroLegendBone = new BoneBase()

  showOpenBox(m_boxID: number, m_prize: readonly Drop[], m_handler?: () => void): void {
    const row = ItemBoxTableData.getData(m_boxID)
    if (row && row.boxType !== WITHOUT_SHOW && m_boxID !== ItemId.diamondChest)
      this.begin({ m_boxID, m_prize, m_handler })
    else showChestRewards(m_boxID, m_prize, m_handler)
  }

  /** Only the cards: of items, of rewards, or of heroes by their ids. */
  showGetCards(cards: readonly (VOItemBase | Drop | number)[], m_handler?: () => void): void {
    const drop = (dropID: number, dropNum: number): Drop => ({ dropType: DropType.item, dropID, dropNum })
    const m_prize = cards.map(card =>
      typeof card === 'number'
        ? drop(card, 1)
        : card instanceof VOItemBase
          ? drop(card.id, card.count)
          : card,
    )
    if (m_prize.length) this.begin({ m_boxID: 0, m_prize, m_handler })
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_itemBox.setDisplay(this.m_boxBone)
    view.m_itemHero.setDisplay(this.m_heroLegendBone)
    view.m_itemCard.pivot(0.5)
    view.m_mask.onClick(this, this.jumpShowItemHero)
    view.m_btn_skip.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    const { view, row } = this
    HomeTopBarControl.getInstance().holdAmounts(true)
    const specials = settingText('special_box_id_list')
    const isSpecial = specials.split(',').includes(String(row?.id))
    view.m_itemCard.visible = view.m_itemHero.visible = false
    view.m_itemBox.visible = view.m_nomore_checkbox.visible = !!row
    view.m_nomore_checkbox.selected = false
    view.m_txt_left.text = row ? ItemTableDataUtils.getName(row.id) : ''
    view.c_special.pageIf('special chest', isSpecial)
    if (!this.role.show) this.hideScene()
    else if (!row?.openBoneID) this.jumpShowItemHero()
    else {
      this.play(this.m_boxBone, row.openBoneID, () => {
        SoundControl.getInstance().playSoundById(ChestSound.opens)
        if (isSpecial) view.t_special_show.play()
      })
    }
  }

  override updateOnHide(): void {
    HomeTopBarControl.getInstance().holdAmounts(false)
    timer.clear(this, this.reveal)
    for (const bone of [this.m_boxBone, this.m_heroLegendBone]) bone.offAll('stopped').paused()
    if (this.view.m_nomore_checkbox.selected) WaitingBoxes.getInstance().role.isHideOpenBoxAnim = true
    this.refreshWhenClose()
  }

  /** A show that was still on its way leads to its rewards, too. */
  override hideScene(): void {
    super.hideScene()
    this.refreshWhenClose()
  }

  private get row(): ItemBoxTableData | undefined {
    return ItemBoxTableData.getData(this.role.show?.m_boxID ?? 0)
  }

  /** One that comes during another goes straight to the rewards. */
  private begin(show: Show): void {
    if (this.role.show) {
      showChestRewards(show.m_boxID, show.m_prize, show.m_handler)
      return
    }
    Object.assign(this.role, { show, m_rewardHeroList: heroesAmong(show.m_prize) })
    WaitingBoxes.getInstance().isAutoOpen = false
    endsAwayFromHome(this)
    this.scene.showScene()
  }

  private refreshWhenClose(): void {
    const { show } = this.role
    this.role.show = undefined
    if (!show) return
    withRewardPopUp(popUp => popUp.followShow())
    showChestRewards(show.m_boxID, show.m_prize, show.m_handler)
  }

  /** The show goes on when this animation has ended, and at the end of no other. */
  private play(bone: BoneBase, id: number, begun?: () => void): void {
    for (const one of [this.m_boxBone, this.m_heroLegendBone]) one.offAll('stopped')
    bone.once('stopped', this, this.jumpShowItemHero)
    bone.reset(id, begun, PlayMode.once)
  }

  private jumpShowItemHero(): void {
    timer.clear(this, this.reveal)
    const { view, row } = this
    const heroes = this.role.m_rewardHeroList
    const hero = heroes.shift()
    if (!hero) {
      this.hideScene()
      return
    }
    const { m_itemCard: card } = view
    showHeroOnCard(card, hero)
    const isFirst = card.c_new.page === 'new'
    for (const bone of [this.m_boxBone, this.m_heroLegendBone]) bone.offAll('stopped')
    if (row) this.m_boxBone.reset(row.jumpBoneID, null, PlayMode.once)
    card.visible = true
    view.m_itemHero.visible = false
    view.m_txt_left.text = heroes.length ? word('chest_cards_left', heroes.length) : ''
    SoundControl.getInstance().playSoundById(ChestSound.card)
    for (const movement of [card.t_show, card.t_firstTime]) movement.stop()
    if (isFirst) {
      card.t_firstTime.play()
      timer.once(TURNED_MS, this, this.reveal, [hero, true])
    } else {
      card.t_show.play()
      this.reveal(hero)
    }
  }

  /** The card's front comes into view. */
  private reveal({ baseData: { quality } }: VOItemHero, isFirst = false): void {
    const { view, row } = this
    const isLegend = quality >= HeroQuality.legend
    view.m_itemHero.visible = true
    this.play(
      this.m_heroLegendBone,
      (row ?? REVEALS)[`showHeroBoneID${isLegend ? 3 : quality === EPIC ? 2 : 1}`],
    )
    if (isLegend) SoundControl.getInstance().playSoundById(ChestSound.legend)
    else if (isFirst) SoundControl.getInstance().playSoundById(ChestSound.newHero)
    if (isLegend || isFirst) view.t_legend.play()
  }
}
