import { SoundId } from '../../src/common/sound/SoundId'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { LIFE_CARD } from '../../src/modules/game_breaktrough/trialRules'
import { MYTHIC_RULES, PASS_SCORE } from '../../src/modules/game_mythic_plus/mythicRules'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { Enum_RANKLIST_TYPE } from '../../src/modules/protocol/data/enum/activity'
import { ActivityCommonInfoTableData } from '../../src/staticdata/activities'
import { CSVMythicPlusSummonBossInfo, CSVPveBattleData } from '../../src/staticdata/monsters'
import {
  MysticRealmExchangeGroupTableData,
  MysticRealmExchangeTableData,
  MysticRealmFightTableData,
  MysticRealmKeyTableData,
  MysticRealmLastWeekPrizeTableData,
  MysticRealmScoreTableData,
  MysticRealmSeasonTableData,
  PveCampaignTableData,
} from '../../src/staticdata/pve'
import { MonthCardPrivilegeTableData } from '../../src/staticdata/shop'
import {
  CSVMythicSkillEffectInfo,
  CSVPveBuffData,
  CSVPveBuffGroup,
  CSVSkillEffectTableData,
  CSVSkillTableData,
  SceneBuffDetailTableData,
  SceneBuffInfoTableData,
} from '../../src/staticdata/skills'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { stamina } from '../braveTrials'
import { type DropRule, drops } from '../drops'
import { Crate, RELIC_SHARD, WHETSTONE } from '../equipment'
import { Burst, Hit } from '../films'
import { Sign } from '../gear/entry'
import { keyWater } from '../grounds'
import { Mark, shownAs } from '../marks'
import { bossIcon } from '../monsters'
import {
  KEY_LEVELS,
  KEY_SHARD,
  KILL_DRAWINGS,
  keyGround,
  keyIcon,
  keys,
  MYTHIC_BOSS_HP,
  MYTHIC_COIN,
  MYTHIC_RULE_DRAWINGS,
  MythicBuff,
  MythicShot,
  mythicIcon,
  playerEffects,
  sceneSkills,
  strengthOfWave,
  tierOf,
  valueOfLevel,
  weekBuffs,
} from '../mythicPlus'
import { diamonds, gold } from '../prizes'
import { fixed, ofAttack } from '../roster/phrases'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { sharePicture } from '../shares'
import { products } from '../shop'
import { bosses } from '../skeletons/bosses'
import { upTo } from '../upTo'
import type { WordKey } from '../words'

const named = (name: string) => name as WordKey
const coins = (count: number) => item(MYTHIC_COIN, count)
const shards = (count: number) => item(KEY_SHARD, count)
const levels = upTo(KEY_LEVELS)

/** What a drop may bring, a line for each thing: "<item>x<count>,<chance>". */
function linesOf({ sure = [], pool = [] }: DropRule): string[] {
  const all = pool.reduce((sum, { weight }) => sum + weight, 0)
  const line = ({ dropID, dropNum }: Drop, share: number) =>
    `${dropID}x${dropNum},${Math.round(100 * share)}%`
  return [
    ...sure.map(drop => line(drop, 1)),
    ...pool.flatMap(({ gives, weight }) => (typeof gives === 'object' ? line(gives, weight / all) : [])),
  ]
}

// --- the season ---

const PASS_LEVELS = 20
const Product = { stage1: 858001, stage2: 858002, lifeCard: 858003 }

const passLevels = [0, ...upTo(PASS_LEVELS)].map(id => {
  const isGreat = id % 5 === 0
  return {
    id,
    score: 100 * id,
    freePrize: [isGreat ? shards(2) : id % 2 ? gold(400) : coins(20)],
    stage1Prize: [isGreat ? item(Crate.fine) : id % 2 ? diamonds(40) : item(WHETSTONE, 20)],
    stage2Prize: [isGreat ? item(Crate.suit) : id % 2 ? coins(60) : item(RELIC_SHARD, 30)],
  }
})

/** One entry for each thing. */
function allOf(track: 'stage1Prize' | 'stage2Prize'): Drop[] {
  const all = passLevels.flatMap(level => level[track])
  return [...new Set(all.map(({ dropID }) => dropID))].map(id =>
    item(
      id,
      all.reduce((sum, { dropID, dropNum }) => sum + (dropID === id ? dropNum : 0), 0),
    ),
  )
}

