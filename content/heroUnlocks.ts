import type { HeroName } from './heroes'

/**
 * Who opens with the second grade of the ladder, with the third, and so on; all others are open from the beginning. Chests
 * bring only open ones, so that there are new heroes all week, and something of each quality in every grade.
 */
const byGrade: readonly (readonly HeroName[])[] = [
  ['prankster', 'hamster', 'owl', 'knight', 'robot', 'boxer', 'lion', 'dragon', 'monkey', 'monk', 'pill'],
  ['dog', 'phantom', 'hen', 'ox', 'sage', 'statue', 'hunter', 'unicorn'],
  ['sprout', 'koala', 'riddler', 'bigShot', 'drummer', 'reaper', 'general', 'mech'],
  ['egg', 'dumpling', 'timekeeper', 'joker', 'moon', 'sun', 'gunner', 'twin'],
  ['duck', 'smith', 'berserker', 'santa', 'lich', 'weaver', 'cupid'],
  ['captain', 'hexer', 'professor', 'pixiu', 'sphinx', 'anubis'],
]

export const unlockGradeOf = (name: HeroName): number =>
  byGrade.findIndex(heroes => heroes.includes(name)) + 2
