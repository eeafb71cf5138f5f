import { FightType } from '../../src/modules/battle/base/fightTypes'
import { RoleType } from '../../src/modules/battle/base/kinds'
import { TRIAL_POOL } from '../../src/modules/battle/base/rules'
import { PoolCondition } from '../../src/modules/battle/battle_pve/drop/pool_condition/PoolCondition'
import { AWAKENING_COST, TRIAL_RULES, TRIAL_TASKS } from '../../src/modules/game_breaktrough/trialRules'
import { ActivityCommonInfoTableData } from '../../src/staticdata/activities'
import { ItemRoguelikeWeaponTableData } from '../../src/staticdata/items'
import { ItemRoguelikeWeaponJobTableData } from '../../src/staticdata/looks'
import { CSVPveBattleData } from '../../src/staticdata/monsters'
import {
  CSVRoguelikeBattleData,
  RoguelikePassGiftTableData,
  RoguelikePowerBuyTableData,
  RoguelikeStagePrizeTableData,
  RoguelikeTableData,
} from '../../src/staticdata/pve'
import {
  CSVPveEquipLevelUpTableData,
  CSVPveEquipPoolTableData,
  CSVPveEquipTableData,
  CSVPvePoolConditionTableData,
  CSVStrengthLimitTableData,
  CSVTrophyLevelTableData,
  PveFunctionEquipMoreLevelTableData,
  PveFunctionStrengthTableData,
  PveFunctionTableData,
} from '../../src/staticdata/skills'
import {
  ALL_JOBS,
  artifacts,
  chapterGround,
  chapterPicture,
  chapters,
  firstArtifact,
  jobs,
  stamina,
  TRIAL_RULE_DRAWINGS,
  trialEquips,
  trialField,
  trialFight,
  trialIcon,
} from '../braveTrials'
import { drops } from '../drops'
import { Chest, diamonds, gold } from '../prizes'
import { item, rows } from '../rows'
import { products } from '../shop'
import { tasks } from '../tasks'
import type { WordKey } from '../words'

const key = (name: string) => name as WordKey
const dust = (count: number) => item(AWAKENING_COST.dropID, count)
const ANY = -1

// --- chapters ---

const dropOf = (chapter: number, kind: number): number => 758000 + 10 * chapter + kind

export const trials = rows(
  RoguelikeTableData,
  chapters.map(({ id }) => ({
    id,
    type: FightType.braveTrials,
    fightID: trialFight(id),
    condLastID: id > 1 ? [id - 1] : [],
    cost: [stamina(10)],
    winPrize: dropOf(id, 1),
    failPrize: dropOf(id, 2),
    firstWinPrize: dropOf(id, 3),
    icon: chapterPicture(id),
    title: key(`trial_chapter_${id}`),
    number: key(`trial_number_${id}`),
  })),
)

export const prizes = drops(
  chapters.flatMap(({ id }) => [
    { id: dropOf(id, 1), sure: [gold(200 + 100 * id), dust(2 + id)] },
    { id: dropOf(id, 2), sure: [gold(30 + 20 * id)] },
    { id: dropOf(id, 3), sure: [diamonds(20 + 10 * id)] },
  ]),
)

export const stagePrizes = rows(
  RoguelikeStagePrizeTableData,
  chapters.flatMap(({ id, minutes }) =>
    [
      { minute: 1, prize: gold(300 * id) },
      { minute: minutes - 1, prize: dust(5 + 5 * id) },
      { minute: minutes, prize: item(id <= jobs.length ? firstArtifact(id) : Chest.legend) },
    ].map(({ minute, prize }, at) => ({
      roguelikeID: id,
      stage: at + 1,
      condFightTime: 60 * minute,
      prize: [prize],
    })),
  ),
)

export const battles = rows(
  CSVPveBattleData,
  chapters.map(({ id }) => ({ id: trialFight(id), ...trialField(id) })),
)

export const limits = rows(
  CSVRoguelikeBattleData,
  chapters.map(({ id, minutes }) => ({
    id: trialFight(id),
    maxFightTime: 60 * minutes,
    mapTexture: chapterGround(id),
  })),
)

export const rules = rows(ActivityCommonInfoTableData, [
  {
    id: TRIAL_RULES,
    activityInfo: [
      'trial_rule_survive',
      'trial_rule_equipment',
      'trial_rule_artifacts',
      'trial_rule_stamina',
    ],
    activityIconUrl: TRIAL_RULE_DRAWINGS.map(trialIcon),
  },
])

const ofTrials = { showType: TRIAL_TASKS, clientType: TRIAL_TASKS }

export const [chapterTasks, chapterTaskPrizes] = tasks([
  ...chapters.map(({ id }) => ({
    id: 858000 + id,
    ...ofTrials,
    counts: { deed: 'clearedTrial' as const, where: { chapter: id } },
    finishCount: 1,
    prize: [item(id > 3 ? Chest.magic : Chest.golden), stamina(20)],
    info: key(`trial_task_clear_${id}`),
  })),
  ...[300, 2000].map((finishCount, at) => ({
    id: 858011 + at,
    ...ofTrials,
    counts: { deed: 'killed' as const, where: { fightType: FightType.braveTrials } },
    finishCount,
    prize: [dust(10 + 30 * at)],
    info: 'trial_task_kills' as const,
  })),
])

