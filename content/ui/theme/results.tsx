import type { BoxProps, CommonProps } from '#views'
import { banner, groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemMoney } from '../basic_component/ItemMoney'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'
import { ItemPvpEndDiceInfo } from '../game_pve/ItemPvpEndDiceInfo'
import { ItemPvpEndRole } from '../game_pve/ItemPvpEndRole'
import { ItemStoneFigthShow } from '../game_pve/ItemStoneFigthShow'
import { Amount } from './Amount'
import { Count } from './texts'

/** What the screens at the end of battles are composed from. */

export const results = ['won', 'lost'] as const

/** Of every player's result panel. */
export const resultPages = {
  camp_type: ['own side', 'other side'],
  theme_max: ['medals shown', 'medal limit reached'],
  show_theme: ['no medals', 'medals count'],
  show_medal: ['normal', 'double-medal card in force'],
  is_has_stone: ['no gem', 'gem shown'],
} as const

/** A player on their side's colour, over the heroes that they played. */
export const PlayerSide = () => (
  <>
    <image fill src={banner('blue')} on={{ camp_type: { 'other side': { src: banner('navy') } } }} />
    <ItemPvpEndRole name="item_role" left={20} top={16} />
    <list
      name="list_dic"
      of={ItemPvpEndDiceInfo}
      layout="row"
      gap={8}
      scroll={false}
      selection="none"
      left={18}
      top={100}
      width={432}
      height={80}
      sample={['white', 'blue', 'blue', 'purple', 'orange'].map(quality => ({ pages: { quality } }))}
    />
  </>
)

/** The player's figure stands beside their heroes. Below it is room for one line. */
export const Fighter = () => <ItemRoleAvatar name="item_player" left={464} top={-8} scale={0.74} hidden />

/** Where a figure stands, the sign of victory or defeat is above the heroes, at the end of the line of the trophies. */
export const besideFighter = { left: 430, top: 74, width: 1, height: 1, scale: 0.24 } as const

/** The line below a figure. */
export const FighterLine = (props: BoxProps) => (
  <row live right={8} top={152} width={136} height={32} gap={6} justify="center" {...props} />
)

/** The legend gem that the player wore, between their trophies and that sign. */
export const WornGem = () => (
  <ItemStoneFigthShow
    name="item_stone"
    left={324}
    top={28}
    scale={0.48}
    show={{ is_has_stone: 'gem shown' }}
  />
)

/** The theme medals that the battle brought a player, at the end of the line of their name. */
export const Medals = (props: CommonProps) => (
  <stack left={328} top={10} width={132} height={40} show={{ show_theme: 'medals count' }} {...props}>
    <image fill src={groove()} />
    <Amount
      left={0}
      right={0}
      top={2}
      picture={icon('sports-medal', 28)}
      text="txt_boss"
      sample="10"
      size={20}
      show={{ theme_max: 'medals shown' }}
    />
    <Count
      name="txt_boss_max"
      sample="pvpend_theme_max"
      size={18}
      align="center"
      left={8}
      right={8}
      top={2}
      bottom={6}
      show={{ theme_max: 'medal limit reached' }}
    />
    {/* Before the number: behind it, it would read as still to be doubled. */}
    <Count
      text={['x2', 'x2']}
      color={theme.tints.gold[0]}
      left={12}
      top={3}
      show={{ show_medal: 'double-medal card in force', theme_max: 'medals shown' }}
    />
  </stack>
)

export const rewardCounts = ['no reward', '1 reward', '2 rewards', '3 rewards'] as const

/** Up to three amounts side by side, as many as the controller `reward_num` says. */
export const Amounts = ({ justify, ...props }: CommonProps & { justify: 'start' | 'end' }) => (
  <row live gap={6} justify={justify} width={348} height={46} {...props}>
    {['item_score', 'item_gold', 'item_diamond'].map((name, before) => (
      <ItemMoney
        name={name}
        width={112}
        height={46}
        sample={{ txt_num: '120' }}
        show={{ reward_num: rewardCounts.slice(before + 1) }}
      />
    ))}
  </row>
)
