/*
 * Defines the guild war: its weekly calendar, the bosses with their levels and monsters, the
 * squads, the tasks and the prizes by grade and place. Two wars take three bosses each, the first
 * war the first three of the list and the second the next three. Each boss has a row for every
 * level, and all these rows point to one monster. The prize rows also carry whether a guild
 * changes its grade, which one function decides from grade and place.
 */
import { SoundId } from '../../src/common/sound/SoundId'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { GUILD_COIN } from '../../src/modules/game_union/guildKinds'
import {
  GradeChange,
  SQUAD_IDS,
  TopGrade,
  WAR_RULES,
} from '../../src/modules/game_union/union_battle/warKinds'
import { ActivityCommonInfoTableData } from '../../src/staticdata/activities'
import { ItemCompanionDropSceneTableData } from '../../src/staticdata/fashion'
import {
  SociatyWarBossLevelTableData,
  SociatyWarGradePrizeTableData,
  SociatyWarTableData,
  SociatyWarTaskTableData,
} from '../../src/staticdata/guild'
import { CSVMonsterData } from '../../src/staticdata/monsters'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { chests } from '../chests'
import { drops } from '../drops'
import { grades, guildPicture } from '../guild'
import { PARTNER_DROP, ROOM_SIZE, ruleSigns, warBosses, warBossPicture, warMonster } from '../guildWar'
import { bossIcon, bossName } from '../monsters'
import { partnerChance, partners } from '../partners'
import { diamonds, gold } from '../prizes'
import { item, rows } from '../rows'
import { upTo } from '../upTo'

/** Hardly any guild comes so far in a week. */
const TOP_LEVEL = 30
const LEVELS = upTo(TOP_LEVEL)
/**
 * Used for the monster's own hp and, times the level, for maxHP in bossLevels, so the two agree at
 * level 1. A boss of level 5 has 1,000,000.
 */
const HP_PER_LEVEL = 200_000
const LIFE_BAR = 50_000
/** The share of all damage that a boss of this level holds off. */
const armourAt = (level: number): number => (level < 4 ? 0 : level === 4 ? 0.1 : 0.2)
const coins = (count: number) => item(GUILD_COIN, count)

/** A war lasts a week. It is counted and gathered anew on Monday morning, while the league's matches are on. */
export const wars = rows(
  SociatyWarTableData,
  [1, 2].map(id => ({
    id,
    beginTime: '1 11:00',
    fightTime: '1 12:00',
    noticeTime: '1 12:00',
    balanceTime: '1 09:00',
    endTime: '1 10:00',
    boss: warBosses.slice(3 * id - 3, 3 * id).map(boss => boss.id),
  })),
)

/** A boss that falls comes back one level higher. */
export const bossLevels = rows(
  SociatyWarBossLevelTableData,
  warBosses.flatMap(({ id, info }) =>
    LEVELS.map(bossLevel => ({
      bossID: id,
      bossLevel,
      maxHP: HP_PER_LEVEL * bossLevel,
      fightBossIDSingle: warMonster(id),
      fightBossIDDouble: warMonster(id),
      boss_life: warBossPicture(id, 'life'),
      boss_death: warBossPicture(id, 'death'),
      boss_sleep: warBossPicture(id, 'sleep'),
      boss_skill: info,
      boss_name: bossName(id),
      finalReduce: armourAt(bossLevel),
    })),
  ),
)

/**
 * One monster serves all levels of a boss, for single and double fights alike. A change here is
 * felt at every level, whereas maxHP and finalReduce differ by level and belong in bossLevels.
 */
export const monsters = rows(
  CSVMonsterData,
  warBosses.map(({ id, skills }) => ({
    id: warMonster(id),
    monsterAvata: id,
    type: MonsterType.unionBoss,
    hp: HP_PER_LEVEL,
    lifeHpNum: LIFE_BAR,
    patrolRange: 100,
    isAnitStun: true,
    damage: 1,
    deadsound: SoundId.bossFalls,
    skillIdVec: skills,
    bossIcon: bossIcon(id),
    bossIconSmall: bossIcon(id),
  })),
)

