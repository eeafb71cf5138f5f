/*
 * Builds the lines of the result list and shows them. results serves a knockout that is decided,
 * contenders one that still runs; both give the same kind of line, which showLines turns into a
 * champion row or a titled row of positions.
 */
import { word } from '@/globals/word'
import { UI_ItemChampion, UI_ItemOthers } from '@/guicode/viewuicode/activity_match_guess'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { showContender, stageName } from './positions'
import type { VoMatchGuessData } from './vos/VoMatchGuessData'
import { Status, type VoMatchGuessPlayer } from './vos/VoMatchGuessPlayer'

const PER_LINE = 4
const LINE_HEIGHT = 148

/** A line without a title is the champion's. */
interface Line {
  readonly title?: string
  readonly positions: readonly VoMatchGuessPlayer[]
}

const positionsOf = (data: VoMatchGuessData, stage: number): VoMatchGuessPlayer[] =>
  data.groupsOf(stage).flatMap(({ groupVec }) => groupVec)

/** The champion, the runner-up, and the losers of each earlier stage. */
export function results(data: VoMatchGuessData): Line[] {
  // The map holds the stages in playing order, so reversed the final comes first.
  const [final, ...earlier] = [...data.m_stateMap.keys()].reverse()
  // The winner counts 1 and the rest 0, which moves the winner to the front. Without a winner the
  // order stays and the first position would pass for the champion, so the final has to be decided
  // before this is called.
  const [champion, ...others] = positionsOf(data, final).sort(
    (a, b) => +(b.status === Status.won) - +(a.status === Status.won),
  )
  return [
    { positions: [champion] },
    { title: word('guess_runner_up'), positions: others },
    ...earlier.map(stage => ({
      title: stageName(stage),
      positions: positionsOf(data, stage).filter(({ status }) => status === Status.lost),
    })),
  ]
}

/** Until there are results: who is still in, group by group. */
export function contenders(data: VoMatchGuessData, stage: number): Line[] {
  // Positions that nobody has taken yet are left out, as are the losers.
  const groups = data.groupsOf(stage)
  return groups.map(({ row, groupVec }) => {
    const group = groups.length > 1 ? ` · ${word('match_guessing_text_group_name', row.groupId)}` : ''
    return {
      title: word('guess_still_in') + group,
      positions: groupVec.filter(({ isTaken, status }) => isTaken && status !== Status.lost),
    }
  })
}

export function showLines(list: UIList<UI_ItemOthers>, lines: readonly Line[]): void {
  list.fillMixed(
    lines,
    ({ title }) => (title ? UI_ItemOthers : UI_ItemChampion).url,
    (row, { title = '', positions }) => {
      // Matches the choice of template above: a line without a title has the champion's row and
      // exactly one position to show.
      if (!(row instanceof UI_ItemOthers)) return showContender(row, positions[0])
      row.m_txt_title.text = title
      // The design height already holds one line of four. Five positions need two lines and add
      // 148; an empty line takes 148 off.
      row.height = row.designHeight + (Math.ceil(positions.length / PER_LINE) - 1) * LINE_HEIGHT
      row.m_list_others.fill(positions, showContender)
    },
  )
}
