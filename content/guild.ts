import { Job } from '../src/modules/game_union/guildKinds'
import { theme } from './theme'

const { tints, quality } = theme

/** A flag's id is its place, from 1. */
export const flags = [
  ['lion', tints.red[1]],
  ['dragon-face', tints.purple[1]],
  ['eagle', tints.blue[1]],
  ['wolf', tints.navy[1]],
  ['crossed-swords', tints.gold[1]],
  ['fire', tints.navy[2]],
  ['four-leaf-clover', quality.orange],
  ['crown', tints.purple[2]],
  ['fox', tints.green[1]],
  ['high-voltage', tints.blue[2]],
  ['cherry-blossom', quality['sky blue']],
  ['castle', tints.green[2]],
] as const

/** Colour and sign of each grade, the lowest first. */
export const grades = [
  ['#c98a55', 'shield'],
  [quality.white, 'dagger'],
  [tints.gold[1], 'crossed-swords'],
  [quality.green, 'trident-emblem'],
  [quality['sky blue'], 'gem-stone'],
  [quality.purple, 'glowing-star'],
  [quality.red, 'crown'],
] as const

export const jobSigns = {
  [Job.member]: 'bust-in-silhouette',
  [Job.steward]: 'old-key',
  [Job.envoy]: 'scroll',
  [Job.vice]: 'military-medal',
  [Job.president]: 'crown',
} as const

/** The star under a flag changes its colour every other level. */
export const levelTints = ['grey', 'blue', 'purple', 'gold', 'red'] as const

export const guildPicture = (kind: string, id: number | string): string => `ui/guild/${kind}_${id}.png`

/** The guilds that every zone begins with. Their members are residents, the strongest in the first. */
export const residentGuilds = [
  {
    name: 'Lionheart',
    notice: 'All are welcome. Sign in every day!',
    flag: 1,
    level: 3,
    grade: 3,
    enterScore: 0,
  },
  {
    name: '星辰公会',
    notice: '每日签到，一起砍价，共赴盛宴。',
    flag: 2,
    level: 4,
    grade: 7,
    enterScore: 1500,
  },
  { name: 'Night Watch', notice: 'We hold the wall together.', flag: 4, level: 2, grade: 6, enterScore: 600 },
  { name: '桃花源', notice: '休闲养老，欢迎新人。', flag: 11, level: 1, grade: 1, enterScore: 0 },
] as const

/** Residents found these, one after the other, for players who find no place in those above. */
export const laterGuilds = [
  { name: 'Open Harbour', notice: 'New here? Drop anchor!', flag: 5 },
  { name: '青竹小筑', notice: '大门常开，有你更好。', flag: 7 },
  { name: 'Hearthfire', notice: 'A warm place for everybody.', flag: 6 },
  { name: '追风少年', notice: '一起变强，一起快乐。', flag: 10 },
  { name: 'Wild Clover', notice: 'Come as you are.', flag: 9 },
  { name: '云上之城', notice: '欢迎每一位朋友。', flag: 12 },
]

/** For a member who is removed while they are away. */
export const REMOVAL_MAIL = 831003

/** What stands on each kind of feast table. */
export const dishes = ['steaming-bowl', 'pot-of-food', 'birthday-cake'] as const

/** The feast value from which each tier of rewards begins, its sign, and what its guests are called. */
export const feastTiers = [
  [1, 'rice-ball', { ch: '小馋猫', en: 'Nibbler' }],
  [5000, 'dumpling', { ch: '品味者', en: 'Taster' }],
  [15_000, 'poultry-leg', { ch: '美食家', en: 'Gourmet' }],
  [30_000, 'lobster', { ch: '大胃王', en: 'Big eater' }],
  [60_000, 'crown', { ch: '宴会之王', en: 'Feast king' }],
] as const

export const feastTitle = (tier: number): string => `__wordDynamics/union/feast_${tier}.png`

export const ShopBox = { small: 631001, large: 631002, grand: 631003 } as const

/** What a member can do for the guild's medals, each time for so many. */
export const MEDALS_PER_DEED = 10
export const MedalWay = { signIn: 1, donation: 2, victory: 3, cooperation: 4 } as const
