import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { game } from '@/modules/utils/game'
import {
  EquipLvTableDataUtils,
  EquipUpstepTableDataUtils,
  ItemStarTableDataUtils,
  ItemTableDataUtils,
} from '@/modules/utils/items'
import { FlagBloodUtils } from '@/modules/utils/pve'
import { setting } from '@/modules/utils/setting'
import type { DropItem, StructAttribute } from '@/staticdata/cells'
import { FlagBloodTalentEffectTableData } from '@/staticdata/guild'
import { ItemTableData } from '@/staticdata/items'

type Words = Readonly<Record<number, WordKey>>

const QUALITIES: Words = {
  1: 'common_quality_white',
  2: 'common_quality_blue',
  3: 'common_quality_purple',
  4: 'common_quality_orange',
  5: 'common_quality_red',
  6: 'common_quality_skyblue',
}
const EQUIPMENT: Words = {
  0: 'utils_equipPrompt_1',
  1: 'utils_equipPrompt_3',
  2: 'utils_equipPrompt_5',
  3: 'utils_equipPrompt_7',
}
/** The second form of the same names. */
const EQUIPMENT_FORM_1: Words = {
  0: 'utils_equipPrompt_2',
  1: 'utils_equipPrompt_4',
  2: 'utils_equipPrompt_6',
  3: 'utils_equipPrompt_8',
}
const PROPERTIES: Words = {
  1: 'common_attack1',
  2: 'common_defence1',
  3: 'common_hp1',
  4: 'common_speed1',
  5: 'voAttribute_shanbi',
  6: 'voAttribute_mingzhong',
  7: 'common_strikePercent',
  8: 'common_skillPercent_1',
}
const JOBS: Words = {
  0: 'utils_job_1',
  1: 'utils_job_2',
  2: 'utils_job_3',
  3: 'utils_job_4',
  5: 'common_all',
}
const SUITED_JOBS: Words = {
  0: 'utils_matchJob_1',
  1: 'utils_matchJob_2',
  2: 'utils_matchJob_3',
  3: 'utils_matchJob_4',
  4: 'utils_matchJob_5',
}
const MOUNT_PROPERTIES: Words = {
  3: 'common_hitPercent',
  4: 'common_duck_1',
  5: 'utils_skillPercent',
  6: 'utils_hitHurt',
  7: 'utils_skillHurt',
  8: 'utils_hitPercent',
  9: 'common_speed',
  11: 'common_hp1',
  12: 'common_attack1',
  13: 'common_defence1',
}

const wordOf = (words: Words, type: number, other: WordKey | '' = 'common_unKnown'): string =>
  word(words[type] ?? other)

/** Attack, defence, hit points and speed; up-steps raise the first three by a share. */
const BASE_TYPES = [1, 2, 3, 4]
const SHARED_TYPES = BASE_TYPES.slice(0, 3)
const STAR_COLOURS = 6
const ADDS_ATTRIBUTE = 1

export interface Equipment {
  readonly id: number
  readonly step: number
  readonly starLevel: number
  readonly serverData?: { readonly level: number }
  getAttrType(): number
  getAttrValue(): number
}

interface Hero {
  readonly ownedItems: { readonly arrItemsOwned: readonly Equipment[] }
  readonly levelData?: {
    readonly attr: readonly Readonly<StructAttribute>[]
    readonly allAttr: readonly Readonly<StructAttribute>[]
  }
}

interface Mount {
  readonly id: number
  readonly horseData: { readonly vecAddValue: readonly Readonly<StructAttribute>[] }
  getFlagBloodArray(): readonly Readonly<StructAttribute>[]
  /** How many bloodlines of this quality or a higher one it has. */
  getBloodNumGreaterQuality(quality: number): number
}

/** Sums by type of property. */
export type Attributes = Map<number, number>

/** Names and sums around items. */
export class ItemUtils {
  private static readonly s_list = [0, 0, 0, 0]

  static getQualityName(quality = 0): string {
    return wordOf(QUALITIES, quality, 'common_quality_white')
  }

  static getEquipTypeName(type: number, form = 0): string {
    return wordOf(form === 1 ? EQUIPMENT_FORM_1 : EQUIPMENT, type)
  }

  static getPropName(type: number): string {
    return type === 9 ? '抗暴等级' : wordOf(PROPERTIES, type)
  }

  static getJobName(job: number): string {
    return wordOf(JOBS, job)
  }

  static getSuitJobNamesLimit(job: number): string {
    return wordOf(SUITED_JOBS, job, '')
  }

  static getHorsePropNameByType(type: number): string {
    return wordOf(MOUNT_PROPERTIES, type, '')
  }

