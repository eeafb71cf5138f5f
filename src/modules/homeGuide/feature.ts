import { FightType } from '@/modules/battle/base/fightTypes'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { MeControl } from '@/modules/me_data/MeControl'
import { SubloadingOpeningShow } from '@/modules/openingShow/SubloadingOpeningShow'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { HomeGuideControl } from './HomeGuideControl'
import { SubloadingHomeGuide } from './SubloadingHomeGuide'
import { VOGuideLevelControl } from './vos/VOGuideLevelControl'

export function plugIn(): void {
  const levels = VOGuideLevelControl.getInstance()
  const me = MeControl.getInstance()
  const row = () => levels.getCurrentVoGuideLevel()?.tableData

  GameStateControl.getInstance().add(GameState.homeGuide, HomeGuideControl.getInstance())
  me.on('RESORCE_CHANGE', levels, levels.updateGuideLevelData)
  me.on('ROLE_SYNCED', levels, levels.applyDebugStates)
  game.guide.level = () => row()?.id ?? 0
  game.guide.levelGuide = () => row()?.guideID ?? 0

  SubloadingHome.guideBatch = () => {
    levels.updateGuideLevelData()
    if (levels.isFirstGuideLevel() && !game.clientData(ClientSlot.storySeen))
      return new SubloadingOpeningShow()
    return levels.isGuideLevelFinish() ? undefined : new SubloadingHomeGuide()
  }
  matchHooks.setup[FightType.guide] = () => {
    const level = row()
    if (!level) return {}
    const extraHeroes = level.heroExtList.map(heroID => ({ heroID, level: 1 }))
    return { guide: { isFirstLevel: levels.isFirstGuideLevel(), bossTime: level.bossTime, extraHeroes } }
  }
}
