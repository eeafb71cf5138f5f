import type { StructHitEffect } from '@/staticdata/cells'
import { chance } from './chance'
import { PveEnergyControl } from './energy/PveEnergyControl'

const GIVES_ENERGY = 1

/** What comes of hitting a thing whose row lists hit effects. */
export class PveHitEffectControl {
  /** Every entry draws its chance, whatever its type. */
  static hitEffect(effects: readonly Readonly<StructHitEffect>[], x = 0, y = 0): void {
    for (const effect of effects)
      if (100 * chance.random() <= effect.rate && effect.efftctType === GIVES_ENERGY)
        PveHitEffectControl.addEnergy(effect, x, y)
  }

  /** From a place it flies to the energy bar first. */
  static addEnergy({ param }: Readonly<StructHitEffect>, x = 0, y = 0): void {
    const energy = PveEnergyControl.getInstance()
    if (x && y) energy.addFlyEnergy(param, x, y)
    else energy.addEnergy(param)
  }
}
