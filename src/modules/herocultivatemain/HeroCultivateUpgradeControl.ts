/*
 * Serves two views of one hero in the same panel, told apart by `mode`: a ladder of what each
 * level brings, and the super skills. The openers set hero and mode before the scene is shown, and
 * both `updateOnShow` and `draw` branch on the mode. In the skills view, `mayChange` decides
 * whether skills can be put on and levelled. Such changes are sent to the server as requests, and
 * the view itself alters nothing on the hero.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import {
  type UI_ItemHeroUpgradeSkill,
  UI_ViewHeroCultivateUpgrade,
} from '@/guicode/viewuicode/game_hero_cultivate'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { decideOnce } from '@/modules/panels/decideOnce'
import { SendSuperAwakenSkillEquip } from '@/modules/protocol/superawakenskillequip'
import { ItemHeroLevelTableDataUtils, ItemHeroSkillTableDataUtils } from '@/modules/utils/heroes'
import type { ItemHeroSkillLevelUpTableData } from '@/staticdata/heroes'
import { single } from '@/utils/single'
import { payFor, showPrice } from './levelPrice'
import { watchHeroes } from './plugParts'
import { AwakenSkillStepInfoControl } from './prompt/AwakenSkillStepInfoControl'
import { showLadder } from './prompt/showLadder'
import { heroScenes } from './scenes'
import { attributesOf, linesOf } from './vos/heroAttributes'
import { stepTitle } from './vos/VOAwakeInfoData'
import { VOHeroCultivateControl } from './vos/VOHeroCultivateControl'
import {
  equippedSkills,
  SkillState,
  skillText,
  superSkillsOf,
  type VOSuperSkillData,
} from './vos/VOSuperSkillData'

/** What each level brings a hero; or its super skills, to be put on and levelled. */
export class HeroCultivateUpgradeControl extends PanelControl<UI_ViewHeroCultivateUpgrade> {
  static readonly getInstance = single(
    () => new HeroCultivateUpgradeControl(UI_ViewHeroCultivateUpgrade, heroScenes.upgrade),
  )

  declare private hero: VOItemHero
  private mode: 'level table' | 'skills' = 'level table'
  private mayChange = false

  openUpgradeInfo(hero: VOItemHero): void {
    this.hero = hero
    this.mode = 'level table'
    this.scene.showScene()
  }

  openSkills(hero: VOItemHero, mayChange: boolean): void {
    this.hero = hero
    this.mode = 'skills'
    this.mayChange = mayChange
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.view.c_show_type.page = this.mode
    // The level table sets up no watches; the skills can change while they are in view, through a
    // level, an equip or the choice of pith.
    if (this.mode !== 'skills') return
    watchHeroes(this)
    this.watch(VOHeroCultivateControl.getInstance(), 'PITH_CHOICE')
  }

  protected override draw(): void {
    if (this.mode === 'skills') this.drawSkills()
    else this.drawLevels()
  }

  private drawLevels(): void {
    const { view, hero } = this
    const { level: reached } = hero.serverData
    // The pages of legends and myths tell of their element by themselves.
    const withElement = hero.baseData.quality < HeroQuality.legend
    const levels = ItemHeroLevelTableDataUtils.getVecHeroInfoAttr(hero.id).map(({ m_heroLv }) => m_heroLv)
    const rungs = levels.map((level, at) => {
      // Each rung compares with the one before it: of levels 1, 2 and 3, the last shows the step
      // from 2 to 3. The first has none before it and is compared with itself.
      const before = attributesOf(hero, levels[at - 1] ?? level)
      const lines = linesOf(hero, before, attributesOf(hero, level), withElement)
      // Later rungs keep the lines that have a next value. The first keeps its starting values as
      // well, apart from those that read as zero, such as "0" or "0%".
      const gains = lines.filter(({ value, next }) => next || (!at && Number.parseFloat(value)))
      return { level, title: stepTitle(hero, level), gains }
    })
    view.m_txt_title.text = word('hero_level_table')
    showLadder(view.m_list_info, { rungs, reached, inView: reached })
  }

