import type { PTCL_T_Role_Item_SkillInfo } from '@/modules/protocol/role'

// What the web service says of rank lists and of the hall of fame.

export interface RankRole {
  /** The whole id in digits, and the one that players see. */
  readonly id: string
  readonly roleid: number
  readonly nickname: string
  readonly level: number
  readonly sex: number
  readonly headid: number
  readonly headurl: string
  readonly headframeid: number
  readonly sociatyname: string
  readonly heros: readonly {
    readonly heroid: number
    readonly herolevel: number
    readonly heroskingroupid: number
    readonly itemheroattrtotallevel: number
    /** By skill id. */
    readonly itemheroskillinfo?: Readonly<Record<number, Partial<PTCL_T_Role_Item_SkillInfo>>>
  }[]
  readonly gems: readonly { readonly gemId: number; readonly gemLevel: number; readonly gemStar: number }[]
  /** By the part of the outfit. */
  readonly fashionshow: Readonly<Record<number, { readonly fashionshowid: number }>>
}

export interface RankGuild {
  readonly sociatyid: number
  readonly sociatyname: string
  readonly sociatyflag: number
  readonly presidentname: string
  readonly presidentsex: number
}

/** Of a player, a pair of them or a guild. */
export interface RankData {
  readonly score: number
  readonly realrank: number
  readonly role?: RankRole
  readonly coopRankDataArray?: readonly RankRole[]
  readonly sociaty?: RankGuild
  readonly power?: number
  /** The points in a gold league's list; `score` is the trophies there. */
  readonly goldenleaguescore?: number
}

export interface RankEntry {
  readonly rankID: number
  readonly rankData: RankData
}

export interface RankPage {
  readonly rankType: number
  readonly page: number
  /** 0 for an empty list. */
  readonly maxpage: number
  readonly ranklist: readonly RankEntry[]
  /** The place of the player or their guild; 0 when they have none. */
  readonly playerrank: number
  readonly playerdata?: RankData
  /** The player who has asked, with or without a place. */
  readonly self?: RankRole
  /** What they have reached, be it too little for a place. */
  readonly selfscore?: number
  /** For a player without a place: the last one on the list, who has to be beaten. */
  readonly lastplayerrank?: number
  readonly lastplayerdata?: RankData
}

export interface Hall {
  /** When its players were put there, in UTC seconds. */
  readonly time: number
  /** By their places. */
  readonly playerMap: Readonly<Record<number, RankData>>
}

/** By the type of the rank list that each was taken from. */
export type HallOfFame = Readonly<Record<string, Hall>>
