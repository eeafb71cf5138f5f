import { sheet, type Timing } from '../../tools/effects/effect'

/** Everyday things that heroes throw, with their icons. They tumble as they fly. */
const icons = {
  bubbles: 'bubbles',
  bone: 'bone',
  star: 'glowing-star',
  comet: 'comet',
  candy: 'candy',
  sun: 'sun',
  gear: 'gear',
  rainbow: 'rainbow',
  yinYang: 'yin-yang',
  bat: 'bat',
  banana: 'banana',
  pear: 'pear',
  clock: 'alarm-clock',
  gem: 'gem-stone',
  crescent: 'crescent-moon',
  peach: 'peach',
  lotus: 'lotus',
  pill: 'pill',
  feather: 'feather',
  note: 'musical-note',
  card: 'joker',
  dumpling: 'dumpling',
  present: 'wrapped-gift',
  egg: 'egg',
  chestnut: 'chestnut',
  die: 'game-die',
  book: 'closed-book',
  bomb: 'bomb',
  coin: 'coin',
  nut: 'nut-and-bolt',
  fish: 'fish',
  dart: 'bullseye',
  web: 'spider-web',
  orb: 'crystal-ball',
  chilli: 'hot-pepper',
  meat: 'meat-on-bone',
  iceCube: 'ice',
  shield: 'shield',
  scroll: 'scroll',
  honey: 'honey-pot',
  brick: 'brick',
  spark: 'fire',
  battery: 'battery',
  pencil: 'pencil',
  letter: 'love-letter',
  skull: 'skull',
  yarn: 'yarn',
}

const eachThing = <T>(make: (icon: string) => T) =>
  Object.fromEntries(Object.entries(icons).map(([name, icon]) => [name, make(icon)])) as Record<
    keyof typeof icons,
    T
  >

async function drawings() {
  const [{ thing }, { disc }] = await Promise.all([import('../art/cutout'), import('../art/strokes')])
  return eachThing(icon => () => disc(0, 0, 18, '#fff', 0.45) + thing(icon, 30))
}

export default sheet(
  40,
  40,
  drawings,
  eachThing((): Timing => [1, 0.03, 12]),
)
