import { FarmBone } from '../../src/modules/game_farm/farmBones'
import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { ShareImgTableData } from '../../src/staticdata/events'
import { ItemCompanionDropSceneTableData } from '../../src/staticdata/fashion'
import { ItemBoxTableData } from '../../src/staticdata/items'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import {
  FarmCropTableData,
  FarmLandTableData,
  PatrolCommonPrizeTableData,
  PatrolScorePrizeTableData,
  PatrolShowBoxTableData,
} from '../../src/staticdata/minigames'
import { chests, Shown } from '../chests'
import { drops, together } from '../drops'
import { growingGold } from '../growingGold'
import { allHeroes } from '../heroes'
import { crops, leases, PATROL_VIP, patrolBoxes, patrolPartner } from '../patrol'
import { diamonds } from '../prizes'
import { item, rows } from '../rows'
import { share } from '../shares'
import { products } from '../shop'
import { boxes } from './chests'

const dropOf = (box: number): number => box + 100_000

/** Each comes in every round whose number it divides. */
export const finds = rows(PatrolCommonPrizeTableData, [
  { prizeNum: 1, prizes: [item(ItemId.gold, 10)] },
  ...patrolBoxes.map(({ id, rounds }) => ({ prizeNum: rounds, prizes: [item(id)] })),
])

export const contents = drops(
  patrolBoxes.flatMap(({ id, score, gold, heroQuality }) => {
    const heroes = [
      ...allHeroes.filter(hero => hero.quality === heroQuality),
      ...(id === patrolPartner.box ? [patrolPartner] : []),
    ]
    const shares = [
      {
        sure: [item(ItemId.patrolPoint, score)],
        showType: { type: Shown.item, itemId: ItemId.patrolPoint },
        showNum: String(score),
      },
      growingGold(gold),
      {
        pool: heroes.map(hero => ({ weight: 1, gives: item(hero.id) })),
        showType: { type: Shown.heroes, itemId: heroes[0].id },
        showNum: 'x1',
        previewIDList: heroes.map(hero => ({ heroID: hero.id })),
      },
    ]
    return together(dropOf(id), shares, 10 * dropOf(id))
  }),
)

/** The panel shows the partner on its box. */
export const partnerScene = rows(ItemCompanionDropSceneTableData, [
  { id: 102, cond: [{ cond: patrolPartner.box, companionId: patrolPartner.id }] },
])

export const shows = rows(
  ItemBoxTableData,
  patrolBoxes.map(({ id, look }) => ({
    ...boxes.rows.find(row => row.id === chests[look].id),
    id,
    dropID: dropOf(id),
    unlockTime: 0,
    auto: true,
  })),
)

/** The score flies to its bar, and has no card in the show, with or without the pass. */
export const shown = rows(
  PatrolShowBoxTableData,
  patrolBoxes.map(({ id }) => ({
    id,
    show: true,
    filter: [item(ItemId.patrolPoint)],
    filter_vip: [item(ItemId.patrolPoint)],
  })),
)

const [rice, corn, grapes, clover] = crops.map(({ id }) => item(id))
const chain = [rice, corn, diamonds(20), grapes, item(chests.golden.id), clover]

export const scorePrizes = rows(
  PatrolScorePrizeTableData,
  chain.map((prize, at) => ({
    id: at + 1,
    cost: [item(ItemId.patrolPoint, 20 + 20 * at)],
    prizes: [prize],
    nextID: (at + 2) % (chain.length + 1),
  })),
)

export const offers = products([
  { id: PATROL_VIP, money: 3000, name: 'patrol_vip' },
  ...leases.map(({ id, money, days }) => ({ id, money, name: `farm_lease_${days as 0 | 7 | 30}` as const })),
])

export const lands = rows(
  FarmLandTableData,
  [200, 400, 800, 1500, 200, 200].map((conditionMaxScore, at) => {
    const vecRechargeID = leases.filter(({ land }) => land === at + 1).map(({ id }) => id)
    return {
      id: at + 1,
      conditionMaxScore,
      isLock: vecRechargeID.length > 0,
      vecRechargeID,
      cropQuality: at < 2 ? [1, 2, 3] : [1, 2, 3, 4],
    }
  }),
)

export const cropRows = rows(
  FarmCropTableData,
  crops.map(({ id, quality, seconds, most, prize }) => ({
    id,
    sort: quality,
    prizeTime: seconds,
    prizeNum: most,
    prize: [prize],
    prizeExtraMultiple: quality === 2 || quality === 3 ? 1 : 0,
    // Nobody should pay diamonds for a few diamonds.
    ...((quality === 4 || prize.dropID === ItemId.diamond) && { notFast: true, type: 1, fastTime: 2 * 3600 }),
  })),
)

export const shareImage = rows(ShareImgTableData, [share(14, 'farm', 'farm_share_title')])

export const farmBones = rows(
  CSVBoneTableData,
  Object.entries(FarmBone).map(([name, id]) => ({
    id,
    skUrl: `bone/farm${name[0].toUpperCase()}${name.slice(1)}.json`,
  })),
)
