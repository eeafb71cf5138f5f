/*
 * Plays the rewards of a skin draw one after another and hands them out at the end. openScene
 * stores the rewards and the closing callback, and the scene starts with the ball. From then on
 * next is the one way forward: a timer, a tap, the confirm button or a skip calls it, and it shows
 * a card, shows a hero or hides the scene. Hiding is what runs the callback, so leaving early also
 * hands out the rewards.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewSkinDrawAnimation } from '@/guicode/viewuicode/game_mall'
import { showHero } from '@/modules/bone/showHero'
import { Circle, canFlaunt, REWARD_SHARE } from '@/modules/gameItems/flaunt'
import { withRewardPopUp } from '@/modules/gameItems/showRewards'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { ItemHeroSkinTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { isPerpetualSkin } from './isPerpetualSkin'
import { mallScenes } from './scenes'
import { itemOfDrop } from './shelves/wares'

/**
 * The ball stays this long unless a tap ends it sooner.
 */
const BALL_MS = 900
/** The hero stands alone for so long before it wears the skin. */
const HERO_MS = 1400
const SUBJECT_SKIN = 5

/** The show after a skin draw: the ball, then each prize as a card. A skin that stays gets the stage instead. */
export class SkinDrawAnimationControl extends PanelControl<UI_ViewSkinDrawAnimation> {
  static readonly getInstance = single(
    () => new SkinDrawAnimationControl(UI_ViewSkinDrawAnimation, mallScenes.skinShow),
  )

  private m_rewards: readonly Drop[] = []
  /**
   * The index of the reward on stage: -1 during the ball, and the number of rewards once none is
   * left.
   */
  private m_curNum = -1
  /**
   * Stays true to the end of the show, so after a kept skin the search goes on to the next kept
   * skin and passes over the cards between.
   */
  private isSkipping = false
  private handOut: (() => void) | undefined

  /** `handOut` runs once, however the show ends. */
  openScene(rewards: readonly Drop[], handOut: () => void): void {
    // Worked out as the show opens and held in the closure, so what the bag reports later doesn't
    // change the text.
    const compensated = skinCompensation(rewards)
    this.m_rewards = rewards
    // The caller's callback goes first, and the line about compensated skins is then added to the
    // reward pop-up.
    this.handOut = () => {
      handOut()
      if (compensated)
        withRewardPopUp(popUp =>
          popUp.skinAgainShowText(compensated.given, compensated.count, compensated.names, true),
        )
    }
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_mask.onClick(this, this.tapped)
    view.m_btn_confirm.onClick(this, this.next)
    view.m_btn_flaunt.onClick(this, this.flaunt)
    view.m_skipBtn.onClick(this, this.skip)
  }

  /**
   * The control is a single instance that serves every draw, so the state of the last show has to
   * be reset here.
   */
  override updateOnShow(): void {
    this.m_curNum = -1
    this.isSkipping = false
    this.view.c_btn_num.pageIf('with flaunt', canFlaunt())
    this.view.c_stage.page = 'ball'
    this.view.t_spin.play()
    timer.once(BALL_MS, this, this.next)
  }

  override updateOnHide(): void {
    const { handOut } = this
    // Cleared before the call, so that hiding again, even from within the callback, finds nothing
    // to run.
    this.handOut = undefined
    // Neither timer may fire on a hidden scene: next would move on through the rewards, and
    // wearSkin would draw on the stage.
    timer.clear(this, this.next)
    timer.clear(this, this.wearSkin)
    // While the roleId is zero there is no role to hand anything to, and the callback is dropped.
    if (!MeControl.getInstance().voRole.roleId.isZero()) handOut?.()
  }

  /**
   * Taps count on the ball and on a card that has finished its animation. On the hero and skin
   * stages they do nothing, so a kept skin isn't tapped away by accident.
   */
  private tapped(): void {
    const { c_stage, t_showDrawOneAni } = this.view
    // A second tap doesn't skip a card that is still on its way.
    if (c_stage.page === 'ball' || (c_stage.page === 'card' && !t_showDrawOneAni.playing)) this.next()
  }

  /** The cards are skipped; a skin that stays never is. */
  private skip(): void {
    this.isSkipping = true
    this.next()
  }

