import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { AbsBossSummon } from './AbsBossSummon'

/** Its monsters come from the start of the path. */
export class PveSkillEffectBossSummon extends AbsBossSummon {
  protected distanceOf(): number {
    return 0
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectBossSummon, [EffectType.bossSummons])
