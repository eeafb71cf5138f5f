import type { BoxProps, ListProps } from '#views'
import { glow } from '../../art/backgrounds'
import { chestPicture } from '../../art/chests'
import { theme } from '../../theme'
import { ItemDropView } from '../game_items/ItemDropView'
import { Note } from './texts'

/** A chest in its light, on paper. */
export const ChestPicture = ({ name, ...box }: BoxProps & { name: string }) => (
  <stack height={170} {...box}>
    <image center src={glow()} width={300} height={220} />
    <loader name={name} width={170} height={170} sample={chestPicture('golden')} />
  </stack>
)

/** What a chest may hold, for `showChestDrops`. */
export const ChestDrops = (list: ListProps) => (
  <list
    of={ItemDropView}
    layout="row"
    align="center"
    gap={8}
    scroll={false}
    selection="none"
    height={128}
    sample={3}
    {...list}
  />
)

/** How far the player is from the next rebate, while an event counts the chest. */
export const RebateTip = () => (
  <row live height={30} gap={6} justify="center" show={{ show_reward_tips: 'rebate tip' }}>
    <Note name="txt_reward_tips" sample="openbox_rebate_text1" />
    <Note name="txt_reward_num" sample="3" color={theme.tints.gold[2]} />
  </row>
)

export const rebatePages = { show_reward_tips: ['hidden', 'rebate tip'] } as const

/** In the order of `TypeItemInfoButton`. */
export const buttonTypes = [
  'information',
  'confirm',
  'buy',
  'ad',
  'chest prices',
  'random chest prices',
] as const
