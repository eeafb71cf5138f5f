import { ANY } from '../utils/fits'
import { AbsTowerEffect } from './AbsTowerEffect'
import { showOn } from './deeds'
import { EffectType } from './effectTypes'
import { gather, gathered } from './gathering'
import { PveSkillEffectControl } from './PveSkillEffectControl'

const SOURCE = 10

/** Every new piece adds its tower parameter to all pieces, until the hero has gathered p1. */
export class PveSkillEffectTowerTypeBuildAddExtAttribute extends AbsTowerEffect {
  check(): void {
    const { tower, row } = this
    if (gathered(SOURCE, tower.homeaway, ANY, tower.heroID) >= row.p1) return
    gather(SOURCE, tower, row.structTower)
    showOn(tower, row.effectID)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeBuildAddExtAttribute, [EffectType.extraWhenBuilt])
