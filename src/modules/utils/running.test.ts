/*
 * Checks lookups that combine static tables with the state of the running game: monster scripts,
 * awakened skills, guides, lent heroes, configuration values and guess payouts. Each test fills
 * the tables it needs through useTables, then, where the lookup asks the game, replaces members of
 * the shared game object with small fakes. Hooks silence and spy on the log and put the game's
 * members back afterwards. Several expectations read what an earlier call in the same test left
 * behind, so their order matters.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { PTCL_T_MatchRole } from '@/modules/protocol/match'
import { CSVGuidePlanTableData, CSVGuideTableData } from '@/staticdata/guide'
import { KingsLeagueHeroGroupTableData, KingsLeagueHeroTableData } from '@/staticdata/leagues'
import { CSVMonsterData, PveCampaignByScoreTableData } from '@/staticdata/monsters'
import { ConfigIntTableData } from '@/staticdata/player'
import { source } from '@/staticdata/table'
import { BattleHeroAwakenTableData } from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { item, rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { ConfigIntTableDataUtils } from './ConfigIntTableDataUtils'
import { ConfigIntUtilsControl } from './ConfigIntUtilsControl'
import { CSVGuideTableDataUtils } from './CSVGuideTableDataUtils'
import { type CurrentBattle, type CurrentMatch, type GameItem, type GuideLine, game } from './game'
import { KingsLeagueHeroUtils } from './leagues'
import { ActivityMatchGuessingTableDataUtils } from './matches'
import { PveCampaignByScoreTableDataUtils } from './PveCampaignByScoreTableDataUtils'
import { BattleHeroAwakenTableDataUtils } from './towers'

// Lookups whose answer depends on what goes on in the game.

const unplugged = { ...game, guide: { ...game.guide } }
beforeEach(() => {
  // Silences the log and lets tests count the errors; as the spy is made anew, each test counts
  // from zero.
  vi.spyOn(LogUtils, 'error').mockImplementation(() => {})
  vi.spyOn(LogUtils, 'info').mockImplementation(() => {})
})
afterEach(() => {
  vi.restoreAllMocks()
  // Tests overwrite members such as match, battle and ownItem; without this their fakes would
  // answer in later tests.
  Object.assign(game, unplugged)
  Object.assign(game.guide, unplugged.guide)
})

/**
 * Builds a fake match with only the members listed here. Fields in data override the defaults, as
 * they are spread last.
 */
function match(data: object, scores = [0, 0], activity = 0, quick = 0): CurrentMatch {
  return {
    getMatchData: () => ({ fightType: 1, fightPattern: 1, banpick: 0, arrayGroup: 0, ...data }),
    getActivityID: () => activity,
    getBattleFightIsQuicken: () => quick,
    // Sides count from 1, the scores array from 0.
    getRoleAbstract: side => ({ ...new PTCL_T_MatchRole(), score: scores[side - 1] }),
    getRewardBossData: () => ({ scriptID: 77 }),
  }
}

test('the monster script of a match', () => {
  const row = (campaignID: number, score: number, more = {}) => ({
    campaignID,
    score,
    mode: 1,
    scoreType: 1,
    typeVec: [1],
    ...more,
  })
  // The row for 2000 stands before the one for 1000, so the first expectation fails if the lookup
  // merely takes the first row above the score.
  useTables(
    rows(PveCampaignByScoreTableData, [
      row(2, 2000),
      row(1, 1000),
      row(3, 1000, { typeVec: [2], scoreType: 2 }),
      row(4, 2000, { typeVec: [2], scoreType: 2 }),
      row(5, 9000, { typeVec: [0] }),
      row(6, 500, { typeVec: [3], activityID: 8 }),
      row(7, 600, { typeVec: [3], activityID: 7 }),
      row(8, 9000, { typeVec: [15], paramIntVec: [76] }),
      row(9, 9000, { typeVec: [15], paramIntVec: [77] }),
      row(10, 9000, { typeVec: [12], paramIntVec: [2] }),
      row(11, 9000, { isQuicken: 1 }),
    ]),
  )
  const script = (...of: Parameters<typeof match>) => {
    // Stays plugged in after the call, so a later getCampaignTableData sees the match of the
    // latest script call.
    game.match = () => match(...of)
    return PveCampaignByScoreTableDataUtils.getCampaignID()
  }
  // A score of 900 takes the next row above it, 1000.
  expect(script({}, [900, 1500])).toBe(1)
  // The row must be strictly greater: 1000 passes over its equal and takes 2000.
  expect(script({}, [1000, 1500]), 'a score that equals the row').toBe(2)
  // These rows have scoreType 2, so 1500 counts instead of 900, and the row for 2000 follows.
  expect(script({ fightType: 2 }, [900, 1500]), 'by the higher score').toBe(4)
  // Has to come before the next lookup, which logs the one error counted below.
  expect(LogUtils.error).not.toHaveBeenCalled()
  // No row exceeds the score, so the highest one serves and an error is logged.
  expect(script({}, [2000, 2500]), 'above all rows').toBe(2)
  expect(LogUtils.error).toHaveBeenCalledOnce()
  // Falls back to the row whose typeVec holds 0.
  expect(script({ fightType: 9 }), 'a fight without rows').toBe(5)
  // Activity 7 picks its own row; without an activity the answer is row 6, with the lower score of
  // 500.
  expect([script({ fightType: 3 }, [0, 0], 7), script({ fightType: 3 })], 'by activity').toEqual([7, 6])
  // The fake match names boss script 77, which row 9 has in paramIntVec and row 8 has not.
  expect(script({ fightType: 15 }), 'by boss').toBe(9)
  // Row 10 has 2 in paramIntVec, matching this netMod.
  game.battle = () => ({ netMod: 2 }) as CurrentBattle
  expect(script({ fightType: 12 }), 'by connection').toBe(10)
  expect(script({}, [0, 0], 0, 1), 'quickened').toBe(11)
  expect(PveCampaignByScoreTableDataUtils.getCampaignTableData()?.campaignID).toBe(11)
  // All rows have mode 1, so pattern 5 finds none: the ID is 0 and the row undefined.
  expect(script({ fightPattern: 5 })).toBe(0)
  expect(PveCampaignByScoreTableDataUtils.getCampaignTableData()).toBeUndefined()
})