  /** A player's head: the picture of the item, else the player's own from the web, else the usual one. */
  static getHeadPicture(headID: number, headUrl = ''): string {
    const iconOf = (id: number): string => ItemTableData.getData(id)?.icon ?? ''
    // An address that another player chose must not lead into the game's own files.
    const own = /^https?:\/\//i.test(headUrl) ? headUrl : ''
    return iconOf(headID) || own || iconOf(setting('createRole_headID'))
  }

  /** Page of a star badge; the last colour stands for all higher stars. */
  static getItemStarColor(star: number): number {
    return Math.min(Math.max(star, 0), STAR_COLOURS - 1)
  }

  /** What an equipment gives of one property, by default its own, at a level and star. */
  static getEquipFinalProp(equip: Equipment, level: number, attrType = -1, starLevel = -1): number {
    const type = attrType === -1 ? equip.getAttrType() : attrType
    const star = starLevel === -1 ? equip.starLevel : starLevel
    const sum =
      equip.getAttrValue() +
      ItemUtils.getEquipLvProperty(equip.id, type, level) +
      ItemStarTableDataUtils.getEquipUpgradeStarPropAdd(equip.id, star, type)
    const step = EquipUpstepTableDataUtils.getAttrByType(equip.id, equip.step, type)
    return Math.trunc(sum + (SHARED_TYPES.includes(type) ? Math.trunc((sum * step) / 10000) : step))
  }

  static getEquipLvProperty(id: number, type: number, level: number): number {
    return EquipLvTableDataUtils.getEquipAttrValue(id, level, type)
  }

  /** A hero's own value of a base property, counted from 0; with `all`, also what its level gives to every hero. */
  static getHeroProp({ levelData }: Hero, index: number, all = true): number {
    const given = [...(levelData?.attr ?? []), ...(all ? (levelData?.allAttr ?? []) : [])]
    return given.reduce((sum, { type, value }) => (type === BASE_TYPES[index] ? sum + value : sum), 0)
  }

  /**
   * Attack, defence, hit points and speed of a hero with its equipment; nothing for other items. Every call
   * fills the same list.
   */
  static getHeroBaseAttributeList(hero: Hero | object, all = true): readonly number[] | undefined {
    if (!('ownedItems' in hero && 'levelData' in hero)) return undefined
    const list = ItemUtils.s_list
    for (const index of list.keys()) list[index] = ItemUtils.getHeroProp(hero, index, all)
    for (const equip of hero.ownedItems.arrItemsOwned) {
      const index = BASE_TYPES.indexOf(equip.getAttrType())
      if (index >= 0) list[index] += ItemUtils.getEquipFinalProp(equip, equip.serverData?.level ?? 1)
    }
    return list
  }

  /** Adds what a mount gives: by itself, by its bloodlines and by the talents that these wake. */
  static getHorseFinalProperty(attributes: Attributes, mount: Mount): Attributes {
    for (const { type, value } of [...mount.horseData.vecAddValue, ...mount.getFlagBloodArray()])
      ItemUtils.AddAttribuiteTypeValue(attributes, type, value)
    for (const talent of FlagBloodUtils.getFlagBloodTalentArrayByID(mount.id) ?? []) {
      if (mount.getBloodNumGreaterQuality(talent.bloodQuality) < talent.bloodQualityNum) continue
      for (const id of talent.effects) {
        const effect = FlagBloodTalentEffectTableData.getData(id)
        if (effect?.effectType === ADDS_ATTRIBUTE)
          ItemUtils.AddAttribuiteTypeValue(attributes, effect.effectValue1, effect.effectValue2)
      }
    }
    return attributes
  }

  static AddAttribuiteTypeValue(attributes: Attributes, type: number, value: number): void {
    attributes.set(type, (attributes.get(type) ?? 0) + value)
  }

  /** Whether the player holds a cost so many times; `exclude` is the item being worked on, which can't pay. */
  static getIsEnoughByExExchangeItem(
    cost: Readonly<DropItem>,
    multiple = 1,
    showHint = false,
    exclude?: { readonly id: number },
  ): boolean {
    const id = game.itemIdOfDrop(cost.dropType, cost.dropID)
    const needed = cost.dropNum * multiple + (exclude?.id === id ? 1 : 0)
    const isEnough =
      ItemUtils.getIsCanUseForExchangeProp(id) && ItemUtils.getIsEnoughByItemId(id, needed, cost.dropType)
    if (!isEnough && showHint) game.hint(word('utils_notEnough', ItemTableDataUtils.getName(id)))
    return isEnough
  }

  /** Only what the item table knows can pay. */
  static getIsCanUseForExchangeProp(id: number): boolean {
    return !!ItemTableData.getData(id)
  }

  static getIsEnoughByItemId(id: number, count: number, dropType: number): boolean {
    return game.ownCount(id, dropType) >= count
  }
}
