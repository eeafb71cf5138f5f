/** A camp's first summon on its way through the trainer's effects, which may change all of it. */
export class VORuneFirstTowerResult {
  buffs: number[] = []

  constructor(
    public mixLevel = 1,
    public heroid = -1,
  ) {}
}
