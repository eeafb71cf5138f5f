import { Dispatcher } from '@/engine/Dispatcher'
import { MeControl } from '@/modules/me_data/MeControl'
import { MiniGameLevelTableDataUtils } from '@/modules/utils/pve'
import { all } from '@/modules/utils/shapes'
import { type MiniGameLevelTableData, MiniGameTableData } from '@/staticdata/minigames'
import { single } from '@/utils/single'

export type Level = MiniGameLevelTableData

const role = () => MeControl.getInstance().voRole

/** How far the player is in each mini-game. "REWARD" brings what the server has paid for a level. */
export class VoMiniGameControl extends Dispatcher<'REWARD'> {
  static readonly getInstance = single(() => new VoMiniGameControl())

  offeredGames(): MiniGameTableData[] {
    return all(MiniGameTableData).filter(
      ({ isOpen, condMaxScore }) => isOpen === 1 && role().maxScore > condMaxScore,
    )
  }

  levelsOf(gameID: number): readonly Level[] {
    return MiniGameLevelTableDataUtils.getGameLevelArray(gameID) ?? []
  }

  isReceived({ gameID, gameLeve }: Level): boolean {
    const game = role().miniGameData.miniGameDetailedData.getObj(gameID)
    return !!game?.miniGameLevelData.getObj(gameLeve)?.isReceive
  }

  isUnlocked({ condMaxScore }: Level): boolean {
    return role().maxScore >= condMaxScore
  }

  /** The first whose reward is still to be had. */
  getNextLevelData(gameID: number): Level | undefined {
    return this.levelsOf(gameID).find(level => !this.isReceived(level))
  }

  /** The highest level that is won; 0 for none. */
  getPassLevel(gameID: number): number {
    return this.levelsOf(gameID).findLast(level => this.isReceived(level))?.gameLeve ?? 0
  }
}
