import { timer } from '@/engine/Timer'
import { UI_ItemDuelPlayerInfo } from '@/guicode/viewuicode/game_fight_coopertion'
import { HuntingMatchResultControl } from '@/modules/game_hunting_match/result/HuntingMatchResultControl'
import { FightType } from '../base/fightTypes'
import { reconnectHooks } from '../base/net/reconnectHooks'
import { endScreens } from '../base/seams/endScreens'
import { hud } from '../base/seams/hud'
import { type CoopBlock, coopHudHooks } from '../battle_pve/figth_ui/coopHudHooks'
import { DuelPlayerBlock } from './DuelPlayerBlock'

let spirit: DuelPlayerBlock | undefined

const block: CoopBlock<UI_ItemDuelPlayerInfo> = {
  view: UI_ItemDuelPlayerInfo,
  shown(view) {
    spirit = new DuelPlayerBlock(view)
    // The round opens right after, and with it the spirit has its values.
    timer.atFrameEnd(spirit, spirit.updataDuelPlayer)
  },
  hidden() {
    spirit?.dispose()
    spirit = undefined
  },
  waveBegan: () => spirit?.updataDuelPlayer(),
}

export function plugIn(): void {
  coopHudHooks.blocks[FightType.duelMatch] = block
  hud.updataDuelPlayer = () => spirit?.updataDuelPlayer()
  reconnectHooks.restored.push(() => spirit?.updataDuelPlayer())
  hud.duelSkillReleased = row => spirit?.skillReleased(row)
  endScreens[FightType.duelMatch] = () => HuntingMatchResultControl.getInstance().scene.showScene()
}
