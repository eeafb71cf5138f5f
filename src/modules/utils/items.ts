/*
 * Answers questions about items from static tables: their texts, the levels, steps and stars of
 * equipment, companions, weapons, timed effects, map skins and VIP levels. Most lookups are built
 * once by the helpers in `shapes` and then combined by the methods, which add defaults for missing
 * rows. The part on item effects also reads live items: it searches a bag of the player through
 * `game` and hands expiry times to the countdown control.
 */
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { word } from '@/globals/word'
import type { StructAttribute } from '@/staticdata/cells'
import {
  EquipLvTableData,
  EquipUpstepTableData,
  ItemHeroAttrLevelUpLevelTableData,
  ItemStarTableData,
} from '@/staticdata/equipment'
import { ItemCompanionLevelUpTableData, ItemCompanionTableData } from '@/staticdata/fashion'
import { fromTables } from '@/staticdata/fromTables'
import { ItemHeroPithTableData } from '@/staticdata/heroes'
import { ItemEffectTableData, ItemRoguelikeWeaponTableData, ItemTableData } from '@/staticdata/items'
import { ItemMapSkinTableData, ItemRoguelikeWeaponJobTableData } from '@/staticdata/looks'
import { VipTableData } from '@/staticdata/shop'
import { type GameItem, game } from './game'
import {
  all,
  firstWith,
  greatest,
  grouped,
  lastOf,
  lastWith,
  listBy,
  mapOf,
  rowBy,
  rowsBy,
  rowsOf,
  spanning,
} from './shapes'

const itemsOfType = listBy(ItemTableData, 'type')

/** From 1, the plainest; 0 for an item that has none. */
export const qualityOf = (itemId: number): number => ItemTableData.getData(itemId)?.quality ?? 0

export class ItemTableDataUtils {
  static getName(id: number): string {
    return word(ItemTableData.getData(id)?.name_word)
  }

  static getInfo(id: number): string {
    return word(ItemTableData.getData(id)?.info_word)
  }

  static getSource(id: number): string {
    return word(ItemTableData.getData(id)?.source_word)
  }

  /** What it is good for. Of most items only their source says so. */
  static getPurpose(id: number): string {
    // `||` and not `??`, because an empty info text has to give way to the source as well.
    return ItemTableDataUtils.getInfo(id) || ItemTableDataUtils.getSource(id)
  }

  /** What becomes of it later, if that needs to be said. */
  static getFuture(id: number): string {
    return word(ItemTableData.getData(id)?.desc_word)
  }

  /** A new list of the items of a type, of one quality or, for 0, of all. */
  static getItemByTypeQulity(type: number, quality = 0): ItemTableData[] {
    return itemsOfType(type).filter(row => !quality || row.quality === quality)
  }
}

// --- equipment ---

const amountOf = (attributes: readonly Readonly<StructAttribute>[] | undefined, type: number): number =>
  attributes?.find(attribute => attribute.type === type)?.value ?? 0

export class ItemHeroAttrLevelUpLevelTableDataUtils {
  static readonly getHeroItemLevelTableData = rowBy(ItemHeroAttrLevelUpLevelTableData, 'itemID', 'itemLevel')
  static readonly getConfigByGroupIDLv = rowBy(
    ItemHeroAttrLevelUpLevelTableData,
    'itemGroup',
    'totalItemLevel',
  )
  static readonly getHeroAttrLevelUpByItemID = rowsBy(ItemHeroAttrLevelUpLevelTableData, 'itemID')

  /** The row of the item at a level, or at its highest one. */
  static getHeroItemLevelTableByGroupID(
    itemId: number,
    _group: number,
    level: number,
  ): ItemHeroAttrLevelUpLevelTableData | undefined {
    // Caps the level at the top only. If an item's highest row is 5, then 8 is looked up as 5,
    // while a level below the first row is looked up as it stands and may find nothing.
    const highest = ItemHeroAttrLevelUpLevelTableDataUtils.getHeroItemMaxLevel(itemId)
    return ItemHeroAttrLevelUpLevelTableDataUtils.getHeroItemLevelTableData(itemId, Math.min(level, highest))
  }

  static getHeroItemMaxLevel(itemId: number, _group?: number): number {
    return greatest(ItemHeroAttrLevelUpLevelTableDataUtils.getHeroAttrLevelUpByItemID(itemId), 'itemLevel')
  }

  /**
   * Takes an item id, although the name speaks of a group. The result counts in `totalItemLevel`,
   * the scale that getConfigByGroupIDLv takes, and must not be mixed with the `itemLevel` of
   * getHeroItemMaxLevel.
   */
  static getEquipMaxLevelByItemGroup(itemId: number): number {
    return greatest(
      ItemHeroAttrLevelUpLevelTableDataUtils.getHeroAttrLevelUpByItemID(itemId),
      'totalItemLevel',
    )
  }
}

