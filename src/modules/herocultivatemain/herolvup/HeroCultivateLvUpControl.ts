/*
 * Presents the hero that has just gained a level, with sound, animation, a draining card bar and
 * the attributes before and after. The hero comes from the saved result of the level-up and
 * already has the new level, so the old state is read from one level lower. Taps are ignored for a
 * set time; after that a tap closes the panel and hands out the rewards of the level.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewHeroUpgrade } from '@/guicode/viewuicode/game_hero_cultivate'
import { showHero } from '@/modules/bone/showHero'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { MeControl } from '@/modules/me_data/MeControl'
import { ItemHeroLevelTableDataUtils } from '@/modules/utils/heroes'
import { setting } from '@/modules/utils/setting'
import type { ItemHeroLevelTableData } from '@/staticdata/heroes'
import { single } from '@/utils/single'
import { heroScenes } from '../scenes'
import { showAttribute } from '../showAttribute'
import { attributesOf, linesOf } from '../vos/heroAttributes'
import { stepAt, stepText, stepTitle } from '../vos/VOAwakeInfoData'
import { VOHeroCultivateControl } from '../vos/VOHeroCultivateControl'
import { HeroUpLvProgressBar } from './HeroUpLvProgressBar'

const FANFARE = 77
const ATTRIBUTE_HEIGHT = 44

/** A hero has gained a level: what has changed. */
export class HeroCultivateLvUpControl extends PanelControl<UI_ViewHeroUpgrade> {
  static readonly getInstance = single(
    () => new HeroCultivateLvUpControl(UI_ViewHeroUpgrade, heroScenes.levelUp),
  )

  declare private m_voItemHero: VOItemHero
  declare private bar: HeroUpLvProgressBar
  /** A tap that was meant for the level-up button must not close it. */
  private m_disable = false

  /** The row of the level that was left, with what the step has cost and given. */
  private get before(): ItemHeroLevelTableData {
    const { id, serverData } = this.m_voItemHero
    return ItemHeroLevelTableDataUtils.getHeroLevelDataByIDAndLevel(id, serverData.level - 1)!
  }

  /**
   * Without a saved hero the panel stays closed, so the code that runs on show can count on one.
   */
  openHeroUpLvPanel(): void {
    const hero = VOHeroCultivateControl.getInstance().role.saveLvUpHero
    if (!hero) return
    this.m_voItemHero = hero
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.bar = new HeroUpLvProgressBar(this.view.m_bar)
    this.view.onClick(this, this.confirm)
  }

  override updateOnShow(): void {
    const lockMs = setting('hero_cultivate_level_up_disable_click_time')
    SoundControl.getInstance().playSoundById(FANFARE)
    this.m_disable = true
    // The lock is set before the timer starts, and resetState lifts it when the time is up.
    timer.once(lockMs, this, this.resetState)
    this.view.t_animation_1.play()
    const { id, m_heroSkinGroupId } = this.m_voItemHero
    showHero(this.view.m_item_hero.m_bone, id, m_heroSkinGroupId, 'animationIdSkill')
    // The bar starts from what the left level cost, then changes over to the price of the new one.
    this.bar.drain(this.before.needCount, this.m_voItemHero.levelData)
  }

  override updateOnHide(): void {
    // A timer left running would lift the lock of the next show too early.
    timer.clear(this, this.resetState)
    this.bar.stop()
    MeControl.getInstance().stopDelayRefreshData()
  }

  protected override draw(): void {
    const { view, m_voItemHero: hero } = this
    const { level } = hero.serverData
    const step = stepAt(hero, level)?.step
    // Compares one level lower with the present one and drops attributes whose new value is zero.
    const lines = linesOf(hero, attributesOf(hero, level - 1), attributesOf(hero)).filter(({ next }) => next)
    view.m_txt__hero_lv.text = `${hero.getName()} ${word('common_level', level)}`
    // The list is made as tall as its lines: three of them give 132.
    view.m_list_attr.height = ATTRIBUTE_HEIGHT * lines.length
    view.m_list_attr.fill(lines, showAttribute)
    // If this very level brought an awakening, its title and text are shown; otherwise the level
    // of the next one.
    view.m_txt_awaken.text = step ? `${stepTitle(hero, level)}\n${stepText(hero, step)}` : nextAwakening(hero)
  }

  private resetState(): void {
    this.m_disable = false
  }

  private confirm(): void {
    if (this.m_disable) return
    const me = MeControl.getInstance()
    // Locked again at once, so a second tap during closing can't give the rewards twice.
    this.m_disable = true
    this.hideScene()
    // The prize stands in the row of the level that was left, not in that of the new level.
    for (const prize of VODropItemControl.getInstance().getVecVoitemBaseByVecDropItem(this.before.prize))
      me.updateRewardList(prize)
    me.checkMoveRewardItem()
  }
}

function nextAwakening(hero: VOItemHero): string {
  const levels = ItemHeroLevelTableDataUtils.getVecHeroInfoAttr(hero.id).map(({ m_heroLv }) => m_heroLv)
  // Takes the first match, which is the nearest as long as the table lists levels upwards: at
  // level 12 with awakenings at 10, 20 and 30 it is 20. With none left the text is empty.
  const next = levels.find(level => level > hero.serverData.level && stepAt(hero, level))
  return next ? word('hero_next_awakening', next) : ''
}
