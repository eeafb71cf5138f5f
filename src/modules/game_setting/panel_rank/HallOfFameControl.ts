/*
 * Draws the hall named by `chosen`, with data from a store that is asked at each showing and
 * watched for changes. The arrow buttons ask for nothing: they move `chosen` among the halls that
 * have already come, and redraw. Drawing also marks the halls as seen, which puts out the red
 * point.
 */
import { word } from '@/globals/word'
import type { UI_ItemHallOfFame } from '@/guicode/viewuicode/game_setting'
import { PartControl } from '@/modules/panels/PartControl'
import { showPlayer, showRank } from '@/modules/panels/players'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { placeAmong } from '@/utils/placeAmong'
import { isMe, rankedPlayer } from './rankedPlayer'
import { HallOfFameRequestControl } from './vos/HallOfFameRequestControl'

/** The third tab of the rank lists: of each hall the first three on a podium, and the others below. */
export class HallOfFameControl extends PartControl<UI_ItemHallOfFame> {
  private readonly store = HallOfFameRequestControl.getInstance()
  /** The rank list whose best are shown. */
  chosen = 0

  override initOnceWhenOnShow(): void {
    this.view.m_btn_left.onClick(this, () => this.turn(-1))
    this.view.m_btn_right.onClick(this, () => this.turn(1))
  }

  override updateOnShow(): void {
    this.watch(this.store, 'HALL_CHANGE')
    this.store.requestHallOfFameRankData()
  }

  protected override draw(): void {
    const { view, store } = this
    const hall = store.serverData[this.chosen]
    // Entries without a role are dropped before anything is counted, so they take neither a step
    // of the podium nor a place in the ranking.
    const players = Object.values(hall?.playerMap ?? {}).flatMap(({ role, ...rest }) =>
      role ? { role, ...rest } : [],
    )
    const scores = players.map(player => player.score)
    const placeOf = (score: number): number => placeAmong(scores, score)
    const iconOf = (score: number): string =>
      this.chosen === Enum_RANKLIST_TYPE.RANKLIST_TYPE_BATTLE ? RoleScoreTableDataUtils.getIcon(score) : ''
    view.c_null_state.pageIf('players', hall)
    // Waiting is tested first. After that, an empty hall is told apart from one that could not be
    // loaded.
    view.m_txt_null.text = word(
      store.isWaiting ? 'list_loading' : store.isKnown ? 'rank_empty' : 'rank_not_loaded',
    )
    view.m_txt_type.text = hall ? word(`rank_hall_${this.chosen}`) : ''
    for (const [at, step] of [view.m_item_first, view.m_item_second, view.m_item_third].entries()) {
      // The number on a step follows from the score, not from the position. Pages of `c_rank`
      // count from 0, so place 1 is page 0. A step without a player keeps its own number.
      step.c_rank.selectedIndex = players[at] ? placeOf(players[at].score) - 1 : at
      step.c_null.pageIf('player', players[at])
      if (!players[at]) continue
      showPlayer(step, rankedPlayer(players[at].role))
      step.c_has_sociaty.pageIf('guild', players[at].role.sociatyname)
      step.m_loader_level.url = iconOf(players[at].score)
      step.m_txt_score.text = players[at].score
    }
    // Goes on with the fourth player, but places are still worked out among all scores.
    view.m_list_player.fill(players.slice(3), (row, { role, score }) => {
      showRank(row, rankedPlayer(role), placeOf(score), score, isMe(role))
      row.m_icon.url = iconOf(score)
    })
    // If there was news, this sends 'HALL_CHANGE', which the panel itself watches. That doesn't go
    // round in circles, as `markSeen` does nothing once the newest time is stored.
    store.markSeen()
  }

  private turn(by: number): void {
    const types = Object.keys(this.store.serverData).map(Number)
    // Goes round at both ends. With three halls, left from the first gives -1 % 3 = -1, and
    // `at(-1)` is the last; right from the last gives 3 % 3 = 0, the first. Without halls nothing
    // is found and `chosen` stays.
    this.chosen = types.at((types.indexOf(this.chosen) + by) % types.length) ?? this.chosen
    this.view.m_list_player.scrollPane?.scrollToTop()
    this.redraw()
  }
}
