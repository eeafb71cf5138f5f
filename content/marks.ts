/** Animation ids of what shows on a unit while a buff holds it, by the names of their skeletons. */
export const Mark = {
  chill: 20001,
  gust: 20002,
  burn: 20003,
  poison: 20004,
  stun: 20005,
  mark: 20006,
  might: 20007,
  haste: 20008,
  fury: 20009,
  rage: 20010,
  stone: 20011,
  curse: 20012,
  frozen: 20013,
} as const

/** A buff group's `animationIdVec`: one look for any number of buffs. Later marks lie over earlier ones. */
export const shownAs = (id: number | undefined) => (id ? [{ id, zOrder: id % 100 }] : [])
