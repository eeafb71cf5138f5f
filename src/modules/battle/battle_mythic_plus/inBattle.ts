/*
 * Connects the mythic-plus panel to a running battle and names the extra files that such a battle
 * loads. plugIn fills shared hook tables: the cooperation HUD's block, mythicHud, the list of
 * reconnect callbacks and the end panel. The battle's rules then call mythicHud without knowing
 * the panel; its functions do nothing until they are replaced here. files asks VOPveControl for
 * the kind of battle, so that must be known before it is called.
 */
import { word } from '@/globals/word'
import { UI_ItemMythicPlusInfo } from '@/guicode/viewuicode/game_fight_coopertion'
import { VOMythicPlusControl } from '@/modules/game_mythic_plus/vos/VOMythicPlusControl'
import { TimeUtils } from '@/utils/TimeUtils'
import { FightType } from '../base/fightTypes'
import { Side } from '../base/kinds'
import { reconnectHooks } from '../base/net/reconnectHooks'
import { VOPveControl } from '../base/vos/VOPveControl'
import { coopHudHooks } from '../battle_pve/figth_ui/coopHudHooks'
import { BattleFiles } from '../loading/BattleFiles'
import { emblemOf } from '../public_ui/end_parts/ResultEmblems'
import { coopEndHooks } from '../public_ui/panel_pvp_end_cooperation/coopEndHooks'
import { PveMythicPlusUIControl } from './PveMythicPlusUIControl'
import { MythicClock } from './vos/MythicClock'
import { mythicHud } from './vos/mythicHud'

export function plugIn(): void {
  const panel = PveMythicPlusUIControl.getInstance()
  coopHudHooks.blocks[FightType.mythicPlus] = {
    view: UI_ItemMythicPlusInfo,
    hidesWaves: true,
    shown: (view: UI_ItemMythicPlusInfo) => panel.updateOnShow(view),
    hidden: () => panel.updateOnHide(),
  }
  mythicHud.updateTime = () => panel.updateTime()
  mythicHud.timeDeducted = seconds => panel.timeDeducted(seconds)
  mythicHud.updateTasks = () => panel.updateTasks()
  mythicHud.updateSkill = () => panel.updateSkill()
  mythicHud.sceneSkillReleased = id => panel.sceneSkillReleased(id)
  // This entry is appended while the other hooks are overwritten, so a second call of plugIn would
  // leave two of them in the list.
  reconnectHooks.restored.push(() => panel.updateData())
  coopEndHooks.endings[FightType.mythicPlus] = {
    emblem: ({ bWin }) => emblemOf(bWin),
    headline: ({ bWin }) =>
      bWin
        ? TimeUtils.formater(MythicClock.getInstance().m_mythicPlusDuration, 'mm:ss')
        : word('mythic_not_in_time'),
    opened() {
      const store = VOMythicPlusControl.getInstance()
      const { mythicKey, homeaway } = VOPveControl.getInstance().setup
      store.role.isAutoOpen = true
      // The key is the host's, who is told what has become of it.
      if (mythicKey && homeaway === Side.home) store.setKeyInfo(mythicKey.keyID, mythicKey.keyLevel)
    },
  }
}

export function files() {
  const wanted = new BattleFiles()
  // Both emblems are wanted because the result is still open while the battle loads.
  if (VOPveControl.getInstance().isMythicPlus())
    for (const won of [true, false]) wanted.addAssetBone(emblemOf(won))
  return wanted.list
}
