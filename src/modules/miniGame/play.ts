import { onDemand } from '@/common/subloading/onDemand'
import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import type { ForEach } from '@/utils/ForEach'
import { GameType } from './GameType'
import { type Level, VoMiniGameControl } from './vos/VoMiniGameControl'

interface Game {
  getInstance(): { startGame(level: Level): void }
}

/** Each game is a script of its own. */
const games: ForEach<typeof GameType, (use: (game: Game) => void) => void> = {
  [GameType.climbTheTower]: onDemand(
    async () => (await import('./climbTheTower/ClimbTheTowerMainControl')).ClimbTheTowerMainControl,
  ),
  [GameType.eliminate]: onDemand(
    async () => (await import('./eliminate/MiniGameEliminateControl')).MiniGameEliminateControl,
  ),
  [GameType.supperzzle]: onDemand(
    async () => (await import('./supperzzle/SupperzzleMainControl')).SupperzzleMainControl,
  ),
  [GameType.roll]: onDemand(
    async () => (await import('@/modules/game_roll/GameRollChooseControl')).GameRollChooseControl,
  ),
}

/** Starts a level, or says how many trophies it takes. */
export function play(level: Level): void {
  if (!VoMiniGameControl.getInstance().isUnlocked(level))
    hint(level.condMaxScore + word('miniGame_level_lock'))
  else games[level.gameID](game => game.getInstance().startGame(level))
}
