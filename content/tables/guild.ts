/*
 * Builds the guild's basic tables when the module loads: ranks and their rights, levels, flags,
 * grades, medals, donations and sign-in prizes. Most rows are computed from an id or a list
 * position, then handed to rows together with the class of their table. Positions count from 0
 * while ids count from 1, hence the many additions of one. The level list feeds both the level
 * table and the sign-in prizes, and flags point to bones by ids that both tables derive from the
 * same base.
 */
import { Donation, GUILD_COIN, Job, STEAM_BONE } from '../../src/modules/game_union/guildKinds'
import {
  SociatyCourageMedalGainWay,
  SociatyDonateNumTableData,
  SociatyDonateTableData,
  SociatyFlagTableData,
  SociatyGradeSubTableData,
  SociatyGradeTableData,
  SociatyJobTableData,
  SociatyLevelTableData,
  SociatySignInPrizeTableData,
  SociatySignInSeriesNumTableData,
} from '../../src/staticdata/guild'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { flags, grades, guildPicture, levelTints, MedalWay } from '../guild'
import { PARTNER_DROP } from '../guildWar'
import { gold, medals } from '../prizes'
import { item, rows } from '../rows'
import { upTo } from '../upTo'
import type { WordKey } from '../words'

/**
 * Raising this also needs more levelTints, since two neighbouring levels share one: levels 9 and
 * 10 read index 4, and level 11 would read index 5.
 */
const TOP_LEVEL = 10
/**
 * The flag table and the bone table both add the flag's position to this, so the two sums must
 * stay alike or a flag points to a missing bone.
 */
const FIRST_FLAG_BONE = 863001
const levels = upTo(TOP_LEVEL)

/**
 * Rights grow by spreading, so a right added here also reaches the envoy, the vice and the
 * president.
 */
const steward = { dispossApplyList: true, invitePlayer: true }
const envoy = { ...steward, changeJob: true }
const vice = { ...envoy, kickPlayer: true, modifySociaty: true, setDinnerTime: true }

/**
 * The president spreads the same rights as the vice, so in these rows only id, maxNum and picture
 * tell them apart. A plain member has no right keys at all.
 */
export const jobs = rows(
  SociatyJobTableData,
  [
    { id: Job.member, maxNum: 99 },
    { id: Job.steward, maxNum: 4, ...steward },
    { id: Job.envoy, maxNum: 2, ...envoy },
    { id: Job.vice, maxNum: 2, ...vice },
    { id: Job.president, maxNum: 1, ...vice },
  ].map(job => ({ ...job, jobUrl: guildPicture('job', job.id) })),
)

/** Seven residents with long runs and one player who has just begun reach it. */
const MOST_SIGN_IN_EXP = 150
/** Seven residents earn it with one player who signs in, wins three times and plays with a partner. */
const MOST_DAY_MEDALS = 170

/**
 * Level 1 has a maxExp of 200 and level 9 one of 16200, while the top level gets 0 in place of the
 * formula. The caps bite at different levels: sign-in experience is 140 at level 5 and stays at
 * 150 from level 6, day medals are 150 at level 1 and stay at 170 from level 2.
 */
export const guildLevels = rows(
  SociatyLevelTableData,
  levels.map(id => ({
    id,
    maxExp: id === TOP_LEVEL ? 0 : 200 * id * id,
    maxPlayerNum: 18 + 2 * id,
    maxSignInExp: Math.min(30 * id - 10, MOST_SIGN_IN_EXP),
    maxDayExp: 400 + 200 * id,
    maxDayMedal: Math.min(100 + 50 * id, MOST_DAY_MEDALS),
    addGradeExp: 1,
    bargainirgNum: 9 + id,
    unionLvIcon: guildPicture('level', levelTints[(id - 1) >> 1]),
  })),
)

/**
 * Ids follow the order of flags, so inserting one in the middle renumbers those behind it; append
 * instead.
 */
export const guildFlags = rows(
  SociatyFlagTableData,
  flags.map((_, at) => ({ id: at + 1, url: guildPicture('flag', at + 1), boneID: FIRST_FLAG_BONE + at })),
)

export const bones = rows(CSVBoneTableData, [
  ...flags.map((_, at) => ({ id: FIRST_FLAG_BONE + at, skUrl: `bone/guildFlag${at + 1}.json` })),
  { id: STEAM_BONE, skUrl: 'bone/feastSteam.json' },
])

/**
 * Grade 1 has a minimum score of 50 and pays 10 coins and 300 gold, grade 2 has 100 and pays 12
 * and 400. The cast keeps the compiler from checking the built key, so a new grade needs its word
 * added by hand.
 */
export const guildGrades = rows(
  SociatyGradeTableData,
  grades.map((_, at) => ({
    id: at + 1,
    dan_icon: guildPicture('grade', at + 1),
    warMinScore: 50 * (at + 1),
    companionDrop: PARTNER_DROP,
    warBalancePrize: [item(GUILD_COIN, 10 + 2 * at), gold(300 + 100 * at), medals(5)],
    dan_info: `union_grade_${at + 1}` as WordKey,
  })),
)

/**
 * A row is identified by grade and gradeSub together, as each grade repeats the numbers 1 to 3.
 */
export const subGrades = rows(
  SociatyGradeSubTableData,
  grades.flatMap((_, at) =>
    [1, 2, 3].map(gradeSub => ({
      grade: at + 1,
      gradeSub,
      maxExp: 5,
      dan_icon: guildPicture('grade', at + 1),
    })),
  ),
)

export const medalWays = rows(SociatyCourageMedalGainWay, [
  { id: MedalWay.signIn, dayMedal: 10, info: 'union_medal_way_sign_in' },
  { id: MedalWay.donation, dayMedal: 30, info: 'union_medal_way_donation' },
  { id: MedalWay.victory, dayMedal: 50, info: 'union_medal_way_victory' },
  { id: MedalWay.cooperation, dayMedal: 30, info: 'union_medal_way_cooperation' },
])

export const donations = rows(SociatyDonateTableData, [
  { id: Donation.video, maxDayNum: 2 },
  { id: Donation.gold, maxDayNum: 3, cost: [gold(1000)] },
])

/** Each donation of a day yields more than the one before. */
export const donationYields = rows(
  SociatyDonateNumTableData,
  [Donation.video, Donation.gold].flatMap(donateType =>
    [1, 2, 3].map(donateNum => ({
      donateType,
      donateNum,
      addSociatyExp: 10 + 10 * donateNum,
      addContribution: 10,
      prize: [item(GUILD_COIN, 15 + 5 * donateNum)],
    })),
  ),
)

export const signInSeries = rows(SociatySignInSeriesNumTableData, [
  { id: 1, addSignInExp: 10, addSociatyExp: 10 },
  { id: 3, addSignInExp: 15, addSociatyExp: 15 },
  { id: 7, addSignInExp: 20, addSociatyExp: 25 },
])

/**
 * Each level has a single row, so its weight competes with no other row of that level. Level 1
 * pays 30 coins and 200 gold, level 10 pays 75 and 2000.
 */
export const signInPrizes = rows(
  SociatySignInPrizeTableData,
  levels.map(id => ({
    id,
    sociatyLevel: id,
    weight: 1,
    prizeNum: 1,
    prize: [item(GUILD_COIN, 25 + 5 * id), gold(200 * id)],
  })),
)
