import type { WordKey } from './words'

// What the rows, the pictures and the server's rules of the ladder and both leagues follow from.

/** That a ladder victory brings. */
export const VICTORY_TROPHIES = 30

export const LEAGUE_COIN = 626001
/** The most trophies ever that open the gold league, and admit to its matches. */
export const GOLD_LEAGUE_TROPHIES = 700
export const COPY_ARENA_TROPHIES = 750
/** Points that a run of defeats costs in the gold league. */
export const DEFEATS_COST = 10
/** Matches of a king league end so long before its last midnight. */
export const SETTLE_HOURS = 2
/** So many of the world's best may buy the crown frame. */
export const FRAME_PLACES = 10
/** For the first three of a king league. It is in no bag: profiles show its picture. */
export const LEAGUE_MEDAL = 626002
/** Rows of `BanPickTableData` and `BattleArrayGroupByFightTypeTableData`. */
export const BAN_PICK = 826101
export const THREE_TEAMS = 826102
/** The array whose runes and gem the king league's own line-up wears. */
export const ALL_STAR_ARRAY = 826

export const LeagueMail = { goldRank: 826001, zoneRank: 826002, worldRank: 826003, left: 826004 } as const

/** The king league's tiers, lowest first. The last one counts its stars without end. */
export const tiers = [
  { name: 'kings_league_tier_1', colour: '#c9814a', sign: 'dagger' },
  { name: 'kings_league_tier_2', colour: '#a9b8d4', sign: 'shield' },
  { name: 'kings_league_tier_3', colour: '#ffb62e', sign: 'crossed-swords' },
  { name: 'kings_league_tier_4', colour: '#3fd0b9', sign: 'trident-emblem' },
  { name: 'kings_league_tier_5', colour: '#a35bf0', sign: 'dragon-face' },
  { name: 'kings_league_tier_6', colour: '#ff4d6d', sign: 'crown' },
] as const satisfies { name: WordKey; colour: string; sign: string }[]

/** The faces of the four leagues of a season, in their order. */
export const leagueFaces = [
  { sign: 'crown', colour: '#5b3fc0' },
  { sign: 'prohibited', colour: '#963770' },
  { sign: 'glowing-star', colour: '#17809a' },
  { sign: 'crossed-swords', colour: '#2a5fc4' },
] as const

export const tierBadge = (tier: number): string => `ui/icon/league/tier_${tier}.png`
export const leagueSign = (drawing: string): string => `ui/icon/league/${drawing}.png`
export const leagueGround = (sign: string): string => `ui/icon/league/ground_${sign}.png`
