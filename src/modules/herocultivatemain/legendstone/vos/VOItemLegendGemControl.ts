import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { ItemLegendGemTableDataUtils } from '@/modules/utils/gems'
import { CSVStrengthLimitTableData } from '@/staticdata/skills'
import { SortFunCollection } from '@/utils/SortFunCollection'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { attackShare, type HeroAttribute } from '../../growth'
import { VOItemLegendGemData } from './VOItemLegendGemData'

export interface VOLegendGemListData {
  readonly gemList: readonly VOItemLegendGemData[]
  readonly redpoint: boolean
}

export type GemList = 'owned' | 'missing' | 'wearable' | 'starring'

/** Below 0 if the first is the better one. */
const byWorth = ({ baseData: a, serverData: one }: RealItem, { baseData: b, serverData: other }: RealItem) =>
  b.quality - a.quality || other.star - one.star

/** What a gem's active skill adds to the attack as long as it is worn. */
const attackOf = (skillId: number): HeroAttribute[] =>
  attackShare(CSVStrengthLimitTableData.getData(skillId)?.attr)

/** Answers questions about the legend gems. All that it knows is in the bag. */
export class VOItemLegendGemControl {
  static readonly getInstance = single(() => new VOItemLegendGemControl())

  private readonly bag = VOItemControl.getInstance()

  get owned(): VOItemLegendGemData[] {
    return ItemLegendGemTableDataUtils.allGem
      .flatMap(({ id }) => this.bag.getItemByStaticId(id) ?? [])
      .sort(SortFunCollection.sortLegendGemWeight)
      .map(item => new VOItemLegendGemData(item))
  }

  get allCanEquipGems(): RealItem[] {
    return this.owned.flatMap(({ m_item, m_tabledata }) => (m_tabledata?.canWear ? m_item : []))
  }

  /** Percent of critical damage. */
  get allGemHurtValue(): number {
    return sumOf(this.owned, ({ m_starData }) => m_starData?.hurtValue.value ?? 0) / 100
  }

  /** How many more of a month card's daily prize this gem brings at its star; 0 if the player hasn't got it. */
  prizeBonusOf(gemID: number): number {
    return this.owned.find(({ m_item }) => m_item.id === gemID)?.right?.prize[0]?.dropNum ?? 0
  }

  /** What all gems give to every hero, and what the array's own gem adds. */
  attributesFor(arrayID: number): HeroAttribute[] {
    const uuid = this.bag.voHeroBattleArrayIDData.m_vecT_Role_LegendGemIndexData[arrayID]?.[0]
    return this.owned.flatMap(({ m_item, m_leveldata, m_starData }) =>
      m_leveldata && m_starData
        ? [
            ...m_leveldata.attr,
            m_starData.hurtValue,
            ...(m_item.serverData.uuid.equal(uuid)
              ? [...m_starData.allAttr, ...m_starData.activeSkills.flatMap(attackOf)]
              : []),
          ]
        : [],
    )
  }

  /** The default array could wear it, and has a poorer one or none. */
  shouldBeWorn({ m_item, m_tabledata }: VOItemLegendGemData): boolean {
    const worn = this.bag.currentBattleArrayGem
    return !!m_tabledata?.canWear && (!worn || byWorth(m_item, worn) < 0)
  }

  /** The gem of the default array is in none of the lists. */
  syncAllGemData(): Record<GemList, VOLegendGemListData> {
    const worn = this.bag.currentBattleArrayGem
    const owned = this.owned.filter(({ m_item }) => m_item !== worn)
    const wearable = owned.filter(({ m_tabledata }) => m_tabledata?.canWear)
    const starring = owned.filter(({ isstar }) => isstar)
    const missing = ItemLegendGemTableDataUtils.allGem
      .flatMap(({ id }) => (this.bag.getItemByStaticId(id) ? [] : (VOItemFactory.createItemDataBy(id) ?? [])))
      .map(item => new VOItemLegendGemData(item))
      .sort((a, b) => Number(b.m_compound) - Number(a.m_compound) || byWorth(a.m_item, b.m_item))
    return {
      owned: { gemList: owned, redpoint: owned.some(gem => gem.islevelup || gem.isstar) },
      missing: { gemList: missing, redpoint: missing.some(({ m_compound }) => m_compound) },
      wearable: {
        gemList: wearable,
        redpoint: wearable.some(gem => this.shouldBeWorn(gem)),
      },
      starring: { gemList: starring, redpoint: starring.length > 0 },
    }
  }
}