/** Each is on offer once its chapter is cleared. */
const gifts = [1, 3, 5].map((condition, at) => ({ id: at + 1, condition, rechargeID: 858011 + at }))

export const passGifts = rows(RoguelikePassGiftTableData, gifts)

export const giftProducts = products(
  gifts.map(({ rechargeID, condition }) => ({
    id: rechargeID,
    money: 600 * condition,
    name: 'trial_gift',
    limitMaxNum: 1,
    prize: [diamonds(60 * condition), dust(20 * condition), stamina(50)],
  })),
)

export const staminaPrices = rows(
  RoguelikePowerBuyTableData,
  [20, 30, 40, 60, 80, 100].map((price, before) => ({ id: before + 1, cost: [diamonds(price)] })),
)

// --- equipment ---

const TROPHY_LEVELS = 41

export const trophyLevels = rows(
  CSVTrophyLevelTableData,
  Array.from({ length: TROPHY_LEVELS }, (_, id) => ({ id, exp: id * (id + 7) })),
)

export const equips = rows(
  CSVPveEquipTableData,
  trialEquips.map(({ id, first, level, drawing, worn }) => ({
    id,
    name: key(`trial_equip_${first}`),
    icon: trialIcon(drawing),
    level,
    strengthLimitVec: level === 1 && worn ? [worn.id, id] : [id],
    isShowDesDetail: true,
    desDetail: key(`trial_gain_${id}`),
  })),
)

export const upgrades = rows(
  CSVPveEquipLevelUpTableData,
  trialEquips.flatMap(({ id, level }) =>
    level > 1 ? { id, baseEquipID: id - 1, fightType: TRIAL_POOL } : [],
  ),
)

const HAS_ROOM = 858000
const has = (equip: number): number => 10 * equip + 1
const lacks = (equip: number): number => 10 * equip + 2

export const conditions = rows(CSVPvePoolConditionTableData, [
  { id: HAS_ROOM, type: PoolCondition.hasRoom },
  ...trialEquips.flatMap(({ id }) => [
    { id: has(id), type: PoolCondition.has, p1: id },
    { id: lacks(id), type: PoolCondition.lacks, p1: id },
  ]),
])

/** `sourceVec` has the jobs that a piece is for, `weightVec` its weight by the number of such heroes in the deck. */
export const pool = rows(
  CSVPveEquipPoolTableData,
  trialEquips.map(({ id, first, level, helps, worn }) => {
    const job = level === 1 && worn?.job ? worn.job : helps
    const levels = trialEquips.filter(each => each.first === first)
    return {
      id,
      fightType: TRIAL_POOL,
      equipID: id,
      maxNum: 1,
      sourceVec: job === ALL_JOBS ? [] : [job],
      weightVec: (job === ALL_JOBS ? [0, 10] : [0, 10, 14, 18]).map(weight =>
        level > 1 ? 2 * weight : weight,
      ),
      conditionVec: level > 1 ? [has(id - 1)] : [HAS_ROOM, ...levels.map(each => lacks(each.id))],
    }
  }),
)

export const strengthLimits = rows(
  CSVStrengthLimitTableData,
  [...trialEquips.map(equip => ({ ...equip, job: equip.helps })), ...artifacts].map(({ id, job, attr }) => ({
    id,
    des: key(`trial_gain_${id}`),
    roleTypeLimit: RoleType.tower,
    jobLimit: job === ALL_JOBS ? ANY : job,
    heroLimit: ANY,
    attr,
  })),
)

// --- artifacts ---

export const artifactJobs = rows(
  ItemRoguelikeWeaponJobTableData,
  jobs.map(({ id, drawing }) => ({ id, icon: trialIcon(drawing), name: key(`trial_job_${id}`) })),
)

export const artifactRows = rows(
  ItemRoguelikeWeaponTableData,
  artifacts.map(({ id, job, tier }) => ({
    id,
    equipJob: job,
    quality: tier,
    info: key(`trial_gain_${id}`),
    detail: key(`trial_artifact_${id}`),
  })),
)

const opened = artifacts.flatMap(({ opens }) => opens?.id ?? [])

export const functions = rows(PveFunctionTableData, [
  ...artifacts.map(({ id }) => ({ id, type: 1, roguelikeSubID: id })),
  ...opened.map(id => ({ id, type: 3, roguelikeSubID: id })),
])

export const strengths = rows(
  PveFunctionStrengthTableData,
  artifacts.map(({ id }) => ({ id, strengthLimitVec: [id] })),
)

export const topLevels = rows(
  PveFunctionEquipMoreLevelTableData,
  opened.map(id => ({ id, equipID: id })),
)
