import { FightType } from '../../src/modules/battle/base/fightTypes'
import { Enum_RANKLIST_TYPE as List } from '../../src/modules/protocol/data/enum/activity'
import {
  ActivityDuelMatchRewardTableData,
  ActivityDuelMatchTableData,
  ActivityDuelMatchTaskTableData,
  ActivityGodDemonTableData,
} from '../../src/staticdata/activityMatches'
import { ItemCompanionDropSceneTableData } from '../../src/staticdata/fashion'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import {
  CSVDuelMatchFigthPlayer,
  CSVDuelMatchFigthPlayerLevel,
  CSVDuelMatchRoundFigthValue,
  RankListPrizeTableData,
} from '../../src/staticdata/matches'
import { MailTableData } from '../../src/staticdata/player'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { HOUR_SECONDS } from '../../src/utils/localDay'
import { LAST_WAVE } from '../coopWaves'
import { drops } from '../drops'
import { duelSpirit } from '../duelSpirit'
import { DUEL_TICKET, duelMatch, duelShop } from '../events/duelMatch'
import { FEATHER, godVsDemon } from '../events/godVsDemon'
import { duelSkills } from '../gear/duelSkills'
import { gearIcon } from '../gear/entry'
import { heroIds } from '../heroes'
import { itemIcon } from '../items'
import { partnerChance, partners } from '../partners'
import { chest, diamonds, gold } from '../prizes'
import { placesOf } from '../rankPrizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { upTo } from '../upTo'

// The duel match, and gods and demons.

export const arrays = rows(
  BattleArrayTableData,
  [
    { arrayID: 551, fightType: FightType.duelMatch },
    { arrayID: 552, fightType: FightType.godVsDemon, teamId: 1, order: 1 },
    { arrayID: 553, fightType: FightType.godVsDemon, teamId: 2, order: 2 },
  ].map(row => ({ ...row, canDown: true })),
)

// --- the partners that their battles may bring ---

const PARTNER_PERCENT = 3
const ofDuel = { fightType: FightType.duelMatch, drop: 755001, partner: partners[1].id }
const ofGods = { fightType: FightType.godVsDemon, drop: 755002, partner: partners[2].id }

export const partnerScenes = rows(
  ItemCompanionDropSceneTableData,
  [ofDuel, ofGods].map(({ fightType, partner }) => ({ id: fightType, cond: [{ companionId: partner }] })),
)

export const partnerDrops = drops(
  [ofDuel, ofGods].map(({ drop, partner }) => partnerChance(drop, partner, PARTNER_PERCENT)),
)

// --- the duel match ---

export const duels = rows(ActivityDuelMatchTableData, [
  {
    id: duelMatch.id,
    balanceBeginTime: 3 * HOUR_SECONDS,
    publicBeginTime: 2 * HOUR_SECONDS,
    banHeros: heroIds('monk', 'pill'),
    cost: [item(DUEL_TICKET)],
    evilId: duelSpirit.id,
    ticketPower: 100,
    ticketPowerTimes: 10,
    initItems: [item(DUEL_TICKET, 3)],
    companionDropId: ofDuel.drop,
    shopVec: [duelShop.id],
  },
])

export const duelTasks = rows(ActivityDuelMatchTaskTableData, [
  { id: duelMatch.id, taskVec: duelMatch.tasks.map(({ id }) => id) },
])

export const duelRewards = rows(
  ActivityDuelMatchRewardTableData,
  (
    [
      [1, gold(1000)],
      [5, chest('golden')],
      [10, diamonds(200)],
      [16, chest('legend')],
    ] as const
  ).map(([battleTimes, reward]) => ({ activityId: duelMatch.id, battleTimes, rewards: [reward] })),
)

const LAST_LEVEL = 20
const SKILLS = [duelSkills.chains, duelSkills.bloodMoon, duelSkills.whim]

