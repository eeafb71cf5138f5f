/*
 * Coaches the player with a small state machine. While idle, a wait runs down; then a look gathers
 * the board and the energy, and `chooseHint` names the next state, whose hint is shown on entry.
 * The hint stays until it can't be paid for or someone switches the helper back to idle. Since the
 * hints read their hero and level from `voHelper`, these must be set before `switchState` is
 * called.
 */
import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { Camp } from '../kinds'
import { PveTowerControl } from '../tower/PveTowerControl'
import { PveTowerMixUtils } from '../utils/PveTowerMixUtils'
import { VOPveControl } from '../vos/VOPveControl'
import { chooseHint } from './chooseHint'
import { HelperActionControl } from './HelperActionControl'
import { HelperState, VOHelper } from './VOHelper'

function ownPieces() {
  const towers = PveTowerControl.getInstance()
    .getTowerArrayByCamp(Camp.own)
    .map(tower => tower.voRole)
  return towers.map(tower => ({
    heroId: tower.mixData.heroId,
    level: tower.mixData.level,
    square: tower.m_voTowerPosition.index,
    isLoner: !towers.some(
      other => other.mixData === tower.mixData && PveTowerMixUtils.isWorthMixing(tower, other),
    ),
  }))
}

/** Waits while the player is idle, takes a look, and shows its hint until they act. It never acts itself. */
export class BOHelper {
  readonly voHelper = new VOHelper()
  stateType: number = HelperState.idle
  aiDuration = 0
  private wait = 0

  constructor(public active: boolean) {}

  switchState(state: number): void {
    const hints = HelperActionControl.getInstance()
    this.stateType = state
    if (state === HelperState.build) hints.randomTower(Camp.own)
    else if (state === HelperState.levelUp) hints.levelupTower(this.voHelper.levelUpHeroID)
    else if (state === HelperState.mix) this.showMerge()
    else {
      // Read anew on each return to idle, which also restarts a wait that was already running.
      this.wait = ConfigIntTableDataUtils.getBattleHelperInterval()
      this.voHelper.reset()
      hints.hide()
    }
  }

  refresh(elapsedMs: number): void {
    if (!this.active) return
    this.aiDuration += elapsedMs
    // While a hint shows, only its price is watched: the wait stands still and no new look is
    // taken.
    if (this.stateType !== HelperState.idle) {
      if (!this.canPay()) this.switchState(HelperState.idle)
      return
    }
    this.wait -= elapsedMs
    // The wait must fall below 0: with 1000 left and ticks of 250, the fourth brings it to 0 and
    // the fifth takes the look.
    if (this.wait < 0) this.look()
  }

  /** A rival or the automatic level-up may have taken the energy for what it advises. */
  private canPay(): boolean {
    const player = VOPveControl.getInstance().m_playerInfoMe
    if (this.stateType === HelperState.build) return player.sp >= player.random_sp_real
    if (this.stateType !== HelperState.levelUp) return true
    // A hero missing from the deck counts as costing 0.
    return player.sp >= (player.getBattleHeroByID(this.voHelper.levelUpHeroID)?.sp_cost ?? 0)
  }

  private look(): void {
    const player = VOPveControl.getInstance().m_playerInfoMe
    // When the choice is idle again, this starts another full wait.
    this.switchState(
      chooseHint(this.voHelper, {
        pieces: ownPieces(),
        sp: player.sp,
        summonPrice: player.random_sp_real,
        heroOf: heroId => player.m_heroList.find(({ heroID }) => heroID === heroId),
      }),
    )
  }

  private showMerge(): void {
    const { mixHeroID, mixLevel } = this.voHelper
    // The board is read afresh, and the first two pieces that match the chosen hero and level are
    // taken. With fewer than two, the helper goes back to idle.
    const [first, second] = ownPieces().filter(
      ({ heroId, level, isLoner }) => !isLoner && heroId === mixHeroID && level === mixLevel,
    )
    if (second) HelperActionControl.getInstance().mixTower(Camp.own, first.square, second.square)
    else this.switchState(HelperState.idle)
  }
}
