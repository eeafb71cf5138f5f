import { word } from '@/globals/word'
import { ATTACK } from '@/modules/herocultivatemain/growth'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ItemHeroLevelTableDataUtils, ItemHeroSkillTableDataUtils } from '@/modules/utils/heroes'
import { BattleHeroAwakenTableDataUtils } from '@/modules/utils/towers'
import type { StructAwakenSkill } from '@/staticdata/cells'
import { amountOf } from '../growth'

// Awakening has no counter of its own: a step is open from a level of the hero on.

export type Step = Readonly<StructAwakenSkill>

export const AwakeType = { stepped: 3, super: 4 } as const

/** One of the buttons in a hero's row of awakenings. */
export interface VOAwakeInfoData {
  /** From 1. */
  readonly m_awakeType: number
  readonly m_awakeInfo: Step
  /** The steps that follow it. */
  readonly m_stepListData: readonly Step[]
}

export function awakeningsOf({ heroData }: VOItemHero): VOAwakeInfoData[] {
  if (!heroData?.hasAwakenSkill) return []
  const main = heroData.awakenSkillList.map((m_awakeInfo, at) => ({
    m_awakeType: at + 1,
    m_awakeInfo,
    m_stepListData: at + 1 === AwakeType.stepped ? heroData.awakenThreeStep : [],
  }))
  const [m_awakeInfo, ...m_stepListData] = heroData.superSkillStep
  return m_awakeInfo ? [...main, { m_awakeType: AwakeType.super, m_awakeInfo, m_stepListData }] : main
}

export const stepsOf = ({ m_awakeInfo, m_stepListData }: VOAwakeInfoData): Step[] => [
  m_awakeInfo,
  ...m_stepListData,
]

/** What opens at a level; a super step comes before another one of the same level. */
export function stepAt(hero: VOItemHero, level: number): { step: Step; isSuper: boolean } | undefined {
  for (const awakening of awakeningsOf(hero).reverse()) {
    const step = stepsOf(awakening).find(({ heroLevel }) => heroLevel === level)
    if (step) return { step, isSuper: awakening.m_awakeType === AwakeType.super }
  }
  return undefined
}

/** The name of what opens at a level; "" where nothing does. */
export function stepTitle(hero: VOItemHero, level: number): string {
  const found = stepAt(hero, level)
  if (!found) return ''
  const isFirst = found.step === hero.heroData?.superSkillStep[0]
  if (found.isSuper)
    return word('txt_deblocking_super_skill_awaken') + word(`open_super_skill_level_${isFirst ? 1 : 2}`)
  const isMyth = hero.baseData.quality === HeroQuality.myth
  return word(isMyth ? 'txt_deblocking_awaken_1' : 'txt_deblocking_awaken', found.step.skillLevel)
}

/** A hero's super skills come with one step, and grow from another one on. */
function superSkillText(heroId: number, level: number): string {
  const row = ItemHeroSkillTableDataUtils.getHeroSkillUnlockDataByHeroID(heroId).find(
    ({ heroLevel }) => heroLevel === level,
  )
  return row ? word(row.skill.length ? 'super_skill_gained' : 'super_skill_grows') : ''
}

/** What a step gives. Its number is what the level adds besides attack and element; some bring a skill too. */
export function stepText({ id }: VOItemHero, { heroLevel, skillInfo }: Step): string {
  const gainsAt = (level: number) => ItemHeroLevelTableDataUtils.getHeroLevelDataByIDAndLevel(id, level)?.attr
  const gains = gainsAt(heroLevel)
    ?.filter(({ type }) => type !== ATTACK && !ItemHeroLevelTableDataUtils.checkIsElementType(type))
    .map(({ type, value }) => (value - amountOf(gainsAt(heroLevel - 1), type)) / 100)
  const gained = word(skillInfo, ...(gains?.filter(Boolean) ?? []))
  const bringsSkill =
    BattleHeroAwakenTableDataUtils.getAwakenLevelByHeroIDAndTrainLevel(id, heroLevel) === heroLevel
  const skill = bringsSkill && word(`hero_skill_${id}_${heroLevel}` as string)
  return [gained, skill, superSkillText(id, heroLevel)].filter(Boolean).join('\n')
}