  private next(): void {
    // A tap on the ball comes before its timer. Without this the timer would still fire and skip
    // past the first reward.
    timer.clear(this, this.next)
    const isShown = ({ dropID }: Drop, at: number): boolean =>
      at > this.m_curNum && (!this.isSkipping || isPerpetualSkin(dropID))
    // Finds the first reward after the current one that may be shown. Take four rewards with a
    // kept skin at index 2: a skip at index 0 leads to 2, and the next call finds nothing, sets
    // m_curNum to 4 and hides the scene.
    const at = this.m_rewards.findIndex(isShown)
    const item = at < 0 ? undefined : itemOfDrop(this.m_rewards[at])
    this.m_curNum = at < 0 ? this.m_rewards.length : at
    if (!item) this.hideScene()
    else if (isPerpetualSkin(item.id)) this.showHero(item)
    else this.showCard(item)
  }

  private showCard(item: VOItemBase): void {
    const { view } = this
    view.c_stage.page = 'card'
    view.c_quality.selectedIndex = item.baseData?.quality ?? 0
    view.m_loader_award_card.url = item.getIcon()
    view.m_txt_num.text = `x${item.count}`
    view.m_txt_time_limit.text = item.limitTime
    view.m_txt_name.text = item.getName()
    // The index counts from 0 and the text from 1: index 2 of 10 rewards reads as 3 and 10.
    view.m_txt_place.text = word('mall_draw_next', this.m_curNum + 1, this.m_rewards.length)
    view.t_showDrawOneAni.play()
  }

  private showHero(skin: VOItemBase): void {
    const heroID = ItemHeroSkinTableData.getData(skin.id)?.heroID ?? 0
    this.view.c_stage.page = 'hero'
    this.view.c_quality.selectedIndex = skin.baseData?.quality ?? 0
    // This is the imported function, not the method around it, which would need this.
    showHero(this.view.m_item_hero.m_bone, heroID)
    this.view.t_showHeroAni_1.play()
    // The skin and the hero travel with the timer, so wearSkin doesn't have to look them up by
    // m_curNum.
    timer.once(HERO_MS, this, this.wearSkin, [skin, heroID])
  }

  private wearSkin(skin: VOItemBase, heroID: number): void {
    const { view } = this
    view.c_stage.page = 'skin'
    const { heroSkinGroupID } = ItemHeroSkinTableData.getData(skin.id)!
    showHero(view.m_item_hero.m_bone, heroID, heroSkinGroupID, 'animationIdSkill')
    view.m_txt_name.text = skin.getName()
    view.m_txt_kept.text = word(this.isSpare ? 'mall_skin_again' : 'mall_skin_kept')
    view.t_showHeroAni_2.play()
  }

  /** Whether the player had the skin before this card. The bag holds the whole draw already. */
  private get isSpare(): boolean {
    // Compares the count in the bag with the copies still to come, this card included. If the bag
    // holds 2 and both are from this draw, the first card has 2 > 2, a new skin, and the second 2
    // > 1, a spare one. m_curNum must point at a reward.
    const { dropID } = this.m_rewards[this.m_curNum]
    const fromHereOn = this.m_rewards.slice(this.m_curNum).filter(drop => drop.dropID === dropID)
    return VOItemControl.getInstance().getCountByStaticId(dropID) > fromHereOn.length
  }

  private flaunt(): void {
    const { dropID } = this.m_rewards[this.m_curNum]
    PlatformSdkControl.getInstance().shareFlauntResults({
      shareID: REWARD_SHARE,
      share_type: Circle.chat,
      type: SUBJECT_SKIN,
      heroID: dropID,
      heroName: ItemTableDataUtils.getName(ItemHeroSkinTableData.getData(dropID)?.heroID ?? 0),
      itemName: ItemTableDataUtils.getName(dropID),
    })
  }
}

/** What the bag gave in place of skins that the player already had. */
function skinCompensation(rewards: readonly Drop[]) {
  // Takes the compensations that concern kept skins of this draw; others in the bag's list are
  // left out.
  const twice = VOItemControl.getInstance().compensateVec.filter(
    ({ m_compensateItemID: id }) => isPerpetualSkin(id) && rewards.some(({ dropID }) => dropID === id),
  )
  const given = twice.flatMap(({ compensateVec }) => compensateVec)
  if (!given.length) return undefined
  const names = twice.map(({ m_compensateItemID: id }) => ` ${ItemTableDataUtils.getName(id)}`).join('')
  // One item stands for the whole compensation, with the amounts added up: two skins at 100 each
  // are reported as 200 of the first drop's item.
  return { given: itemOfDrop(given[0]), count: sumOf(given, ({ dropNum }) => dropNum), names }
}
