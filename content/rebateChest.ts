import { type Cards, chests } from './chests'
import type { Text } from './roster/terms'
import { qualityNames } from './runeDraw'

/** The chest that comes back for others that were bought. */
export const rebateChest = chests.magic

const cardsOf = ([quality, kinds, each, percent]: Cards): [string, Text][] => {
  const [ch, en] = qualityNames[quality - 1]
  const count = kinds * each
  return [
    [
      `open_rabate_card_help_info_${quality - 1}`,
      { ch: `${ch}英雄卡|${count}`, en: `${en} hero card${count > 1 ? 's' : ''}|${count}` },
    ],
    [
      `open_rabate_card_help_total_num_${quality - 1}`,
      percent
        ? { ch: `${percent}%概率`, en: `${percent}% chance` }
        : { ch: `共${count}张`, en: `${count} in all` },
    ],
  ]
}

/** It grows with the trophies. */
const gold = `${rebateChest.gold}+`
const diamonds = rebateChest.diamonds.join('-')

/** What its help page says of it: "name|amount,name|amount", and what heads them. 4 stands for all that isn't cards. */
export const rebateChestWords: Record<string, Text> = Object.fromEntries([
  ...rebateChest.cards.flatMap(cardsOf),
  [
    'open_rabate_card_help_info_4',
    { ch: `金币|${gold},钻石|${diamonds}`, en: `Gold|${gold},Diamonds|${diamonds}` },
  ],
  ['open_rabate_card_help_total_num_4', { ch: '必得', en: 'Always' }],
])
