import { SceneControl } from '@/common/scene/SceneControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import type { UI_ItemAwakeBtn, UI_ItemHeroInfoUpGrade } from '@/guicode/viewuicode/game_hero_cultivate'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { MeControl } from '@/modules/me_data/MeControl'
import { PartControl } from '@/modules/panels/PartControl'
import { SendHeroCultivate } from '@/modules/protocol/herocultivate'
import { go } from '@/modules/utils/go'
import { HeroCultivateUpgradeControl } from '../../HeroCultivateUpgradeControl'
import { withHeroPage } from '../../heroWays'
import { lackIn, payFor, showCallPrice, showPrice } from '../../levelPrice'
import { AwakenSkillStepInfoControl } from '../../prompt/AwakenSkillStepInfoControl'
import { heroScenes } from '../../scenes'
import { AwakeType, awakeningsOf, stepAt, stepsOf, type VOAwakeInfoData } from '../../vos/VOAwakeInfoData'
import { evolveStone, VOHeroCultivateControl } from '../../vos/VOHeroCultivateControl'
import type { HeroCultivateInfoControl } from '../HeroCultivateInfoControl'
import { HeroInfoChildAttrPreviewControl } from './HeroInfoChildAttrPreviewControl'

function nextLevelWord(hero: VOItemHero): WordKey {
  const opens = stepAt(hero, hero.serverData.level + 1)
  if (!opens) return 'hero_level_up'
  if (opens.isSuper) return 'hero_level_up_super'
  return hero.baseData.quality === HeroQuality.myth ? 'hero_level_up_mythic' : 'hero_level_up_awaken'
}

/**
 * The tab on which a hero is levelled, and with that awakened. Of one that the player lacks it says where to find it, and a
 * myth is called here.
 */
export class HeroInfoChildGradePage extends PartControl<UI_ItemHeroInfoUpGrade> {
  constructor(
    view: UI_ItemHeroInfoUpGrade,
    private readonly page: HeroCultivateInfoControl,
  ) {
    super(view)
    this.addInner(new HeroInfoChildAttrPreviewControl(view.m_item_attr, () => this.hero))
  }

  private get hero(): VOItemHero {
    return this.page.m_voitemHero
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_upgrade.onClick(this, () => {
      if (this.hero.isMe) this.levelUp()
      else if (this.hero.m_mythHeroData) this.call()
      else go.itemInfo(this.hero.id)
    })
    this.view.m_btn_use.onClick(this, this.use)
  }

  protected override draw(): void {
    const { view, hero } = this
    const { isOwnView } = this.page
    view.name = `growth_${hero.id}`
    const isOverHeroPage = SceneControl.getInstance()
      .scenes()
      .some(({ sceneId }) => sceneId === heroScenes.page.id)
    view.m_awake_skill_list.fill(awakeningsOf(hero), (button, awakening) =>
      this.drawAwakening(button, awakening),
    )
    view.m_btn_use.visible = isOwnView && hero.isMe && isOverHeroPage
    const isInLineUp = VOItemControl.getInstance().getDefaultHeros().includes(hero)
    view.m_btn_use.title = word(isInLineUp ? 'hero_move' : 'UI_describe_137')
    view.m_btn_upgrade.visible = isOwnView
    view.m_item_cost.visible = isOwnView && (hero.isMe || !!hero.m_mythHeroData)
    if (hero.isMe) this.drawNextLevel()
    else this.drawCall()
  }

  private drawAwakening(button: UI_ItemAwakeBtn, awakening: VOAwakeInfoData): void {
    const { hero } = this
    const steps = stepsOf(awakening)
    const open = steps.filter(({ heroLevel }) => heroLevel <= hero.serverData.level).length
    const isSuper = awakening.m_awakeType === AwakeType.super
    button.name = `awakening_${awakening.m_awakeType}`
    button.c_isOpen.pageIf('open', open)
    button.c_type.pageIf('super', isSuper)
    button.m_txt_lv.text = word('common_level', steps[Math.min(open, steps.length - 1)].heroLevel)
    button.m_txt_steps.text = `${open}/${steps.length}`
    button.setClick(this, () => {
      if (isSuper)
        HeroCultivateUpgradeControl.getInstance().openSkills(hero, this.page.isOwnView && hero.isMe)
      else AwakenSkillStepInfoControl.getInstance().openSteps(hero, awakening.m_awakeInfo)
    })
  }

  private drawNextLevel(): void {
    const { view, hero } = this
    const price = hero.levelData?.cost.length ? hero.levelData : undefined
    view.m_btn_upgrade.title = word(price ? nextLevelWord(hero) : 'hero_level_top')
    view.m_btn_upgrade.grayed = !price
    if (price) showPrice(view.m_item_cost, hero, price)
    else view.m_item_cost.visible = false
  }

  private drawCall(): void {
    const { m_item_cost: costs, m_btn_upgrade: button } = this.view
    const call = this.hero.m_mythHeroData
    button.title = word(call ? 'hero_call' : 'notice_hero_where')
    button.grayed = false
    if (call) showCallPrice(costs, this.hero, call)
  }

  private levelUp(): void {
    const { hero } = this
    if (!hero.levelData?.cost.length) {
      hint('hero_level_top')
      return
    }
    const asksFirst = !hero.heroPith && hero.levelData.cost.some(({ dropID }) => dropID === evolveStone())
    const send = (usePith: boolean): void => {
      VOHeroCultivateControl.getInstance().role.saveLvUpHero = hero
      this.markSeen()
      SendHeroCultivate.__cs__p_role_herolevelup({ itemUUID: hero.serverData.uuid, usePith })
      MeControl.getInstance().starDelayRefreshData()
    }
    payFor(hero, hero.levelData, usePith => {
      if (!asksFirst) send(usePith)
      else ask(word('hero_info_upgrde_lv_cost_alert'), 'levelUp', () => send(usePith))
    })
  }

  private call(): void {
    const { hero } = this
    const { callCost, linkHeros } = hero.m_mythHeroData!
    const lacking = lackIn(callCost)
    if (lacking) return void tellLack(lacking, 'myth_hero_info_cost_no_enough_tips')
    if (hero.getCarryHeroNum() < linkHeros.length) {
      hint('myth_hero_info_carry_hero_no_enough_tips')
      return
    }
    VOHeroCultivateControl.getInstance().role.calledHero = hero.id
    SendHeroCultivate.__cs__p_role_mythherocall({ heroId: hero.id })
  }

  /** One that was called here is new only since then, and whoever levels or places it has looked at it. */
  private markSeen(): void {
    VOHeroCultivateControl.getInstance().removeItem(this.hero.id)
  }

  private use(): void {
    const { hero } = this
    this.markSeen()
    this.page.hideScene()
    withHeroPage(({ HeroCultivateMainControl }) =>
      HeroCultivateMainControl.getInstance().playViewRenderAni(hero),
    )
  }
}
