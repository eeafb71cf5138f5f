import type { StructHitEffect } from '@/staticdata/cells'
import { chance } from './chance'
import { PveEnergyControl } from './energy/PveEnergyControl'
import { Camp, SpReason } from './kinds'
import { VOPveControl } from './vos/VOPveControl'

const GIVES_ENERGY = 1

/** What comes of hitting a thing whose row lists hit effects. */
export class PveHitEffectControl {
  /** Every entry draws its chance, whatever its type. */
  static hitEffect(effects: readonly Readonly<StructHitEffect>[], x = 0, y = 0): void {
    for (const effect of effects)
      if (100 * chance.random() <= effect.rate && effect.efftctType === GIVES_ENERGY)
        PveHitEffectControl.addEnergy(effect, x, y)
  }

  /** The player can spend it at once. From a place it is seen to fly. */
  static addEnergy({ param }: Readonly<StructHitEffect>, x = 0, y = 0): void {
    const energy = PveEnergyControl.getInstance()
    VOPveControl.getInstance().addPlayerSP(param, Camp.own, SpReason.granted)
    if (x && y) energy.addFlyEnergy(param, x, y)
    else energy.addEnergy(param)
  }
}
