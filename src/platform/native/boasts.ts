import { type Label, say } from '@/common/opening/openingTexts'

/** What a player shows off. */
export interface Boast {
  type?: number
  heroID?: number
  heroName?: string
  itemName?: string
  legend_hero_num?: number
  is_myth_hero?: number
  pvp_end_coop_round?: number
  /** One more than the victories in a row. */
  seriesWinNum?: number
  statueID?: number
  score?: number
}

/** The picture lies in the folder of share pictures; small deeds have none. */
type Card = [title: string, picture: string]

const PLAY_WITH_ME = ['，和我一起愉快的玩耍吧！', '. Come and play with me!'] as const

/** The picture of the highest step that a value has reached. */
function pictureOf(name: string, value: number, steps: readonly number[]): string {
  const step = steps.findLast(each => each <= value)
  return step ? `${name}${step}.jpg` : ''
}

const CARDS: Record<number, ((boast: Boast) => Card) | undefined> = {
  1({ heroID, heroName, legend_hero_num, is_myth_hero = 0 }) {
    const [count, chinese, english] =
      is_myth_hero > 0 ? [is_myth_hero, '神话', 'myth'] : [legend_hero_num, '传说', 'legend']
    const title: Label = [
      `我获得了我的第${count}个${chinese}英雄${heroName}，一起愉快的玩耍吧`,
      `My ${english} hero no. ${count}: ${heroName}${PLAY_WITH_ME[1]}`,
    ]
    return [say(title), `hero/share_chuanshuo${heroID}.jpg`]
  },
  2: ({ statueID, score = 0 }) => [
    say(['我在赛季内的段位提升了！快来围观我吧！', "I've reached a higher tier this season. Come and see!"]),
    statueID && !score
      ? `Dan/share_tongyongsaiji_statue_${statueID}.jpg`
      : pictureOf('Dan/share_tongyongsaiji_', score, [7000, 8000, 9000, 10000]),
  ],
  3: ({ pvp_end_coop_round: rounds = 0 }) => [
    say([`我在合作模式中达到了${rounds}回合`, `I held out until wave ${rounds} in co-op`]) +
      say(PLAY_WITH_ME),
    pictureOf('duel/share_huihe', rounds, [20, 30, 40, 50, 60, 70, 80, 90, 100]),
  ],
  4: ({ seriesWinNum = 1 }) => [
    say([`我在对战模式中达成${seriesWinNum - 1}连胜`, `${seriesWinNum - 1} versus wins in a row`]) +
      say(PLAY_WITH_ME),
    pictureOf('camp/share_liansheng', seriesWinNum - 1, [5, 6, 7, 8, 9, 10, 20]),
  ],
  5: ({ heroID, heroName, itemName }) => [
    say([`我获得了${heroName}的永久皮肤【${itemName}】`, `My new skin for ${heroName}: ${itemName}`]),
    `skin/skin_${heroID}.jpg`,
  ],
  6: ({ heroID, itemName }) => [
    say([`我获得了神奇伙伴【${itemName}】`, `My new companion: ${itemName}`]),
    `companion/share_companion_${heroID}.jpg`,
  ],
}

export const cardOf = (boast: Boast): Card => CARDS[Number(boast.type)]?.(boast) ?? ['', '']