export const pass = rows(MysticRealmScoreTableData, passLevels)

/** It serves every season, whose dates are those of the ladder's. */
export const season = rows(MysticRealmSeasonTableData, [
  {
    id: 1,
    // On the season's last day there are no runs from this hour on.
    fightEndTime: 22,
    endTime: 1,
    randCost: [shards(1)],
    wishCost: [shards(3)],
    unlockCost: [shards(2)],
    fightCost: [stamina(10)],
    lifeCardDailyPrize: [stamina(20), coins(10)],
    lifeCardWeeklyPrize: [shards(5), diamonds(100)],
    weekBuff: weekBuffs.map(({ id }) => id),
    keyInitLevel: 1,
    seasonClearItem: [PASS_SCORE],
    recharge1: Product.stage1,
    recharge2: Product.stage2,
    vipRechargeID: Product.lifeCard,
    allAwardItem1: allOf('stage1Prize'),
    allAwardItem2: allOf('stage2Prize'),
    allAwardItemUp: [item(PASS_SCORE, 300), diamonds(300)],
  },
])

export const offers = products([
  { id: Product.stage1, money: 3000, name: 'mythic_pass_stage1', limitSeasonNum: 1 },
  { id: Product.stage2, money: 6800, name: 'mythic_pass_stage2', limitSeasonNum: 1 },
  { id: Product.lifeCard, money: 9800, name: 'mythic_card', limitMaxNum: 1 },
])

export const privileges = rows(MonthCardPrivilegeTableData, [
  {
    monthCardType: LIFE_CARD,
    mysticRealmWeeklyRefreshNum: 3,
    mysticRealmDailyPowerBuyNum: 1,
    mysticRealmPowerUpLimit: 50,
  },
])

export const rules = rows(ActivityCommonInfoTableData, [
  {
    id: MYTHIC_RULES,
    activityInfo: ['mythic_rule_key', 'mythic_rule_time', 'mythic_rule_teams', 'mythic_rule_treasure'],
    activityIconUrl: MYTHIC_RULE_DRAWINGS.map(mythicIcon),
  },
])

const wares = [
  { cost: 30, prize: shards(1), condWeekNum: 5 },
  { cost: 20, prize: gold(1000), condDayNum: 2 },
  { cost: 40, prize: item(WHETSTONE, 50), condDayNum: 2 },
  { cost: 60, prize: item(RELIC_SHARD, 50), condWeekNum: 5, condLevel: 2 },
  { cost: 80, prize: item(Crate.fine), condWeekNum: 2, condLevel: 4 },
  { cost: 200, prize: item(Crate.suit), condSeasonNum: 2, condLevel: 7 },
].map(({ cost, prize, ...limits }, at) => ({ id: at + 1, cost: [coins(cost)], prize: [prize], ...limits }))

export const exchanges = rows(MysticRealmExchangeTableData, wares)
export const shelves = rows(MysticRealmExchangeGroupTableData, [
  { id: 1, exchangeIDs: wares.map(({ id }) => id), costID: [MYTHIC_COIN] },
])

// --- keys ---

const RANKS = Enum_RANKLIST_TYPE.RANKLIST_TYPE_MYSTIC_REALM_KEY_BEGIN
const campaignOf = (key: number): number => 858500 + key

export const keyRows = rows(
  MysticRealmKeyTableData,
  keys.map(({ id }) => {
    const icon = levels.map(level => keyIcon(id, tierOf(level)))
    return {
      id,
      randWeight: 1,
      ranklist: RANKS + id,
      name: levels.map(() => named(`mythic_key_${id}`)),
      icon,
      icon_small: icon,
      icon_bg: levels.map(() => keyGround(id)),
      share_icon: levels.map(() => sharePicture('mythic')),
      share_title: 'mythic_share_title' as const,
    }
  }),
)

export const arrays = rows(
  BattleArrayTableData,
  keys.map(({ id }) => ({
    arrayID: 580 + id,
    fightType: FightType.mythicPlus,
    teamId: id,
    canDown: true,
  })),
)

