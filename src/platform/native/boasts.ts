/** What a player shows off. */
export interface Boast {
  type?: number
  heroID?: number
  heroName?: string
  itemName?: string
  legend_hero_num?: number
  is_myth_hero?: number
  pvp_end_coop_round?: number
  seriesWinNum?: number
  statueID?: number
  score?: number
}

/** The picture lies in the folder of share pictures; small deeds have none. */
type Card = [title: string, picture: string]

const PLAY_WITH_ME = '，和我一起愉快的玩耍吧！'

/** The picture of the highest step that a value has reached. */
function pictureOf(name: string, value: number, steps: readonly number[]): string {
  const step = steps.findLast(each => each <= value)
  return step ? `${name}${step}.jpg` : ''
}

const CARDS: Record<number, ((boast: Boast) => Card) | undefined> = {
  1({ heroID, heroName, legend_hero_num, is_myth_hero = 0 }) {
    const which = is_myth_hero > 0 ? `${is_myth_hero}个神话英雄` : `${legend_hero_num}个传说英雄`
    return [`我获得了我的第${which}${heroName}，一起愉快的玩耍吧`, `hero/share_chuanshuo${heroID}.jpg`]
  },
  2: ({ statueID, score = 0 }) => [
    '我在赛季内的段位提升了！快来围观我吧！',
    statueID && !score
      ? `Dan/share_tongyongsaiji_statue_${statueID}.jpg`
      : pictureOf('Dan/share_tongyongsaiji_', score, [7000, 8000, 9000, 10000]),
  ],
  3: ({ pvp_end_coop_round: rounds = 0 }) => [
    `我在合作模式中达到了${rounds}回合${PLAY_WITH_ME}`,
    pictureOf('duel/share_huihe', rounds, [20, 30, 40, 50, 60, 70, 80, 90, 100]),
  ],
  4: ({ seriesWinNum = 1 }) => [
    `我在对战模式中达成${seriesWinNum - 1}连胜${PLAY_WITH_ME}`,
    pictureOf('camp/share_liansheng', seriesWinNum - 1, [5, 6, 7, 8, 9, 10, 20]),
  ],
  5: ({ heroID, heroName, itemName }) => [
    `我获得了${heroName}的永久皮肤【${itemName}】`,
    `skin/skin_${heroID}.jpg`,
  ],
  6: ({ heroID, itemName }) => [`我获得了神奇伙伴【${itemName}】`, `companion/share_companion_${heroID}.jpg`],
}

export const cardOf = (boast: Boast): Card => CARDS[Number(boast.type)]?.(boast) ?? ['', '']
