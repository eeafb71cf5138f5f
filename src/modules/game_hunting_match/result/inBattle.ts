/*
 * Ties the hunt into a running battle: the info block, the countdown to the next wave, the end
 * screen and a file to load beforehand. While the block is shown, a loop redraws it from the
 * battle's live state. The start of a wave sets the countdown to zero, and the next pass of the
 * loop fills in the new wave's time.
 */
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { timer } from '@/engine/Timer'
import { UI_ItemHuntingRaceInfo } from '@/guicode/viewuicode/game_fight_coopertion'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import { PveWaveControl } from '@/modules/battle/base/PveWaveControl'
import { endScreens } from '@/modules/battle/base/seams/endScreens'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { type CoopBlock, coopHudHooks } from '@/modules/battle/battle_pve/figth_ui/coopHudHooks'
import { BattleFiles } from '@/modules/battle/loading/BattleFiles'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { BoneId } from '@/modules/bone/BoneId'
import { shareScreens } from '@/modules/platform_sdk/shareScreens'
import { HuntingMatchResultControl } from './HuntingMatchResultControl'
import { scoreSoFar } from './scoreSoFar'

/**
 * The time between two redraws of the block, in milliseconds.
 */
const LOOK_MS = 200

/** The seconds until the wave's last monster has come, and with that the next wave. */
function countToNextWave(): void {
  // The first entry of the last timeline gives the wave's length. With 30000 ms in all and 12400
  // passed, 17.6 is rounded up to 18 of 30 seconds. The countdown stays at 1 or more here, since 0
  // is sent only when a new wave begins. Without a length, nothing is updated.
  const waves = PveWaveControl.getInstance()
  const whole = waves.unit.timelines.at(-1)?.[0].time ?? 0
  if (whole)
    PvePlayControl.getInstance().updateHuntingRaceCD(
      Math.max(1, Math.ceil((whole - waves.m_timePassed) / 1000)),
      Math.ceil(whole / 1000),
    )
}

function draw(view: UI_ItemHuntingRaceInfo): void {
  // Health below zero is shown as 0.
  view.m_text_lives.text = Math.max(0, VOPveControl.getInstance().getPlayerInfoByCamp(Camp.own).hp)
  view.m_text_score.text = scoreSoFar()
  countToNextWave()
}

const block: CoopBlock<UI_ItemHuntingRaceInfo> = {
  view: UI_ItemHuntingRaceInfo,
  shown(view) {
    // Draws at once, as the loop is there for the later updates.
    draw(view)
    timer.loop(LOOK_MS, view, () => draw(view))
  },
  // The loop was registered with the view as its owner, so clearing by view ends it.
  hidden: view => timer.clearAll(view),
  // The last wave's countdown has run out; the next look begins the new one.
  waveBegan: wave => wave > 1 && PvePlayControl.getInstance().updateHuntingRaceCD(0),
}

export function files(): SubloadItem[] {
  const wanted = new BattleFiles()
  // The countdown animation is wanted in hunting races only.
  if (VOPveControl.getInstance().isHuntingRace()) wanted.addAssetBone(BoneId.countdownEnds)
  return wanted.list
}

export function plugIn(): void {
  coopHudHooks.blocks[FightType.huntingRace] = block
  // The same instance serves as end screen and as share screen.
  const screen = HuntingMatchResultControl.getInstance()
  endScreens[FightType.huntingRace] = () => screen.scene.showScene()
  shareScreens.huntEnd = screen
}
