import { word } from '@/globals/word'
import type { UI_ItemPlayerRank, UI_ItemTopRank } from '@/guicode/viewuicode/basic_component'
import { dress, type Outfit } from '@/modules/game_role_closet/dress'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { inBrackets, type ShownPlayer, showPlayer, showRank } from '@/modules/panels/players'
import { factIcon } from '@/modules/playassemble/factIcons'
import { placeAmong } from '@/utils/placeAmong'

export interface Ranked {
  readonly player: ShownPlayer
  readonly score: number
  /** Shows the player's figure in place of their head. */
  readonly outfit?: Outfit
  /** Stands beside the score; usually a star. */
  readonly badge?: string
  readonly bestStreak?: number
}

type Podium = Record<'m_item_first' | 'm_item_second' | 'm_item_third', UI_ItemTopRank>

/**
 * The first three of a list, absent while it is on its way; the places that nobody has stay open. Equal scores wear the same
 * medal, and stand equally high.
 */
export function showPodium(view: Podium, list: readonly Ranked[] | undefined): void {
  const ranked = list ?? []
  const scores = ranked.map(each => each.score)
  const { m_item_first: highest } = view
  for (const [at, item] of [highest, view.m_item_second, view.m_item_third].entries()) {
    const lower = ranked[at] ? placeAmong(scores, scores[at]) - 1 : at
    const step = Number(highest.data) * lower
    item.c_rank.selectedIndex = lower
    item.y = highest.y + step
    item.height = highest.height - step
    item.c_null.page = ranked[at] ? 'player' : list ? 'nobody yet' : 'not known yet'
    if (!ranked[at]) continue
    const { player, score, outfit, bestStreak, badge = factIcon('score') } = ranked[at]
    showPlayer(item, { ...player, sociatyName: inBrackets(player.sociatyName) })
    item.c_look.pageIf('figure', outfit)
    dress(item.m_item_role, outfit)
    item.c_has_sociaty.pageIf('guild', player.sociatyName)
    item.c_series_win.pageIf('shown', bestStreak)
    item.m_txt_series_win.text = word('league_streak', bestStreak ?? 0)
    item.m_loader_level.url = badge
    item.m_txt_score.text = score
  }
}

/** League points are no trophies, and wear the podium's star. */
export const showLeagueRank: typeof showRank<UI_ItemPlayerRank> = (row, ...standing) => {
  showRank(row, ...standing)
  row.m_icon.url = factIcon('score')
}

/** The player, for their own row of a ranking. */
export function ownPlayer(): ShownPlayer {
  const me = MeControl.getInstance()
  const { playName: nickName, level, sex, headFrameID } = me.voRole
  const { sociatyName } = VOUnionControl.getInstance().sociatySynData
  return { nickName, sociatyName, level, sex, headFrameID, ...me.head }
}