const stepsOf = rowsBy(EquipUpstepTableData, 'equipID')

export class EquipUpstepTableDataUtils {
  static readonly getData = rowBy(EquipUpstepTableData, 'equipID', 'equipStep')

  /** The steps that have an effect. */
  static getEffectList(equipId: number): EquipUpstepTableData[] | undefined {
    // Undefined means that the piece has no steps in the table, an empty list that it has some but
    // none with an effect.
    return stepsOf(equipId)?.filter(row => row.effectAttr.length)
  }

  /**
   * A missing step and a step without that attribute both count as 0, so a caller can't tell them
   * apart by the result.
   */
  static getAttrByType(equipId: number, step: number, type: number): number {
    return amountOf(EquipUpstepTableDataUtils.getData(equipId, step)?.attr, type)
  }
}

export class EquipLvTableDataUtils {
  static readonly getEquipLvTableData = rowBy(EquipLvTableData, 'equipID', 'level')

  static getEquipAttr(equipId: number, level: number, type: number): Readonly<StructAttribute> | undefined {
    // If an attribute type occurs more than once, the last entry counts here; the steps above take
    // the first one.
    return lastWith(EquipLvTableDataUtils.getEquipLvTableData(equipId, level)?.attr, 'type', type)
  }

  static getEquipAttrValue(equipId: number, level: number, type: number): number {
    return EquipLvTableDataUtils.getEquipAttr(equipId, level, type)?.value ?? 0
  }
}

/**
 * Sorted before it is grouped, so each item's stars rise even where the table mixes them. The sort
 * works on a copy, as the table's rows are shared with other lookups.
 */
const starsOf = fromTables(() =>
  grouped(
    all(ItemStarTableData).toSorted((a, b) => a.starLevel - b.starLevel),
    row => row.itemID,
  ),
)

export class ItemStarTableDataUtils {
  static readonly getEquipStarTableDataByQualityAndLevel = rowBy(ItemStarTableData, 'itemID', 'starLevel')

  /** The star that so much experience gives; the top one has no next. */
  static getEquipStarTableDataByQualityAndExp(itemId: number, exp: number): ItemStarTableData | undefined {
    // A star covers the experience from `starExp` up to, but not including, `starExp +
    // starNextExp`. With stars 0 (from 0, next 100), 1 (from 100, next 200) and 2 (from 300, no
    // next), 99 gives star 0, 100 gives 1 and 300 gives 2. The test for a missing `starNextExp`
    // leaves the top star open upwards; without it the top range would be empty.
    return starsOf()[itemId]?.find(
      ({ starExp, starNextExp }) => starExp <= exp && (!starNextExp || exp < starExp + starNextExp),
    )
  }

  static getEquipUpgradeStarPropAdd(itemId: number, star: number, type: number): number {
    const row = ItemStarTableDataUtils.getEquipStarTableDataByQualityAndLevel(itemId, star)
    return lastWith(row?.attr, 'type', type)?.value ?? 0
  }
}

// --- companions, weapons, looks ---

export class ItemCompanionTableDataUtils {
  /** All that are not hidden. */
  static readonly getAllData = fromTables(() => all(ItemCompanionTableData).filter(row => !row.hide))
  static readonly getCompanionLevel = rowsBy(ItemCompanionLevelUpTableData, 'companionId')
  /**
   * Built on getAllData, so a hidden companion is absent from its scene too.
   */
  private static readonly byScene = fromTables(() =>
    grouped(ItemCompanionTableDataUtils.getAllData(), row => row.scene),
  )

  static getCompanionsByScene(scene: number): readonly ItemCompanionTableData[] | undefined {
    return ItemCompanionTableDataUtils.byScene()[scene]
  }

  static getCompanionByStuffId(stuffId: number): ItemCompanionTableData | undefined {
    // A hidden companion isn't found by its stuff either, since the search runs over getAllData.
    return firstWith(ItemCompanionTableDataUtils.getAllData(), 'stuffId', stuffId)
  }

  static getComppanionLevelData(id: number, level: number): ItemCompanionLevelUpTableData | undefined {
    return firstWith(ItemCompanionTableDataUtils.getCompanionLevel(id), 'level', level)
  }
}

const weaponsOf = listBy(ItemRoguelikeWeaponTableData, 'equipJob', 'quality')
const jobs = rowsOf(ItemRoguelikeWeaponJobTableData)

export class ItemWeaponTableDataUtils {
  static get equipJobs(): readonly ItemRoguelikeWeaponJobTableData[] {
    return jobs()
  }

  static getJobData(id: number): ItemRoguelikeWeaponJobTableData | undefined {
    return firstWith(jobs(), 'id', id)
  }

  /** A new item for each weapon of that job and quality. */
  static getVoItemWeaponByJob(job: number, quality: number): GameItem[] {
    // A weapon of which no item can be made is dropped: flatMap turns the empty list into nothing,
    // so the result may be shorter than the rows.
    return weaponsOf(job, quality).flatMap(row => game.makeItem(row.id) ?? [])
  }
}