export const battles = rows(
  CSVPveBattleData,
  keys.map(({ id }) => ({
    id: campaignOf(id),
    pveXmlId: `mythic_${id}`,
    mapTexture: keyWater(id),
    mapTiledName: 'keep.tmx',
  })),
)

export const campaigns = rows(
  PveCampaignTableData,
  keys.map(({ id }) => ({ id: campaignOf(id), pveDataID: campaignOf(id) })),
)

const crateOf = (level: number) => item(level < 4 ? Crate.plain : level < 8 ? Crate.fine : Crate.suit)

/** By level: for taking part, for being in time, for being quick, for the card; and the two weekly treasures. */
const dropsOf = (level: number) => {
  const id = 758500 + 10 * level
  const treasure = (times: number) => [
    { weight: 30, gives: crateOf(level) },
    { weight: 30, gives: diamonds(times * (20 + 10 * level)) },
    { weight: 40, gives: item(RELIC_SHARD, times * (10 + 5 * level)) },
  ]
  return {
    join: { id, sure: [item(PASS_SCORE, 20), gold(50 * level)] },
    timed: {
      id: id + 1,
      sure: [coins(10 + 5 * level), item(PASS_SCORE, 40 + 10 * level)],
      pool: [
        { weight: 25, gives: crateOf(level) },
        { weight: 35, gives: shards(1) },
        { weight: 40, gives: item(WHETSTONE, 5 + 5 * level) },
      ],
    },
    quick: { id: id + 2, sure: [coins(5 + 2 * level)] },
    card: { id: id + 3, sure: [coins(5 + level)] },
    ceil: { id: id + 4, sure: [coins(30 * level)], pool: treasure(1) },
    floor: { id: id + 5, sure: [coins(60 * level)], pool: treasure(2) },
  } satisfies Record<string, DropRule>
}

export const prizes = drops(levels.flatMap(level => Object.values(dropsOf(level))))

export const treasures = rows(
  MysticRealmLastWeekPrizeTableData,
  levels.map(id => {
    const { ceil, floor } = dropsOf(id)
    return {
      id,
      ceilPrize: ceil.id,
      floorPrize: floor.id,
      previewCeilAward: linesOf(ceil),
      previewFloorAward: linesOf(floor),
    }
  }),
)

/** By monster type, from 1. Without a summon the third boss comes late. */
const KILLS = [130, 10, 3]
/** The kills at which each player may summon the boss, and the wave that it is made for. */
const SUMMONS = [
  { num: 50, wave: 6 },
  { num: 110, wave: 11 },
]
const SKILL_TIMES = [45, 90, 120, 160]

const tipOf = ({ id, drawing }: { id: number; drawing: string }) => ({
  icon: mythicIcon(drawing),
  title: named(`mythic_skill_${id}`),
  desc: named(`mythic_skill_info_${id}`),
})

/** Whoever is in time has taken part too: the previews show the sum. */
const withMore = (drop: Drop, others: readonly Drop[]): Drop =>
  item(drop.dropID, drop.dropNum + (others.find(({ dropID }) => dropID === drop.dropID)?.dropNum ?? 0))

