/*
 * Keeps a second account of each camp's energy beside the battle's own and tells where the two
 * part. It replaces a method on each of two shared controls: one sees the changes of energy, the
 * other the effects that are handed out, whose check and refresh then leave word of who is acting.
 * A change is thus laid to the innermost effect at work, and unexplained compares the account with
 * the real energy.
 */
import { CAMPS, SpReason } from '../../../src/modules/battle/base/kinds'
import { PveActionControl } from '../../../src/modules/battle/base/PveActionControl'
import type { AbsSkillEffect } from '../../../src/modules/battle/base/skilleffect/AbsSkillEffect'
import { PveSkillEffectControl } from '../../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { VOPveControl } from '../../../src/modules/battle/base/vos/VOPveControl'

/** What every battle pays. Whatever else gives energy is an effect that says so. */
const USUAL: readonly number[] = [
  SpReason.monsterDrop,
  SpReason.monsterArrived,
  SpReason.waveBonus,
  SpReason.granted,
]

const energyOf = (camp: number): number => VOPveControl.getInstance().getPlayerInfoByCamp(camp).sp

/** Follows each camp's energy, and who changes it. */
export class EnergyBook {
  /** By camp: all that it has gained. */
  gained: number[] = [0, 0, 0]

  /**
   * By camp, what the energy should be; undefined until the first look or change, so a battle's
   * starting energy is no fault.
   */
  private energy: (number | undefined)[] = []
  private faults: string[] = []
  /** The innermost is the last. */
  private readonly acting: AbsSkillEffect[] = []
  private readonly watched = new WeakSet<AbsSkillEffect>()

  /**
   * The replaced methods stay for good, and a second book would wrap those of the first, so one
   * book should serve all battles.
   */
  constructor() {
    const registry = PveSkillEffectControl.getInstance()
    const take = registry.getSkillEffectByType.bind(registry)
    registry.getSkillEffectByType = type => this.watch(take(type))
    const actions = PveActionControl.getInstance()
    const change = actions.spChange.bind(actions)
    actions.spChange = (camp, sp, amount, reason, kind) => {
      // Noted before the change is made: for a camp not yet known, note reads the old energy and
      // adds the amount itself.
      this.note(camp, amount, reason)
      change(camp, sp, amount, reason, kind)
    }
  }

  /** A new battle, or one that was taken up again. */
  begin(): void {
    this.energy = []
    // What was gained is not reset, so whoever reads it has to compare two moments.
    this.acting.length = this.faults.length = 0
  }

  /** What has come since the last question without a source. */
  unexplained(): string[] {
    for (const camp of CAMPS) {
      const known = this.energy[camp]
      const energy = energyOf(camp)
      if (known !== undefined && Math.max(0, known) < energy)
        this.faults.push(`the energy of camp ${camp} has grown from ${known} to ${energy} without a word`)
      // From here on the real energy counts, so one unexplained growth is told once and not at
      // every later look.
      this.energy[camp] = energy
    }
    return this.faults.splice(0)
  }

  private note(camp: number, amount: number, reason: number): void {
    this.energy[camp] = (this.energy[camp] ?? energyOf(camp)) + amount
    if (amount <= 0) return
    this.gained[camp] += amount
    const giver = this.acting.at(-1)
    const kind = giver?.constructor as typeof AbsSkillEffect | undefined
    if (!USUAL.includes(reason) && !kind?.givesEnergy)
      this.faults.push(`camp ${camp} gains ${amount} by ${kind?.name ?? 'nothing'}, reason ${reason}`)
  }

  private watch(effect: AbsSkillEffect | undefined): AbsSkillEffect | undefined {
    // An effect may be handed out more than once; wrapped twice, it would stand twice among the
    // acting.
    if (!effect || this.watched.has(effect)) return effect
    this.watched.add(effect)
    const { check, refresh } = effect
    const during = <T>(act: () => T): T => {
      this.acting.push(effect)
      try {
        return act()
      } finally {
        // Also after an error, or later gains would be laid to an effect that is no longer at
        // work.
        this.acting.pop()
      }
    }
    effect.check = () => during(() => check.call(effect))
    effect.refresh = elapsedMs => during(() => refresh.call(effect, elapsedMs))
    return effect
  }
}
