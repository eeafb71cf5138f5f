import type { BoxProps, ListProps } from '#views'
import { icon } from '../../art/icons'
import { ItemPveEquip } from '../game_fight_pve/ItemPveEquip'

/** The slots of a roguelike battle's bag, for `showBag`. */
export const Bag = (list: ListProps) => (
  <list
    of={ItemPveEquip}
    layout="row"
    align="center"
    gap={3}
    scroll={false}
    selection="none"
    height={64}
    sample={8}
    {...list}
  />
)

export const starPages = ['no stars', '1 star', '2 stars', '3 stars'] as const

/** Three stars, lit by the controller `stars` with `starPages`. */
export const Stars = ({ size, ...box }: BoxProps & { size: number }) => (
  <row gap={2} justify="center" {...box}>
    {[1, 2, 3].map(star => (
      <image
        src={icon('star', size)}
        on={{
          stars: Object.fromEntries(
            starPages.slice(0, star).map(page => [page, { grayed: true, alpha: 0.55 }]),
          ),
        }}
      />
    ))}
  </row>
)
