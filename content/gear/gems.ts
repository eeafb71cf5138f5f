import { ofAttack } from '../skills'
import type { Worn } from './entry'
import { playerSkills as skills } from './playerSkills'

/** A legend gem gives its player skill in place of the one that the player has. */
export interface Gem extends Worn {
  readonly playerSkill: number
}

const gem = (id: number, drawing: string, skill: { id: number }): Gem => ({
  id,
  drawing,
  playerSkill: skill.id,
  attr: ofAttack(0.05),
  effects: [],
})

export const gems = {
  tide: gem(817801, 'water-wave', skills.kraken),
  ember: gem(817802, 'large-orange-diamond', skills.offering),
  jade: gem(817803, 'green-heart', skills.envy),
  time: gem(817804, 'large-blue-diamond', skills.truce),
  rose: gem(817805, 'rose', skills.kiss),
}
