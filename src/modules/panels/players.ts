import {
  UI_ItemGender,
  UI_ItemHead,
  UI_ItemLv,
  type UI_ItemPlayerRank,
} from '@/guicode/viewuicode/basic_component'
import { openProfile } from '@/modules/gameRole/profileWays'
import type { Component } from '@/uikit/Component'
import type { TextField } from '@/uikit/TextField'
import type { Int64 } from '@/utils/Int64'
import { type Head, showHead } from './showHead'

/** A player, as most messages tell of one. */
export interface ShownPlayer extends Head {
  readonly nickName: string
  readonly roleID?: Int64
  readonly sex?: number
  readonly level?: number
  readonly sociatyName?: string
  /** Their profile opens without its buttons for friends. */
  readonly hidesButtons?: boolean
}

const MEDALS = ['first', 'second', 'third'] as const

/** The page of a controller with `rankPages`. Place 0: not ranked. */
export const rankPageOf = (place: number) => MEDALS[place - 1] ?? (place ? 'number' : 'not ranked')

/** For a `RankPlace`. */
export function showPlace(row: Pick<UI_ItemPlayerRank, 'c_rank' | 'm_txt_rank'>, place: number): void {
  row.c_rank.page = rankPageOf(place)
  row.m_txt_rank.text = place
}

/** 0 for men, 1 for women; whoever keeps it secret has no badge, and it takes no room. */
export function showGender(badge: UI_ItemGender, sex: number | undefined): void {
  badge.visible = sex === 0 || sex === 1
  badge.c_gender.selectedIndex = sex ?? 0
}

/** Fills whichever a row has of head, gender badge, level badge, "txt_name" and "txt_sociaty". */
export function showPlayer(row: Component, player: ShownPlayer): void {
  const { roleID, sex, level, nickName, sociatyName = '' } = player
  for (let at = 0; at < row.numChildren; at++) {
    const child = row.getChildAt(at)
    if (child instanceof UI_ItemHead) {
      showHead(child, player)
      child.setClick(row, () => roleID && openProfile({ ...player, roleID }, player.hidesButtons))
    } else if (child instanceof UI_ItemGender) {
      showGender(child, sex)
    } else if (child instanceof UI_ItemLv) {
      child.visible = !!level
      child.m_txt_lv.text = level
    }
  }
  write(row, 'txt_name', nickName)
  write(row, 'txt_sociaty', sociatyName)
  write(row, 'txt_sociatyName', sociatyName)
}

/** A guild's name beside that of a player. */
export const inBrackets = (guild: string | undefined): string => (guild ? `[${guild}]` : '')

type RankRow = Component & Pick<UI_ItemPlayerRank, 'c_rank' | 'c_self' | 'm_txt_rank' | 'm_txt_score'>

/** A row of a ranking. Place 0: not ranked. */
export function showRank<Row extends RankRow>(
  row: Row,
  player: ShownPlayer,
  place: number,
  score: number | string,
  isMe = false,
): void {
  showPlayer(row, player)
  showPlace(row, place)
  row.c_self.pageIf('me', isMe)
  row.m_txt_score.text = score
}

function write(row: Component, name: string, text: string): void {
  const field = row.getChild<TextField>(name)
  if (field) field.text = text
}
