/** How often a tower has hit the same target after its first hit on it. */
export class VOAttackTarget {
  gid = -1
  attackNum = 0
}