export const fights = rows(
  MysticRealmFightTableData,
  keys.flatMap(key =>
    levels.map(keyLevel => {
      const { join, timed, quick, card } = dropsOf(keyLevel)
      const shown = { ...timed, sure: timed.sure.map(drop => withMore(drop, join.sure)) }
      const skills = key.skills.slice(0, 2 + tierOf(keyLevel)).map(name => sceneSkills[name])
      const boss = bosses[key.boss].id
      return {
        key: key.id,
        keyLevel,
        // Battles have shown that beside an equal partner four fifths of the level's fight value are enough.
        needPower: 100 * Math.round(valueOfLevel(keyLevel) / 125),
        campaignFigthValue: valueOfLevel(keyLevel),
        campaignID: campaignOf(key.id),
        campaignName: named(`mythic_key_${key.id}`),
        task: KILLS.map((num, at) => ({
          num,
          monsterType: at + 1,
          taskName: named(`mythic_task_${at + 1}`),
        })),
        battleTask: SUMMONS.map(({ num }) => ({ num })),
        summonBoss: boss,
        sceneSkills: skills.map(({ id }, at) => ({ skillID: id, time: SKILL_TIMES[at] })),
        timeNeed1: settings.mythic_plus_time.value,
        timeNeed2: 135,
        joinReward: [join.id],
        task1Reward: [timed.id],
        task2Reward: [quick.id],
        lifeCardReward: card.id,
        assistReward: [shards(1)],
        levelAward: [...shown.sure, ...shown.pool.map(({ gives }) => gives)],
        rate: linesOf(shown).map(line => line.split(',')[1]),
        previewAward: linesOf(shown),
        taskInfo: KILL_DRAWINGS.map((drawing, at) => ({
          icon: mythicIcon(drawing),
          title: named(`mythic_task_${at + 1}`),
          desc: named(`mythic_task_info_${at + 1}`),
        })),
        monsterInfo: [
          {
            icon: mythicIcon(KILL_DRAWINGS[0]),
            title: 'mythic_monsters' as const,
            desc: named(`mythic_monsters_${key.id}`),
          },
          { icon: bossIcon(boss), title: 'mythic_boss' as const, desc: 'mythic_boss_info' as const },
        ],
        skillInfo: [...new Set(skills)].map(tipOf),
      }
    }),
  ),
)

export const summoned = rows(
  CSVMythicPlusSummonBossInfo,
  keys.flatMap(({ id: keyID }) =>
    levels.flatMap(keyLv =>
      SUMMONS.map(({ wave }, at) => ({
        keyID,
        keyLv,
        taskIndex: at + 1,
        maxHP: Math.round((MYTHIC_BOSS_HP * strengthOfWave(wave) * valueOfLevel(keyLv)) / valueOfLevel(1)),
        resistSpeed: 50,
      })),
    ),
  ),
)

// --- skills ---

const allEffects = [...playerEffects, ...Object.values(sceneSkills)]
const shot = { skillReleaseType: 1, isBullet: true, flyDuration: 0 }

export const skills = rows(CSVSkillTableData, [
  {
    id: settings.pve_mythic_plus_player_skill.value,
    cdTime: fixed(30_000),
    skillEffectVec: playerEffects.map(({ id }) => id),
  },
  ...Object.values(sceneSkills).map(({ id }) => ({ id, skillEffectVec: [id] })),
  { id: MythicShot.hail, ...shot, skillDamage: ofAttack(5), animationIdBoom: Hit.frost },
  {
    id: MythicShot.bolt,
    ...shot,
    skillDamage: ofAttack(60),
    animationIdBoom: Burst.explosion,
    hitSoundId: SoundId.boom,
  },
])

export const effects = rows(
  CSVSkillEffectTableData,
  allEffects.map(({ id, effect }) => ({ id, ...effect })),
)

const infoOf = (each: { id: number; drawing: string }) => {
  const { icon, title, desc } = tipOf(each)
  return { id: each.id, icon, name_word: title, info_word: desc }
}

export const effectInfos = rows(CSVMythicSkillEffectInfo, allEffects.map(infoOf))

const onMonsters = [
  { id: MythicBuff.hardened, type: BuffType.damageTaken, percent: -50, mark: Sign.warded },
  { id: MythicBuff.stampede, type: BuffType.monsterSpeed, percent: 60, mark: Mark.rage },
]

export const buffs = rows(
  CSVPveBuffData,
  onMonsters.map(({ id, type, percent }) => ({
    id,
    groupID: id,
    level: 1,
    type,
    propertySourceTower: fixed(percent),
    propertySourceFix: true,
    workTime: fixed(6000),
    workCount: 1,
    isRefreshOneLevel: true,
  })),
)

export const buffGroups = rows(
  CSVPveBuffGroup,
  onMonsters.map(({ id, mark }) => ({ id, maxNum: 1, animationIdVec: shownAs(mark) })),
)

export const weekly = rows(
  SceneBuffDetailTableData,
  weekBuffs.map(({ id, attribute }) => ({
    id,
    type: 1,
    heroid: -1,
    attributeVec: [attribute],
    isShow: true,
  })),
)

export const weeklyInfos = rows(
  SceneBuffInfoTableData,
  weekBuffs.map(buff => infoOf(buff)),
)
