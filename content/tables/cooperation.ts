import { FightType } from '../../src/modules/battle/base/fightTypes'
import { type Drop, DropType } from '../../src/modules/item_datas/itemKinds'
import { TaskShow } from '../../src/modules/task/taskKinds'
import { ItemCompanionDropSceneTableData } from '../../src/staticdata/fashion'
import { CSVGuideCoopTableData } from '../../src/staticdata/guide'
import {
  CoopGuideRationRoundTableData,
  CoopRationRoundTableData,
  FightBuyCooperationTableData,
} from '../../src/staticdata/matches'
import { CSVPveBattleData, PveCampaignByScoreTableData } from '../../src/staticdata/monsters'
import { PveCampaignTableData } from '../../src/staticdata/pve'
import { LAST_WAVE, worthOfWave } from '../coopWaves'
import { drops } from '../drops'
import { MOP_UP_TICKET } from '../goods/cooperation'
import { waterPicture } from '../grounds'
import { loadingScreens } from '../loadingScreens'
import { coopPartner, partnerChance } from '../partners'
import { diamonds, gold, medals } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { products } from '../shop'
import { tasks } from '../tasks'
import { upTo } from '../upTo'

// --- battles ---

const keep = { mapTexture: waterPicture('lagoon'), mapTiledName: 'keep.tmx' }

/** A campaign has the id of its battle. */
const scripts = {
  usual: { id: 821001, pveXmlId: 'coop', ...keep },
  quick: { id: 821002, pveXmlId: 'coop_quick', ...keep, mapTexture: waterPicture('strait') },
  guide: { id: settings.battle_cooperation_guide_camp.value, pveXmlId: 'coop_guide', ...keep },
  quickVersus: {
    id: 821003,
    pveXmlId: 'versus_quick',
    mapTexture: waterPicture('dusk'),
    mapTiledName: 'meadow.tmx',
  },
}

export const battles = rows(CSVPveBattleData, Object.values(scripts))

export const campaigns = rows(
  PveCampaignTableData,
  Object.values(scripts).map(({ id }) => ({ id, chapter: 1, campaignType: 1, pveDataID: id })),
)

const everybody = { score: 1_000_000, scoreType: 1, ...loadingScreens.castle }
const ANY_TYPE = 0

export const campaignsByScore = rows(PveCampaignByScoreTableData, [
  { campaignID: scripts.usual.id, mode: 2, typeVec: [FightType.cooperation, ANY_TYPE], ...everybody },
  {
    campaignID: scripts.quick.id,
    mode: 2,
    typeVec: [FightType.cooperation, FightType.cooperationActivity],
    isQuicken: 1,
    ...everybody,
  },
  {
    campaignID: scripts.quickVersus.id,
    mode: 1,
    typeVec: [FightType.ladder, FightType.roomDuel, FightType.kingsLeague, FightType.foreverResound],
    isQuicken: 1,
    ...everybody,
  },
])

// --- what a round pays ---

const FIRST_PRIZE = 721000

/** A usual pair earns about as much gold as with a won duel. */
const prizeOf = (round: number): Drop[] => [
  item(settings.item_id_cooparationCard.value, Math.ceil(worthOfWave(round) / 2)),
  gold(25 * worthOfWave(round)),
  { dropType: DropType.experience, dropID: 0, dropNum: 3 * worthOfWave(round) },
]

/** The battle ends with the wave before the last row. */
const allRounds = upTo(LAST_WAVE + 1)

export const prizes = drops(allRounds.map(round => ({ id: FIRST_PRIZE + round, sure: prizeOf(round) })))

export const partnerScene = rows(ItemCompanionDropSceneTableData, [
  { id: FightType.cooperation, cond: [{ companionId: coopPartner.id }] },
])

export const partnerDrop = drops([partnerChance(coopPartner.drop, coopPartner.id, coopPartner.percent)])

export const rounds = rows(
  CoopRationRoundTableData,
  allRounds.map(round => ({
    id: round,
    prize: FIRST_PRIZE + round,
    prizePreview: prizeOf(round).slice(0, 2),
    // Beyond the day's prizes, only the medals are left.
    prizePreviewUpper: round > 1 ? [medals(Math.floor(round / 2))] : [],
    dropThemeMedal: Math.floor(round / 2),
    companionDrop: [coopPartner.drop],
    sweepPrize: FIRST_PRIZE + round,
    sweepCost1: [diamonds(10)],
    sweepCost2: [item(MOP_UP_TICKET)],
  })),
)

export const guideRounds = rows(
  CoopGuideRationRoundTableData,
  upTo(settings.battle_cooperation_guide_endWave.value).map(round => ({
    id: round,
    prize: FIRST_PRIZE + 4 * round,
    prizePreview: prizeOf(4 * round).slice(0, 2),
  })),
)

/** The last price holds for all further battles of a day. */
export const purchases = rows(
  FightBuyCooperationTableData,
  [10, 20, 30, 50].map((price, before) => ({ id: before + 1, cost: [diamonds(price)] })),
)

export const slides = rows(CSVGuideCoopTableData, [
  { id: 1, info: 'coop_tip_together', tipImgUrl: 'ui/coop/together.png', delayTime: 1000, stop: 1 },
  { id: 2, info: 'coop_tip_gate', tipImgUrl: 'ui/coop/gate.png', delayTime: 12_000, stop: 1 },
  { id: 3, info: 'coop_tip_waves', tipImgUrl: 'ui/coop/waves.png', delayTime: 15_000, stop: 1 },
])

export const [firstWins, firstWinPrizes] = tasks(
  (
    [
      [5, gold(500)],
      [10, item(settings.item_id_cooparationCard.value, 5)],
      [15, diamonds(10)],
      [20, item(MOP_UP_TICKET)],
      [30, diamonds(30)],
    ] as const
  ).map(([round, prize], at) => ({
    id: 821001 + at,
    showType: TaskShow.firstWins,
    counts: { deed: 'reachedWave', where: { fightType: FightType.cooperation } },
    finishCount: round,
    prize: [prize],
    renews: 'daily',
    info: 'txt_battle_reward_1',
    info2: 'pve_battle_wave',
  })),
)

export const speedUp = products([
  {
    id: settings.coop_recharge_config_id.value,
    name: 'coop_recharge_text_open_speedup',
    money: 3000,
    limitMaxNum: 1,
    prize: [diamonds(300), item(MOP_UP_TICKET, 10)],
    extraPrize: [item(settings.item_id_cooparationCard.value, 50)],
    extraPrizeIdx: 1,
  },
])
