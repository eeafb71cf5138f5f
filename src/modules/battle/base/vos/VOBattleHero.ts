import {
  BattleHeroAwakenTableDataUtils,
  BattleHeroIconFunctionTableDataUtils,
  BattleLevelupTableDataUtils,
} from '@/modules/utils/towers'
import type { ItemHeroTableData } from '@/staticdata/heroes'
import { type CSVSkillEffectTableData, CSVSkillTableData } from '@/staticdata/skills'
import type { HeroSetup } from '../BattleSetup'
import { BattleHeroSkillControl } from './BattleHeroSkillControl'
import type { BattleHeroSkillRefresher } from './BattleHeroSkillRefresher'
import { effectsOf } from './effectsOf'
import { VOBattleHeroWeapon } from './VOBattleHeroWeapon'

/** What a battle knows of a hero as an item. */
export interface BattleItemHero {
  readonly id: number
  readonly heroData: ItemHeroTableData
  readonly serverData: { readonly level: number; readonly uuid: string }
}

export const DEFAULT_SKIN_GROUP = 1

/** On a clock without a period a skill would act in every tick. */
const isTimed = (skill: CSVSkillTableData | undefined): boolean => !!skill && skill.cdTimeMax > 0

/** An entry of a camp's deck: what all towers of one hero have in common. */
export class VOBattleHero {
  readonly heroID: number
  readonly voItemHero: BattleItemHero
  /** All that its owner has made of it; absent where the tables' own values count. */
  readonly trainData: { readonly attr: NonNullable<HeroSetup['attr']> } | undefined
  /** Its level outside the battle, and the highest level with skills of its own that this reaches. */
  readonly heroTrainLevel: number
  readonly awakenLevel: number
  readonly m_skinGroupID: number
  readonly heroIconFunctionID: number
  /** Skills that its towers have besides those of their awakening. */
  readonly m_voSuperSkill: readonly number[]
  readonly voHeroWeapon = new VOBattleHeroWeapon()
  /** Skills that belong to the deck entry, not to a tower. */
  readonly m_voSkillActive: BattleHeroSkillRefresher[] = []
  /** The effect rows of its towers' skills and of its own, by their type. */
  readonly skillEffectMapGroup = new Map<number, CSVSkillEffectTableData[]>()

  /** The hero that its towers turn into, where only they bring that one along. It has the same level. */
  becomes: VOBattleHero | undefined
  /** For that one: the hero of the deck, who is told for its damage. */
  bringer: VOBattleHero | undefined
  level = 1
  levelMax: number
  damageTotal = 0
  passiveMixNum = 0
  /** What `showOnBadge` was last told. */
  badgeValue = 0

  constructor(
    setup: HeroSetup,
    heroData: ItemHeroTableData,
    readonly camp: number,
    readonly homeaway: number,
  ) {
    const { heroID, level, attr } = setup
    this.heroID = heroID
    this.voItemHero = { id: heroID, heroData, serverData: { level, uuid: setup.heroUUID ?? '0' } }
    this.trainData = attr && { attr }
    this.heroTrainLevel = level
    this.awakenLevel = BattleHeroAwakenTableDataUtils.getAwakenLevelByHeroIDAndTrainLevel(heroID, level)
    this.m_skinGroupID = setup.skinGroupID || DEFAULT_SKIN_GROUP
    this.m_voSuperSkill = setup.superSkills ?? []
    this.levelMax = BattleLevelupTableDataUtils.getMaxLevelByID(heroID)
    const icon = BattleHeroIconFunctionTableDataUtils.getDataByHeroID(heroID)
    this.heroIconFunctionID = icon && level >= icon.level ? icon.functionID : 0
  }

  /** The energy for its next level, which the row of its present one names; 0 when there is none. */
  get sp_cost(): number {
    const rowOf = BattleLevelupTableDataUtils.getTowerLevelupDataByTypeAndLevel
    return rowOf(this.heroID, this.level + 1) ? (rowOf(this.heroID, this.level)?.cost ?? 0) : 0
  }

  setLevel(level: number): void {
    this.level = level
    this.followWeapon()
    this.becomes?.setLevel(level)
  }

  /** How often it was levelled in this battle. */
  getHeroUpLvNum(): number {
    return this.level - 1
  }

  getTrainDataAttributeByType(type: number): number {
    let hundredths = 0
    for (const attribute of this.trainData?.attr ?? this.voItemHero.heroData.baseAttr)
      if (attribute.type === type) hundredths += attribute.value
    return hundredths / 100
  }

  /** Its own skills at the start: the timed ones with an effect that acts for the hero as a whole, and its weapon's. */
  resetSkills(): void {
    for (const skill of this.towerSkills())
      if (isTimed(skill) && effectsOf(skill).some(effect => effect.groupSkillEffect))
        BattleHeroSkillControl.getInstance().addSkillByID(skill.id, this)
    this.followWeapon()
    this.setGroupSkillEffectMap()
  }

  setGroupSkillEffectMap(): void {
    const map = this.skillEffectMapGroup
    const skills = new Set([...this.towerSkills(), ...this.m_voSkillActive.map(own => own.getSkillData())])
    map.clear()
    for (const effect of [...skills].flatMap(effectsOf))
      map.set(effect.type, [...(map.get(effect.type) ?? []), effect])
  }

  /** Of a newly summoned tower. */
  private towerSkills(): CSVSkillTableData[] {
    const awakenings = BattleHeroAwakenTableDataUtils
    const row = awakenings.getDataByHeroIDAndTrainLevelAndMixLevel(this.heroID, this.awakenLevel, 1)
    const ids = (row && awakenings.getSkillVectorByGameMod(row, this.camp)) ?? []
    return ids.flatMap(id => CSVSkillTableData.getData(id) ?? [])
  }

  /** It has those timed skills of its weapon whose level it has reached. The others act once, at the level-up. */
  private followWeapon(): void {
    const control = BattleHeroSkillControl.getInstance()
    for (const [level, skillIds] of this.voHeroWeapon.skillMap)
      for (const id of skillIds.filter(one => isTimed(CSVSkillTableData.getData(one))))
        if (level <= this.level) control.addSkillByID(id, this)
        else control.removeSkillByID(id, this)
  }
}
