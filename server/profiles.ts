import type { Given } from '@/common/net/Message'
import { FightType } from '@/modules/battle/base/fightTypes'
import type { PTCL_T_Role_Abstract } from '@/modules/protocol/records'
import { askFeatures } from './features'
import { abstractOf, fighterOf } from './fighters'
import { ladderOf } from './ladder'
import { isOnline, isResident, type Role } from './roles'
import { merged } from './wire'

/** What other players see of a role, in lists and on its page. Residents are always there. */
export const profileOf = (role: Role): Given<PTCL_T_Role_Abstract> =>
  merged<Given<PTCL_T_Role_Abstract>>([
    abstractOf(fighterOf(role, ladderOf(role).tally), FightType.ladder),
    { isOnline: isResident(role) || isOnline(role) },
    ...askFeatures('profile', role),
  ])