export const spiritLevels = rows(
  CSVDuelMatchFigthPlayerLevel,
  [0, ...upTo(LAST_LEVEL)].map(id => ({ id, exp: 30 * id + 2 * id * id })),
)

/** A level's row has the skill by which it is reached, and the fight value on the way to it. So there is one row more. */
export const spiritSkills = rows(
  CSVDuelMatchFigthPlayer,
  upTo(LAST_LEVEL + 1).map(level => {
    const { id } = SKILLS[(level - 1) % SKILLS.length]
    const skill = {
      duleSkill: id,
      skillIcon: gearIcon(id),
      skillName: `gear_name_${id}`,
      skillDes: `gear_info_${id}`,
    }
    return {
      evilId: duelSpirit.id,
      level,
      figthValue: 3000 + 1000 * level,
      ...(level <= LAST_LEVEL && skill),
    }
  }),
)

export const waveValues = rows(
  CSVDuelMatchRoundFigthValue,
  upTo(LAST_WAVE).map(id => ({ id, figthValue: 100 * id })),
)

export const spiritSigns = rows(CSVBoneTableData, [
  { id: settings.fight_duelmatch_release_skill.value, skUrl: 'bone/revealEpic.json' },
  { id: settings.fight_duelmatch_warn_anm.value, skUrl: 'bone/warningSign.json' },
])

// --- gods and demons ---

export const wars = rows(ActivityGodDemonTableData, [
  {
    id: godVsDemon.id,
    // Only with an end the hub's card calls it open all day.
    fightEndTime: 2400,
    balanceBeginTime: 2 * HOUR_SECONDS,
    dailyBattleTimes: 5,
    winScore: 30,
    loseScore: 10,
    prizeScore: 10,
    roleRankType: List.RANKLIST_TYPE_ACTIVITY_GOD_DEMON_PLAYER,
    sociatyRankType: List.RANKLIST_TYPE_ACTIVITY_GOD_DEMON_SOCIATY,
    winPrize: [item(FEATHER, 12)],
    losePrize: [item(FEATHER, 4)],
    companionDropId: ofGods.drop,
  },
])

// --- prizes for places ---

const OF_PLAYERS = [
  [1, 500, 'legend'],
  [2, 350, 'magic'],
  [3, 250, 'magic'],
  [10, 120, 'golden'],
  [30, 60, 'golden'],
  [100, 30, 'silver'],
] as const
const OF_GUILDS = [
  [1, 200, 'magic'],
  [2, 120, 'golden'],
  [3, 80, 'golden'],
  [20, 40, 'silver'],
] as const

const RANKINGS = [
  {
    type: List.RANKLIST_TYPE_ACTIVITY_DUEL_MATCH,
    mailid: 855001,
    title: 'event_10401',
    msg: 'mode_mail_rank',
    brackets: OF_PLAYERS,
  },
  {
    type: List.RANKLIST_TYPE_ACTIVITY_GOD_DEMON_PLAYER,
    mailid: 855002,
    title: 'event_10700',
    msg: 'mode_mail_rank',
    brackets: OF_PLAYERS,
  },
  {
    type: List.RANKLIST_TYPE_ACTIVITY_GOD_DEMON_SOCIATY,
    mailid: 855003,
    title: 'event_10700',
    msg: 'mode_mail_guild_rank',
    brackets: OF_GUILDS,
  },
] as const

export const rankPrizes = rows(
  RankListPrizeTableData,
  RANKINGS.flatMap(({ type, mailid, brackets }) =>
    placesOf(
      brackets.map(([last, count, box]) => [last, [chest(box), diamonds(count), gold(20 * count)]]),
    ).map(({ place, bracket, prize }) => ({
      type,
      mailid,
      rankid: place,
      clientKey: bracket,
      prize,
      icon: itemIcon(prize[0].dropID),
    })),
  ),
)

export const mails = rows(
  MailTableData,
  RANKINGS.map(({ mailid, title, msg }) => ({
    id: mailid,
    title,
    msg,
    fromName: 'mail_from_keeper' as const,
  })),
)