/** Items whose validity shows in another way. */
const CHAT_BUBBLE = 11
const TIMED_BAG = 9

/**
 * Ties effect rows to items. The two numbers below name the pair that marks a courage medal
 * effect, and medalEffect reads them when it is called, which lets it stand after the class.
 */
export class ItemEffectTableDataUtils {
  static readonly ITEM_EFFECT_TYPE_DROP = 1
  static readonly ITEM_COURAGE_MEDAL_DROPTYPE = 3

  static getTimeItemData(id: number): ItemEffectTableData | undefined {
    return ItemEffectTableData.getData(id)
  }

  /** What the item's count becomes by its own effect on courage medals; 0 without one. */
  static getCourageDemalMul(item: GameItem): number {
    const { count } = item.serverData
    const effect = medalEffect(item)
    // The multiplier counts on top of the item's own count: 100 medals with 0.5 become 150.
    // Nothing is rounded here.
    return effect ? count + count * effect.effectDropMul : 0
  }

  /** Starts the countdown to the end of an item that multiplies courage medals. */
  static getItemDataByTimeType(item: GameItem): void {
    // Items without the medal effect start no countdown. The key holds the base id, so two items
    // of one id share a countdown and the later call sets it.
    if (medalEffect(item))
      GameCDControl.getInstance().update(
        `CD_ITEM_TYPE_TIME_DATA_${item.baseData.id}`,
        item.serverData.expiryCDTime,
      )
  }

  /** The first timed item in the bag with that effect. */
  static getItemDataByTimeLimit(effectType = 0, dropType = 0): GameItem | undefined {
    // A 0 stands for the default, the courage medal pair, so 0 itself can't be searched for. Each
    // half is replaced separately: a caller may give one and leave the other.
    const wanted = [
      effectType || ItemEffectTableDataUtils.ITEM_EFFECT_TYPE_DROP,
      dropType || ItemEffectTableDataUtils.ITEM_COURAGE_MEDAL_DROPTYPE,
    ]
    // Chat bubbles are passed over even when their effect matches. The order of the bag decides
    // among the rest.
    return game
      .bag(TIMED_BAG)
      .find(item => item.baseData.type !== CHAT_BUBBLE && hasEffect(item, wanted[0], wanted[1]))
  }
}

function hasEffect(item: GameItem, effectType: number, dropType: number): boolean {
  const effect = ItemEffectTableData.getData(item.baseData.id)
  // An item without an effect row fails the first comparison, as undefined equals no number; only
  // then is it sound to read `effect` without a question mark.
  return effect?.effectType === effectType && effect.effectDropType === dropType
}

/**
 * Gives the effect row itself, so that callers get both the yes or no and the multiplier from one
 * call.
 */
function medalEffect(item: GameItem): ItemEffectTableData | undefined {
  const { ITEM_EFFECT_TYPE_DROP, ITEM_COURAGE_MEDAL_DROPTYPE } = ItemEffectTableDataUtils
  const has = hasEffect(item, ITEM_EFFECT_TYPE_DROP, ITEM_COURAGE_MEDAL_DROPTYPE)
  return has ? ItemEffectTableData.getData(item.baseData.id) : undefined
}

const DEFAULT_MAP_SKIN = 4

export class ItemMapSkinTableDataUtils {
  static readonly getAllData = rowsOf(ItemMapSkinTableData)

  static getDefaultMapSkinData(): ItemMapSkinTableData | undefined {
    // Of several skins with the default type the last one in the table is taken.
    return lastWith(ItemMapSkinTableDataUtils.getAllData(), 'type', DEFAULT_MAP_SKIN)
  }
}

export class ItemHeroPithTableDataUtils {
  static readonly getConfigByQuality = rowBy(ItemHeroPithTableData, 'heroQuality')
}

// --- VIP ---

const vipLevels = mapOf(VipTableData, 'id')

export class VipTableDataUtils {
  /** From level to row. */
  static get allVip() {
    return vipLevels()
  }

  static get maxVip(): number {
    return greatest(vipLevels().values, 'id')
  }

  /** The level that so much experience gives. */
  static getVipConfigByTotalExp(exp: number): VipTableData | undefined {
    const levels = vipLevels().values
    const highest = lastOf(levels)
    // No later row ends the range of the top level, so it is tested first; anything lower is left
    // to spanning. With 0, 100 and 300, an experience of 50 gives level 0, 100 gives 1 and 1000
    // gives 2. This counts on rows that rise by `maxExp`, since the last one is taken for the top.
    // An empty table has no last row, hence the check before its `maxExp` is read.
    return highest && exp >= highest.maxExp ? highest : spanning(levels, 'maxExp', exp)
  }
}
