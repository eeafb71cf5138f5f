/*
 * Turns positions and groups into texts and view contents for the pages and the dialog. The
 * functions keep nothing themselves; what goes beyond a single position, such as the fans of its
 * whole group, they read from the store.
 */
import { word } from '@/globals/word'
import type { UI_ItemRoleFigure, UI_ProgressCommon } from '@/guicode/viewuicode/basic_component'
import { curShowEquipmentByHashMap, dress } from '@/modules/game_role_closet/dress'
import { inBrackets, showPlayer } from '@/modules/panels/players'
import type { Component } from '@/uikit/Component'
import { StringUtils } from '@/utils/StringUtils'
import { VoActivityMatchGuessControl } from './vos/VoActivityMatchGuessControl'
import type { VoMatchGuessGroupData } from './vos/VoMatchGuessGroupData'
import type { VoMatchGuessPlayer } from './vos/VoMatchGuessPlayer'

// How the pages show positions and groups.

export const fansText = ({ hot }: VoMatchGuessPlayer): string =>
  StringUtils.simplifyNumber(hot) + word('match_guessing_text_hot')

/**
 * The number becomes part of the text key, so each stage in the table needs a text: stage 3 reads
 * match_guessing_text_state3.
 */
export const stageName = (stage: number): string => word(`match_guessing_text_state${stage}`)

export function groupName({ row }: VoMatchGuessGroupData): string {
  // Needs the server's data to have come. The group is named only where its stage has several.
  const hasOthers = VoActivityMatchGuessControl.getInstance().serverdata!.groupsOf(row.state).length > 1
  const group = hasOthers ? ` · ${word('match_guessing_text_group_name', row.groupId)}` : ''
  return stageName(row.state) + group
}

export function showContender(view: Component, { player }: VoMatchGuessPlayer): void {
  const { sociatyName, fashionShow } = player
  // Works on a copy: brackets written into the player itself would pile up with each redraw.
  showPlayer(view, { ...player, sociatyName: inBrackets(sociatyName) })
  const figure = view.getChild<UI_ItemRoleFigure>('item_role')
  if (figure) dress(figure, curShowEquipmentByHashMap(fashionShow.getObj(0), player.sex))
}

/** A position's fans among all of its group. */
export function showShare(bar: UI_ProgressCommon, position: VoMatchGuessPlayer): void {
  // With 300 fans of 1200 in the group the bar stands at a quarter.
  bar.max = VoActivityMatchGuessControl.getInstance().getTotalHotByPosId(position.posID)
  bar.value = position.hot
  bar.title = fansText(position)
}
