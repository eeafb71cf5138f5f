import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from './attributes'
import { kept } from './kept'
import type { Mode } from './matches/Mode'
import type { Role } from './roles'
import { mapOfOne } from './wire'

/** A video's bonus for the next win of the ladder. The first one rests, too: nobody is asked to watch before they have played. */
export const encouragement = kept('encouragement', ({ created }) => ({ isDue: false, time: created }))

/** By so many trophies two may differ who meet with their own heroes. Beyond that a robot fits either of them better. */
const FARTHEST = 300

/** For versus modes in which a player could only lose to somebody who has played for months. */
export const amongEquals = {
  fits: ({ role: one }, { role: other }) =>
    Math.abs(attribute(one, Attr.ROLE_ATTR_SCORE) - attribute(other, Attr.ROLE_ATTR_SCORE)) <= FARTHEST,
} satisfies Partial<Mode>

/** For versus modes that holders of the lifetime card may speed up. */
export const withFightSpeed = {
  enter: (role: Role) => attribute(role, Attr.ROLE_ATTR_FIGHTSPEED),
  extra: ({ note }) => ({ duleData: mapOfOne({ fightspeed: Number(note) }) }),
} satisfies Partial<Mode>
