import { onDemand } from '@/common/subloading/onDemand'
import { guarded } from '@/engine/report'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { guideHooks } from '@/modules/guide/guideHooks'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { PatrolShowBoxTableData } from '@/staticdata/minigames'
import { single } from '@/utils/single'
import { flyRewards } from './flyItem/flyRewards'
import type { OpenCompensateRewardInfoControl } from './OpenCompensateRewardInfoControl'

// The way to the reward pop-up for stores and handlers of replies. It needs no page, and loses nothing.

type Use = (popUp: OpenCompensateRewardInfoControl) => void

const withScript = onDemand(() => import('./OpenCompensateRewardInfoControl'), { lasts: true })
const role = single(() => perRole(() => ({ waiting: [] as Use[], wasUsed: false })))

/** Shows what a reply has brought. `then` runs when the player has seen it. */
export function showRewards(rewards: readonly Drop[], then?: () => void): void {
  const others = rewards.filter(({ dropType }) => dropType !== DropType.experience)
  withRewardPopUp(popUp => {
    if (then) popUp.whenSeen(then)
    // Patrol chests stay shut, and fly to where they are kept.
    const patrolChests = rewards.filter(({ dropID }) => PatrolShowBoxTableData.getData(dropID))
    if (patrolChests.length) popUp.whenSeen(() => flyRewards(patrolChests))
    // Beside other rewards, experience has a line of its own.
    if (others.length) for (const drop of rewards) if (!others.includes(drop)) popUp.addExp = drop.dropNum
    popUp.openCompensateRewardForT_Reward(others.length ? others : rewards)
  })
}

/** For its other entries. Every call is carried out, in turn; behind a loading screen it waits for home. */
export function withRewardPopUp(use: Use): void {
  role().waiting.push(use)
  role().wasUsed = true
  if (!mustWait()) checkNeedShow()
}

/** What was paid may come in the middle of a battle, whose board the pop-up would cover. */
function mustWait(): boolean {
  const { typeGameState } = GameStateControl.getInstance()
  const isFighting = typeGameState === GameState.battle && !guideHooks.isOver()
  return isFighting || typeGameState === GameState.loading
}

/** The first prize of a visit would else come late, and its ribbon later. */
export const fetchRewardPopUp = (): void =>
  withScript.whenIdle(script => script.OpenCompensateRewardInfoControl.getInstance())

/** Rewards are on their way to the pop-up. */
export const hasUnseenRewards = (): boolean => role().waiting.length > 0

/** Shows what has not been seen yet. */
export function checkNeedShow(): void {
  if (!role().wasUsed) return
  withScript(({ OpenCompensateRewardInfoControl }) => {
    const popUp = OpenCompensateRewardInfoControl.getInstance()
    for (const use of role().waiting.splice(0)) guarded('rewards', use, undefined, [popUp])
    popUp.checkNeedShow()
  })
}
