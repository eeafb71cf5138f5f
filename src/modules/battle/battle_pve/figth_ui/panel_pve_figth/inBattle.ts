/*
 * Connects the trial battle's logic to its panels and lists the asset files those panels need.
 * `plugIn` replaces the empty functions of `trialHud`, so the battle can report to its panels
 * without importing them, and gives two fight types the same end screen. `files` answers for the
 * battle that is set up at the time of the call, and with an empty list for one that isn't
 * roguelike.
 */
import { filesOf } from '@/common/scene/filesOf'
import { UI_ViewGameFightPve } from '@/guicode/viewuicode/game_fight_pve'
import { FightType } from '@/modules/battle/base/fightTypes'
import { endScreens } from '@/modules/battle/base/seams/endScreens'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { BattleFiles } from '@/modules/battle/loading/BattleFiles'
import { emblemOf } from '@/modules/battle/public_ui/end_parts/ResultEmblems'
import { trialHud } from '../../vos/trialHud'
import { PveFightOverControl } from '../panel_pve_over/PveFightOverControl'
import { GameFightPveControl } from './GameFightPveControl'
import { PveSelectEquipControl } from './PveSelectEquipControl'

export function plugIn(): void {
  const panel = GameFightPveControl.getInstance()
  trialHud.showSecond = second => panel.showSecond(second)
  trialHud.updataExp = () => panel.updataExp()
  trialHud.updateDataEquip = () => panel.updateDataEquip()
  trialHud.flyTrophies = (x, y) => panel.flyTrophies(x, y)
  trialHud.offerChanged = () => PveSelectEquipControl.getInstance().offerChanged()
  for (const fightType of [FightType.braveTrials, FightType.chapterGate])
    endScreens[fightType] = () => PveFightOverControl.getInstance().scene.showScene()
}

export function files() {
  if (!VOPveControl.getInstance().isRoguelikeMod()) return []
  const wanted = new BattleFiles()
  // Either outcome can come, so the emblems of both are listed.
  for (const won of [true, false]) wanted.addAssetBone(emblemOf(won))
  return [...filesOf(UI_ViewGameFightPve), ...wanted.list]
}
