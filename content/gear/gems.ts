import { ofAttack } from '../roster/phrases'
import type { Worn } from './entry'
import { playerSkills as skills } from './playerSkills'

/** A legend gem gives its player skill in place of the one that the player has. */
export interface Gem extends Worn {
  readonly playerSkill: number
}

const gem = (id: number, drawing: string, skill: { id: number }, attack = 0.05): Gem => ({
  id,
  drawing,
  playerSkill: skill.id,
  attr: ofAttack(attack),
  effects: [],
})

export const gems = {
  // Rarer gems call to be worn in place of the others, so they must win as often as the Jade Heart.
  tide: gem(817801, 'tide-gem', skills.kraken, 0.3),
  ember: gem(817802, 'ember-gem', skills.offering),
  jade: gem(817803, 'jade-heart', skills.envy),
  // Its skill helps the rival as much, so its attack must make up for the skill that a player gives up.
  time: gem(817804, 'time-gem', skills.truce, 0.35),
  // Its skill does little unless a boss has made frogs or harmed heroes.
  rose: gem(817805, 'rose-gem', skills.kiss, 0.3),
}