/**
 * The drop and the scene below must name the same partner, so both read it from here. The index
 * needs at least three partners in the list; reordering them changes who can be won.
 */
const Partner = { id: partners[2].id, percent: 3 }

/**
 * Guild grades refer to this drop through the same PARTNER_DROP, so the chance is the same in
 * every grade.
 */
export const partnerDrop = drops([partnerChance(PARTNER_DROP, Partner.id, Partner.percent)])
export const partnerScene = rows(ItemCompanionDropSceneTableData, [
  { id: FightType.unionWarBoss, cond: [{ companionId: Partner.id }] },
])

/**
 * The order of SQUAD_IDS decides the team numbers, starting at 1.
 */
export const squads = rows(
  BattleArrayTableData,
  SQUAD_IDS.map((arrayID, at) => ({
    arrayID,
    fightType: FightType.unionWarBoss,
    teamId: at + 1,
    canDown: true,
  })),
)

/**
 * Each task asks for three more falls than the one before. A war has only three bosses, so the
 * later tasks count on bosses that return after falling: 15 means five falls of each, if spread
 * evenly.
 */
export const tasks = rows(SociatyWarTaskTableData, [
  { id: 1, condBossDeathNum: 3, prize: [coins(40), gold(1000)] },
  { id: 2, condBossDeathNum: 6, prize: [coins(60), diamonds(60)] },
  { id: 3, condBossDeathNum: 9, prize: [coins(80), item(chests.silver.id)] },
  { id: 4, condBossDeathNum: 12, prize: [coins(120), item(chests.golden.id)] },
  { id: 5, condBossDeathNum: 15, prize: [coins(200), item(chests.magic.id)] },
])

/**
 * This place and all behind it go down, however large the room is.
 */
const FIRST_RELEGATED = 4

/** Who goes up from the second grade from the top, or down from the top one, follows from their rankings. */
function changeAt(grade: number, roomRank: number): number {
  // Only the first of a room rises. From TopGrade.star on, even the first place falls through to
  // the test below and gets none, as rankings decide there.
  if (roomRank === 1 && grade < TopGrade.star) return GradeChange.up
  // The lowest grade has nothing beneath it, so its fifth place keeps the grade, while the fifth
  // place of grade 2 goes down. TopGrade.star can still lose its grade this way, TopGrade.king
  // cannot.
  return roomRank >= FIRST_RELEGATED && grade > 1 && grade < TopGrade.king
    ? GradeChange.down
    : GradeChange.none
}

/**
 * Every grade gets ROOM_SIZE rows, one for each place, so a larger room adds its prizes by itself.
 */
export const gradePrizes = rows(
  SociatyWarGradePrizeTableData,
  grades.flatMap((_, below) =>
    Array.from({ length: ROOM_SIZE }, (_, ahead) => {
      // The second factor falls from ROOM_SIZE + 1 for the first place to 2 for the last, so
      // nobody leaves with nothing. The last place of the lowest grade has 4 * 2 = 8, which is 40
      // coins, 16 diamonds and 800 gold.
      const worth = (4 + below) * (ROOM_SIZE + 1 - ahead)
      const prize = [coins(5 * worth), diamonds(2 * worth), gold(100 * worth)]
      return { grade: below + 1, roomRank: ahead + 1, prize, upType: changeAt(below + 1, ahead + 1) }
    }),
  ),
)

export const help = rows(ActivityCommonInfoTableData, [
  {
    id: WAR_RULES,
    activityInfo: [
      'txt_union_war_participate_time',
      'txt_union_war_participate_explain',
      'txt_union_war_king_union',
      'txt_union_war_reward_map',
    ],
    activityIconUrl: ruleSigns.war.map(sign => guildPicture('rule', sign)),
  },
])
