import { FightType } from '../src/modules/battle/base/fightTypes'
import { ItemId } from '../src/modules/item_datas/itemKinds'
import { DAILY_POINTS, FRIEND_BATTLES, TaskType } from '../src/modules/task/taskKinds'
import { allHeroes } from './heroes'
import type { TaskDrawing, TaskRule } from './tasks'

/** Whoever is sent to a versus battle may also play it against a friend. */
const versus = { fightType: [FightType.ladder, FightType.roomDuel] }
/** Battles that players know as co-op: the usual ones, and those of its event. */
export const COOP_BATTLES: readonly number[] = [FightType.cooperation, FightType.cooperationActivity]
const together = { fightType: COOP_BATTLES }

/** Battles against friends are arranged in the menu of rooms. */
const toRooms = { type: TaskType.chosenBattles, finishParam1: FRIEND_BATTLES } as const

/**
 * What tasks ask for, wherever they stand: the deed, its words and the way to it. A task spreads its goal and adds the
 * rest: `{ ...goals.win, id, finishCount: 3, prize }`.
 */
export const goals = {
  /** On so many days. */
  come: { counts: { deed: 'came' }, info: 'task_aim_come' },
  /** Today. */
  visit: { counts: { deed: 'came' }, info: 'task_aim_visit' },
  fight: { counts: { deed: 'fought' }, info: 'task_aim_fight', type: TaskType.battles },
  /** Among others that don't begin anew each day. */
  fightToday: { counts: { deed: 'fought' }, info: 'task_aim_fightToday', type: TaskType.battles },
  /** Battles of any kind. */
  winAny: { counts: { deed: 'won' }, info: 'task_aim_winAny', type: TaskType.battles },
  /** Versus battles. */
  win: { counts: { deed: 'won', where: versus }, info: 'task_aim_win', type: TaskType.battles },
  league: { counts: { deed: 'won', where: { fightType: FightType.goldLeague } }, info: 'task_aim_league' },
  cooperate: {
    counts: { deed: 'fought', where: together },
    info: 'task_aim_cooperate',
    type: TaskType.cooperation,
  },
  wave: {
    counts: { deed: 'reachedWave', where: together },
    info: 'task_aim_wave',
    type: TaskType.cooperation,
  },
  duel: {
    counts: { deed: 'fought', where: { fightType: FightType.roomDuel } },
    info: 'task_aim_duel',
    ...toRooms,
  },
  summon: { counts: { deed: 'summoned' }, info: 'task_aim_summon', type: TaskType.battles },
  merge: { counts: { deed: 'merged' }, info: 'task_aim_merge', type: TaskType.battles },
  kill: { counts: { deed: 'killed' }, info: 'task_aim_kill', type: TaskType.battles },
  score: { counts: { deed: 'reachedScore' }, info: 'task_aim_score', type: TaskType.battles },
  level: { counts: { deed: 'reachedLevel' }, info: 'task_aim_level' },
  raise: { counts: { deed: 'raisedHero' }, info: 'task_aim_raise', type: TaskType.heroes },
  collect: {
    counts: { deed: 'gained', where: { item: allHeroes.map(({ id }) => id) } },
    info: 'task_aim_collect',
    type: TaskType.chests,
  },
  open: { counts: { deed: 'openedChest' }, info: 'task_aim_open', type: TaskType.chests },
  buy: { counts: { deed: 'bought' }, info: 'task_aim_buy' },
  earn: {
    counts: { deed: 'gained', where: { item: ItemId.gold } },
    info: 'task_aim_earn',
    type: TaskType.gold,
  },
  spendGold: { counts: { deed: 'spent', where: { item: ItemId.gold } }, info: 'task_aim_spendGold' },
  spendDiamonds: {
    counts: { deed: 'spent', where: { item: ItemId.diamond } },
    info: 'task_aim_spendDiamonds',
  },
  signIn: { counts: { deed: 'signedIn' }, info: 'task_aim_signIn', type: TaskType.signIn },
  chat: { counts: { deed: 'chatted' }, info: 'task_aim_chat', type: TaskType.chat },
  donate: { counts: { deed: 'donated' }, info: 'task_aim_donate', type: TaskType.donation },
  /** By the daily tasks. */
  beActive: {
    counts: { deed: 'gained', where: { item: DAILY_POINTS } },
    info: 'task_aim_activity',
    type: TaskType.dailyTasks,
  },
  inlay: { counts: 'client', info: 'task_aim_inlay' },
  inlayFine: { counts: 'client', info: 'task_aim_inlayFine' },
} as const satisfies Record<string, Pick<TaskRule, 'counts' | 'info' | 'type' | 'finishParam1'>>

export type GoalName = keyof typeof goals

/** Their icons in lists that show some. Such tasks also have a title of their own, "task_title_" and the goal's name. */
export const goalDrawings = {
  come: 'calendar',
  fight: 'crossed-swords',
  win: 'trophy',
  league: 'sports-medal',
  score: 'crown',
  kill: 'ogre',
  cooperate: 'handshake',
  wave: 'water-wave',
  summon: 'magic-wand',
  merge: 'sparkles',
  raise: 'flexed-biceps',
  inlay: 'gem-stone',
  inlayFine: 'gem-stone',
  level: 'star',
  earn: 'coin',
  spendGold: 'coin',
  spendDiamonds: 'gem-stone',
  open: 'wrapped-gift',
  buy: 'shopping-cart',
} as const satisfies Partial<Record<GoalName, TaskDrawing>>

export type DrawnGoal = keyof typeof goalDrawings
