/*
 * Builds comparators for `Array.sort` out of key functions: `rising` and `falling` turn a function
 * that reads one number into a comparison, and the static fields bind that to the lists' elements.
 * The interfaces describe only the few fields that sorting reads, so objects of different classes
 * can share a comparator. The methods at the end handle what a single key doesn't, such as a tie
 * settled by a second key. Of these only `sortTaskNew` sorts a list itself; the others compare two
 * elements.
 */
import { ActivityTableData } from '@/staticdata/activities'
import { ItemTableData } from '@/staticdata/items'

type Compare<T> = (a: T, b: T) => number
type KeyOf<T> = (one: T) => number

/**
 * Subtracts the keys: 3 and 8 give -5, which puts 3 first. A key has to be a real number, since a
 * NaN result counts as a tie.
 */
const rising =
  <T>(key: KeyOf<T>): Compare<T> =>
  (a, b) =>
    key(a) - key(b)

const falling =
  <T>(key: KeyOf<T>): Compare<T> =>
  (a, b) =>
    key(b) - key(a)

interface Weighted {
  readonly weight: number
}
interface Ordered {
  readonly order: number
}
interface Item {
  readonly baseData: { readonly id: number; readonly quality: number }
}
interface Gem extends Item {
  readonly serverData: { readonly star: number }
}
interface Task {
  /** 1 finished, 0 in progress, 2 taken. */
  readonly state: number
  readonly tableData: Ordered
}
interface RechargeGroup {
  readonly m_refreshTime: number
  readonly m_groupID: number
}
interface Booty {
  readonly bootyType: number
  readonly itemId: number
}

/** Booty that is an item. */
const ITEM_BOOTY = 5

/** States of tasks in the order of lists; all others come last. */
const TASK_STATES = [1, 0, 2]
/**
 * `indexOf` alone would give -1 for an unlisted state and put it before the finished tasks; the
 * check gives it 3, behind the taken ones.
 */
const placeOf = ({ state }: Task): number =>
  TASK_STATES.includes(state) ? TASK_STATES.indexOf(state) : TASK_STATES.length

/** One number from a gem's quality, its star and its id, in digits. */
const gemWeight = ({ baseData, serverData }: Gem): number =>
  Number(`${baseData.quality}${String(serverData.star).padStart(2, '0')}${baseData.id}`)

const qualityOf = (item: Item): number => item.baseData.quality
const weightOf = (one: Weighted): number => one.weight
const orderOf = (one: Ordered): number => one.order

/** What lists are sorted by. Equal elements keep their order. */
export class SortFunCollection {
  /**
   * States 0 and 2 share the key 1, so tasks that aren't finished keep their order among
   * themselves.
   */
  static readonly sortTask = rising<{ readonly state: number }>(({ state }) => (state === 1 ? 0 : 1))
  static readonly sortTowerPosition = rising<{ readonly m_index: number }>(tower => tower.m_index)
  static readonly sortActivityBtn = rising<{ readonly m_activityInfoTableData: Ordered }>(
    button => button.m_activityInfoTableData.order,
  )
  static readonly sortExchangeItemByWeight = falling(weightOf)
  static readonly sortEquipmentByType = rising<{ readonly equipData: { readonly type: number } }>(
    equipment => equipment.equipData.type,
  )
  /**
   * An activity without a table row, or without an order in it, counts as 0 and so comes before
   * those with a positive order.
   */
  static readonly sortActivitysByOrder = rising<{ readonly m_p_id: number }>(
    activity => ActivityTableData.getData(activity.m_p_id)?.order ?? 0,
  )
  static readonly sortHerosByQuality = falling(qualityOf)
  static readonly sortHerosByLevel = falling<{ readonly serverData: { readonly level: number } }>(
    hero => hero.serverData.level,
  )
  static readonly sortHerosByWeight = falling(weightOf)
  /** What is sold out comes last. */
  static readonly sortLiveExchange = rising<{ readonly voExchange: { getTotleLeftExchangeNum(): number } }>(
    ({ voExchange }) => (voExchange.getTotleLeftExchangeNum() ? 0 : 1),
  )
  static readonly sortLimitExchange = rising<{ readonly voGearData: Weighted }>(one => one.voGearData.weight)
  /**
   * Here the smaller weight comes first, while `sortHerosByWeight` and `sortNonePartnerWeight` put
   * the larger one first.
   */
  static readonly sortOrderWeight = rising(weightOf)
  static readonly sortMapSkinOrder = rising(orderOf)
  static readonly sortLiveTabs = rising(orderOf)
  static readonly sortTasksByWeight = rising(weightOf)
  /** Finished ones first. */
  static readonly sortTasksRewardStateByOrder = rising<Task>(
    ({ state, tableData }) => (state === 1 ? 0 : 100 * state) + tableData.order,
  )
  static readonly sortItemByQuality = falling(qualityOf)
  static readonly sortItemByVoActivityInfo = rising(weightOf)
  /**
   * Quality 5, star 9 and id 301 give 509301, above 410301 for quality 4 and star 10. Without the
   * padded star the first would be 59301 and fall behind.
   */
  static readonly sortLegendGemWeight = falling(gemWeight)
  static readonly sortHavePartnerWeight = falling<{ readonly weightByLv: number }>(one => one.weightByLv)
  static readonly sortNonePartnerWeight = falling(weightOf)

  /** Better items first; other booty stays where it is. */
  static sortFightBootiesByQuality(a: Booty, b: Booty): number {
    if (a.bootyType !== ITEM_BOOTY || b.bootyType !== ITEM_BOOTY) return 0
    // An item without a table row counts as quality 0, which puts it behind items of a positive
    // quality.
    const quality = ({ itemId }: Booty): number => ItemTableData.getData(itemId)?.quality ?? 0
    return quality(b) - quality(a)
  }

  static sortMallScoreRechargeGroupItem(a: RechargeGroup, b: RechargeGroup): number {
    // The earlier refresh time goes first. Only when the times are equal is the difference 0, and
    // then the larger group id goes first.
    return a.m_refreshTime - b.m_refreshTime || b.m_groupID - a.m_groupID
  }

  /** Sorts tasks in place: finished, in progress, taken; among those, the larger order first. */
  static sortTaskNew(list: Task[]): void {
    // States and orders 2/5, 1/1, 0/9, 1/4 become 1/4, 1/1, 0/9, 2/5: the order counts only
    // between tasks of the same place.
    list.sort((a, b) => placeOf(a) - placeOf(b) || b.tableData.order - a.tableData.order)
  }
}