// Each case gives the battle modes, the quickened flag and the skills expected. An empty list and
// undefined differ: super skills are added to the first, making [90], while the second stays
// undefined.
test.each([
  [{ isBattleMod: true }, 0, [1]],
  [{ isBattleMod: true }, 1, [2]],
  [{ isBattleMod: true, isGodVsDemon: true }, 0, [2]],
  [{ isCooperationMod: true }, 0, [3]],
  [{ isCooperationMod: true, isUnionBoss: true }, 0, [4]],
  [{ isCooperationMod: true, isDuelMatchMod: true }, 0, [3]],
  [{ isRoguelikeMod: true }, 0, []],
  [{}, 0, undefined],
])('awakened skills in %j, quickened %d', (modes, quick, skills) => {
  useTables(
    rows(BattleHeroAwakenTableData, [
      {
        heroId: 5,
        battleSkillVec: [1],
        battleSpeedSkillVec: [2],
        cooprationSkillVec: [3],
        unionSkillVec: [4],
      },
    ]),
  )
  // Only camp 1 with hero 5 has a super skill, so the same row can show both outcomes.
  const superSkills = (camp: number, heroId: number) => (camp === 1 && heroId === 5 ? [90] : undefined)
  game.match = () => match({}, [0, 0], 0, quick)
  game.battle = () => ({ ...modes, superSkills }) as unknown as CurrentBattle
  const row = BattleHeroAwakenTableDataUtils.getDataByHeroIDAndTrainLevelAndMixLevel(5, 0, 0)
  const ofCamp = (camp?: number) => BattleHeroAwakenTableDataUtils.getSkillVectorByGameMod(row, camp)
  // Without a camp, or for camp 2, the row's skills come back as they are; for camp 1, 90 follows
  // them.
  expect([ofCamp(), ofCamp(2), ofCamp(1)]).toEqual([skills, skills, skills && [...skills, 90]])
})

test('guides follow the plan of the player, also of the next one', () => {
  const lines = { forced: [] as number[], free: [] as number[] }
  // A fake guide line that records the ids it is given in lines, where the test can inspect them.
  const line = (name: 'forced' | 'free'): GuideLine => ({
    getIds: ids => {
      lines[name] = [...ids]
    },
    getIsContain: id => lines[name].includes(id),
    getFirstGuideId: () => lines[name][0] ?? 0,
    // After the last id comes 0; an id that is not in the line leads to the first, as indexOf
    // gives -1.
    getNextGuideId: id => lines[name][lines[name].indexOf(id) + 1] ?? 0,
    resetFinishedIds: () => {},
  })
  const step = (id: number, guideid: number, subid: number, more = {}) => ({ id, guideid, subid, ...more })
  // Kept to show at the end that a change of plan leaves the table source as it was.
  const control = useTables(
    rows(CSVGuidePlanTableData, [
      { id: 1, guideTableData: 'CSVGuideTableData' },
      { id: 2, guideTableData: 'CSVMonsterData' },
    ]),
    rows(CSVGuideTableData, [
      step(1, 12, 3, { isForce: 1, sortIndex: 2 }),
      step(2, 12, 1, { isForce: 1, sortIndex: 2 }),
      step(3, 11, 1, { isForce: 1, sortIndex: 1 }),
      step(4, 20, 1, { sortIndex: 3 }),
      step(5, 21, 1, { sortIndex: 4, connectid: 6 }),
      step(6, 1000, 1),
      step(7, 40, 1, { isForce: 1, sortIndex: 9, guideType: 39 }),
    ]),
    rows(CSVMonsterData, [{ id: 1 }]),
  )
  Object.assign(game.guide, {
    forced: line('forced'),
    free: line('free'),
    connected: (id: number) => id * 100,
  })
  game.guidePlanID = () => 1
  // Guide 11 has the lowest sortIndex of the forced ones. This call also fills both lines, so it
  // must precede the next check.
  expect(CSVGuideTableDataUtils.getRealGuideId(0)).toBe(11)
  // Sorted by sortIndex, with guide 12 listed once despite its two steps; guide 1000 is in neither
  // line.
  expect(lines).toEqual({ forced: [11, 12, 40], free: [20, 21] })
  // 1203 stands for guide 12, step 3.
  expect(CSVGuideTableDataUtils.getRealGuideId(1203)).toBe(12)
  // Steps come sorted by subid, though the table has 3 before 1.
  expect(CSVGuideTableDataUtils.getGuideTableDatas(12)?.map(row => row.subid)).toEqual([1, 3])
  // The method is passed detached, so it must work without this. A free guide gives 0; the unknown
  // 99 gives 1, like a forced one.
  expect([12, 21, 99].map(CSVGuideTableDataUtils.getTypeGuideLineByGuideId)).toEqual([1, 0, 1])
  expect([game.guide.endGuideId, game.guide.allDone]).toEqual([40, false])
  // Without a forced line the lookup turns to the free guides.
  game.guide.forced = undefined
  // 2001 is guide 20, step 1. Next in line is 21, whose connectid 6 the fake connected turns into
  // 600.
  expect(CSVGuideTableDataUtils.getRealGuideId(0, 2001), 'a free guide that is done leads on').toBe(600)

  game.guidePlanID = () => 2
  // Plan 2 names the monster table as its guide table, and no guide 12 is found there.
  expect(CSVGuideTableDataUtils.getGuideTableDatas(12)).toBeUndefined()
  expect(source.from).toBe(control)
})

