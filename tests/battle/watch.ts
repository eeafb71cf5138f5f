import { onTestFinished, vi } from 'vitest'
import { AbsSkillEffect } from '../../src/modules/battle/base/skilleffect/AbsSkillEffect'
import type { MomentType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'

/** Watches an entry of a seam or an operation of a control until the test ends. */
export const watch = ((owner: Record<string, () => unknown>, name: string) => {
  const spy = vi.spyOn(owner, name)
  onTestFinished(() => spy.mockRestore())
  return spy
}) as unknown as typeof vi.spyOn

/** The ids of the effect rows of these types that act until the test ends. Each answers with its `p1`. */
export function watchEffects(...types: MomentType[]): number[] {
  const acted: number[] = []
  class Watched extends AbsSkillEffect {
    check(): number {
      acted.push(this.skillData!.id)
      return this.skillData!.p1
    }
  }
  onTestFinished(PveSkillEffectControl.standIn(Watched, types))
  return acted
}