  private drawSkills(): void {
    const { view, hero } = this
    const isAwakened = hero.serverData.level >= (hero.heroData?.superSkillStep.at(-1)?.heroLevel ?? 0)
    // All of a hero's super skills are of one group, of which one at most is put on.
    const row = this.mayChange ? equippedSkills(hero).at(0)?.m_skillLevTab : undefined
    // A text here hides price and button, and "" lets the skill be levelled. When nothing may be
    // changed, `row` is undefined too, so the choice text does the hiding while the text field
    // below stays empty.
    const obstacle = row ? this.obstacleTo(row) : this.choiceText()
    view.m_txt_title.text = word(isAwakened ? 'super_skill_title_awakened' : 'super_skill_title')
    view.m_choice_skill.fill(superSkillsOf(hero), (card, skill) => this.drawSkill(card, skill))
    view.m_txt_level.text = this.mayChange ? obstacle : ''
    view.m_item_level.visible = view.m_btn_level.visible = !obstacle
    if (!row || obstacle) return
    showPrice(view.m_item_level, hero, row)
    // Read after `showPrice` has filled the item, as the page follows whether the offer of pith is
    // visible there.
    view.c_piths.pageIf('offered', view.m_item_level.m_pith_offer.visible)
    // Set at each draw that gets this far, so that a click levels the row drawn last and not the
    // level before it.
    view.m_btn_level.setClick(this, this.levelUp, [row])
  }

  /** Of a hero that has none put on. */
  private choiceText(): string {
    // The first skill speaks for the whole group. Without any skills the state is undefined, which
    // leads to the text that asks for a choice.
    const { m_curSkillType: state, m_openLevel: from } = superSkillsOf(this.hero)[0] ?? {}
    return state === SkillState.closed ? word('super_skill_closed', from) : word('super_skill_choose')
  }

  /** Why a skill has no next level for now; "" if it has one. */
  private obstacleTo({ heroskillID, skillLevel, condHeroLevel }: ItemHeroSkillLevelUpTableData): string {
    // The top level is asked first, because there the hero's level no longer matters. Below it,
    // with a condHeroLevel of 60, a hero at 55 gets the text that names 60, and one at 60 gets "".
    if (skillLevel >= ItemHeroSkillTableDataUtils.getMaxUpLevelBySkillID(heroskillID))
      return word('hero_level_top')
    return this.hero.serverData.level < condHeroLevel
      ? word('open_super_skill_next_upLevel', condHeroLevel)
      : ''
  }

  private drawSkill(card: UI_ItemHeroUpgradeSkill, skill: VOSuperSkillData): void {
    const { m_skillLevTab: row, m_curSkillType: state } = skill
    const isOpen = state !== SkillState.closed
    const isOn = state === SkillState.equipped
    // How far another player has brought it is not told.
    const reached = isOpen && this.hero.isMe ? row.skillLevel : 0
    // At 0 the title goes without a level, and the panel with the skill's levels is given 0 as
    // well.
    const level = reached ? ` ${word('common_level', reached)}` : ''
    card.c_icon_type.page = isOn ? 'equipped' : isOpen ? 'open' : 'closed'
    card.m_loader_icon.url = row.iconUrl
    card.m_txt_title.text = word(row.skillNameUrl) + level
    card.m_txt_info.text = skillText(row)
    card.m_txt_level.text = word('open_super_skill_level', skill.m_openLevel)
    card.m_btn_info.setClick(this, () =>
      AwakenSkillStepInfoControl.getInstance().openSkillLevels(row, reached),
    )
    card.m_btn_equip.visible = this.mayChange
    card.m_btn_equip.title = word(isOn ? 'super_skill_take_off' : 'super_skill_equip')
    // The same button puts on and takes off: for a skill that is on, 0 is sent in place of its id,
    // and the group number tells which group is meant.
    decideOnce(card.m_btn_equip, card, () =>
      SendSuperAwakenSkillEquip.__cs__p_role_equipitemheroskill({
        heroUUID: this.hero.serverData.uuid,
        heroSkillID: isOn ? 0 : row.heroskillID,
        heroSkillGroupID: skill.m_groupNum,
      }),
    )
  }

  private levelUp(row: ItemHeroSkillLevelUpTableData): void {
    // Read before paying, so that the request still names the hero of the click if the callback
    // runs later, when `this.hero` may be another one.
    const heroUUID = this.hero.serverData.uuid
    payFor(this.hero, row, usePith =>
      SendSuperAwakenSkillEquip.__cs__p_role_itemheroskilllevelup({
        heroUUID,
        heroSkillID: row.heroskillID,
        usePith,
      }),
    )
  }
}