test('the king league lends heroes that the player lacks', () => {
  useTables(
    rows(KingsLeagueHeroGroupTableData, [{ group: 1, limitHero: [5, 6, 7] }]),
    rows(KingsLeagueHeroTableData, [
      { heroid: 5, level: 9 },
      { heroid: 6, level: 9, heroSkinGroupID: 2 },
    ]),
  )
  const hero = (id: number, level = 1) => ({ baseData: { id, type: 2 }, serverData: { level } }) as GameItem
  const own = hero(5, 3)
  Object.assign(game, { ownItem: (id: number) => (id === 5 ? own : undefined), makeItem: hero })
  // Hero 7 is in the group but has no league row, so it is left out and more stays empty.
  const [first, second, ...more] = KingsLeagueHeroUtils.getActiveHeroArray(1)
  // The player's own hero 5 keeps level 3 instead of the league's 9.
  expect([first, first.serverData.level, more]).toEqual([own, 3, []])
  // Hero 6 is lacking, so it is made with the level and skin group of its league row.
  expect([second.serverData.level, second.m_heroSkinGroupId]).toEqual([9, 2])
})

test('configuration values are read as the caller wants them', () => {
  const value = (name: string, text: string) => ({ name, value: text })
  useTables(
    rows(ConfigIntTableData, [
      value('battle_sp_init', '12px'),
      value('battle_crit_init', '1.5'),
      value('createRole_headID', ''),
      value('item_id_gold', '0x10'),
      value('open_blindbox_cost', '1,20,100|2,16,5'),
    ]),
  )
  const config = ConfigIntUtilsControl.getInstance()
  // Decimals survive despite the Int in the name, an empty text is 0, and hexadecimal is not a
  // number.
  expect([
    config.getConfigIntByName('battle_crit_init'),
    config.getConfigIntByName('createRole_headID'),
    config.getConfigIntByName('item_id_gold'),
  ]).toEqual([1.5, 0, Number.NaN])
  // The same text 12px read in two ways: the general reader refuses it, the one for the starting
  // SP takes the leading digits.
  expect([config.getConfigIntByName('battle_sp_init'), ConfigIntTableDataUtils.getBattleInitSPNum()]).toEqual(
    [Number.NaN, 12],
  )
  // A bar parts the items, and commas part type, ID and amount: 2,16,5 is 5 of ID 16 with type 2.
  expect(config.getConfigVecDropItemByName('open_blindbox_cost')).toMatchObject([
    item(20, 100),
    { ...item(16, 5), dropType: 2 },
  ])
  // Unreadable values give NaN without an error; only the missing name below logs, once for each
  // of its two reads.
  expect(LogUtils.error).not.toHaveBeenCalled()
  expect([config.getConfigByName('pve_waittime'), config.getConfigIntByName('pve_waittime')]).toEqual([
    '',
    -1,
  ])
  expect(LogUtils.error).toHaveBeenCalledTimes(2)
})

test('what a guess pays', () => {
  const values = { win_per_x: 100, win_per_y: 10, lose_per_x: 20, lose_per_y: 10 }
  const written = Object.entries(values).map(([name, value]) => ({
    name: `match_guessing_${name}`,
    value: String(value),
  }))
  useTables(rows(ConfigIntTableData, written))
  const pays = ActivityMatchGuessingTableDataUtils.getGuessEndValue
  // A win on 50 pays 65, stake included; a loss still returns 25. Half of 5 would be 2.5, and the
  // expected 3 shows that it is rounded up.
  expect([pays(1, 300, 50), pays(0, 200, 50), pays(0, 200, 5), pays(0, 0, 4)]).toEqual([65, 25, 3, 2])
})
