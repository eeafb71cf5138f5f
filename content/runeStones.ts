import { runes } from './gear/runes'
import { elements } from './heroGrowth'
import { Attribute, type Text } from './roster/terms'

// Every rune stone follows from a part, a word and a quality. Each part has one rare stone besides.

export const QUALITIES = [1, 2, 3, 4, 5, 6]
const RARE_QUALITY = 5
const RARE_WORD = 7
/** It lengthens the time between two attacks, so a faster hero has less of it. */
const INTERVAL_PERCENT = 12
const FINAL_DAMAGE = 30
const TRAINER_DAMAGE = 15

/** `corners` is the shape of their stones. */
export const parts = [
  { id: 1, corners: 3, called: ['日', 'Sun'] },
  { id: 2, corners: 4, called: ['月', 'Moon'] },
  { id: 3, corners: 5, called: ['星', 'Star'] },
  { id: 4, corners: 6, called: ['山', 'Peak'] },
  { id: 5, corners: 8, called: ['海', 'Sea'] },
  { id: 6, corners: 24, called: ['云', 'Cloud'] },
] as const

interface StoneWord {
  /** Also that of its school. */
  readonly id: number
  readonly drawing: string
  readonly colour: string
  readonly type: number
  /** By quality. */
  readonly amounts: readonly number[]
  readonly school: readonly [string, string]
  readonly called: readonly [string, string]
  /** The attribute by which the trainer has as much of it. */
  readonly trainerType?: number
  /** What its rare stone does, if that isn't more of the same. */
  readonly rare?: Pick<StoneWord, 'type'> & { readonly amount: number; readonly text: Text }
}

const ELEMENT_BOOST = 80
/** It raises what levels and other stones add, so a mere "+80%" would promise far more damage. */
const boostText: Text = {
  ch: `元素伤害加成按${1 + ELEMENT_BOOST / 100}倍计算`,
  en: `Multiplies element damage bonuses by ${1 + ELEMENT_BOOST / 100}`,
}

// An attack comes at a tick of the battle, so hardly any hero gains from less than 1.1 % attack speed.
// biome-ignore format: an entry a line
export const stoneWords: readonly StoneWord[] = [
  { id: 1, drawing: 'crossed-swords', colour: '#f0564a', type: Attribute.attackPercent, amounts: [1, 1.5, 2, 3, 4, 6], school: ['猛攻', 'Assault'], called: ['攻击加成', 'Attack bonus'] },
  { id: 2, drawing: 'high-voltage', colour: '#2fbf8f', type: INTERVAL_PERCENT, amounts: [1.1, 1.4, 1.7, 2.1, 2.5, 3], school: ['疾风', 'Gale'], called: ['攻击速度', 'Attack speed'] },
  { id: 3, drawing: 'bullseye', colour: '#ffc93e', type: Attribute.critRate, amounts: [0.5, 0.8, 1.2, 1.6, 2.2, 3], school: ['会心', 'Precision'], called: ['暴击率', 'Crit rate'] },
  { id: 4, drawing: 'fire', colour: '#7a4be0', type: elements[0].id, amounts: [1, 2, 3, 5, 7, 10], school: ['元素', 'Elements'], called: ['元素伤害', 'Element damage'], rare: { type: elements[0].bonus, amount: ELEMENT_BOOST, text: boostText } },
  { id: 5, drawing: 'shield', colour: '#bcd7f5', type: FINAL_DAMAGE, amounts: [0.5, 0.8, 1.2, 1.6, 2.2, 3], school: ['守护', 'Warding'], called: ['最终伤害', 'Final damage'], trainerType: TRAINER_DAMAGE },
  { id: 6, drawing: 'collision', colour: '#35456f', type: Attribute.critDamage, amounts: [3, 5, 8, 12, 16, 24], school: ['破阵', 'Ruin'], called: ['暴击伤害', 'Crit damage'] },
]

export const stoneId = (part: number, word: number, quality: number): number =>
  625000 + 100 * part + 10 * word + quality

/** What so much of a word adds, in the columns of a row. */
function gainOf({ type, trainerType }: StoneWord, amount: number) {
  const value = Math.round(100 * (type === INTERVAL_PERCENT ? -amount : amount))
  // What names the first element is good for all five.
  const column = (['id', 'bonus'] as const).find(name => elements[0][name] === type)
  const gain = column ? elements.map(element => ({ type: element[column], value })) : [{ type, value }]
  return { allAttr: gain, ...(trainerType && { trainerAttr: [{ type: trainerType, value }] }) }
}

const gainText = ({ called: [ch, en] }: StoneWord, amount: number): Text => ({
  ch: `${ch}+${amount}%`,
  en: `${en} +${amount}%`,
})

export const plainStones = parts.flatMap(part =>
  stoneWords.flatMap(word =>
    QUALITIES.map(quality => {
      const amount = word.amounts[quality - 1]
      return {
        id: stoneId(part.id, word.id, quality),
        part,
        word,
        quality,
        amount,
        gain: gainOf(word, amount),
      }
    }),
  ),
)

/** A rare stone works once so many stones of its school lie in the array, itself among them. */
export const RARE_NEEDS = 3
/** It is then worth so many of its school's plain stones. */
const RARE_WORTH = 3

/** Some also bring a rune of the battle's catalogue. */
export const rareStones = parts.map((part, at) => {
  const { rare, ...plain } = stoneWords[at]
  const word = { ...plain, ...rare }
  const amount = rare?.amount ?? Number((RARE_WORTH * word.amounts[RARE_QUALITY - 1]).toFixed(1))
  return {
    id: stoneId(part.id, RARE_WORD, RARE_QUALITY),
    part,
    word,
    type: RARE_WORD,
    quality: RARE_QUALITY,
    amount,
    gain: gainOf(word, amount),
    rune: [runes.summit, undefined, undefined, runes.sprout, runes.dawn][at],
  }
})

export const allStones = [...plainStones, ...rareStones]

/** Runes of the old kind. They are only good for converting. */
export const oldRunes = Object.values(runes).map((rune, at) => ({ id: 625001 + at, rune }))

export const stoneIcon = (of: 'part' | 'school', id: number): string => `ui/icon/runeStone/${of}_${id}.png`

export const runeStoneWords: Record<string, Text> = Object.fromEntries([
  ...parts.map(({ id, called: [ch, en] }) => [`rune_stone_part_${id}`, { ch: `${ch}位`, en }]),
  ...stoneWords.map(({ id, called: [ch, en] }) => [`rune_stone_word_${id}`, { ch, en }]),
  ...plainStones.flatMap(({ part, word, quality, amount }) => [
    [
      `rune_stone_name_${part.id}_${word.id}`,
      { ch: `${word.school[0]}${part.called[0]}石`, en: `${part.called[1]} Stone of ${word.school[1]}` },
    ],
    [`rune_stone_gain_${word.id}_${quality}`, gainText(word, amount)],
  ]),
  ...rareStones.flatMap(({ id, part, word, amount }) => {
    const { ch, en } = word.text ?? gainText(word, amount)
    return [
      [`item_name_${id}`, { ch: `${part.called[0]}之心`, en: `Heart of the ${part.called[1]}` }],
      [
        `item_source_${id}`,
        {
          // A sentence of its own, for the stone's rune needs them too.
          ch: `需${RARE_NEEDS}颗${word.school[0]}符石。${ch}`,
          en: `Needs ${RARE_NEEDS} ${word.school[1]} stones. ${en}`,
        },
      ],
    ]
  }),
])
