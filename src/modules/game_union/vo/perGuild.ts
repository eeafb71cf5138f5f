import { perRole } from '@/modules/gamestate/perRole'
import { VOUnionControl } from './VOUnionControl'

/** Like `perRole`; it is also as it was made when the player loses their guild. */
export function perGuild<T extends object>(make: () => T): T {
  const held = perRole(make)
  VOUnionControl.getInstance().on('UNION_LOST', held, () => Object.assign(held, make()))
  return held
}
