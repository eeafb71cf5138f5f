import { ELF_MAGIC, figures, GOLDEN_APPLE } from '../blindBox'
import { BOX_SHARD, LUCKY_COIN, WISH_STAR } from '../events/luckyStar'
import { SEASHELL } from '../events/oceanAdventure'
import { SHELL } from '../events/train'
import { COMPASS } from '../events/treasureHunt'
import { WHEEL_COIN } from '../events/turntable'
import { type Goods, stacking, token } from '../items'

export default [
  { id: LUCKY_COIN, drawing: 'fortune-cookie', quality: 3, ...token },
  { id: WISH_STAR, drawing: 'star', quality: 4, ...token },
  { id: BOX_SHARD, drawing: 'chest-shard', quality: 3, ...token },
  { id: SHELL, drawing: 'bomb', quality: 3, ...token },
  { id: SEASHELL, drawing: 'spiral-shell', quality: 3, ...token },
  { id: WHEEL_COIN, drawing: 'lucky-coin', quality: 3, ...token },
  { id: COMPASS, drawing: 'world-map', quality: 3, ...token },
  { id: ELF_MAGIC, drawing: 'golden-wand', quality: 3, ...token },
  { id: GOLDEN_APPLE, drawing: 'red-apple', quality: 4, ...token },
  ...figures.map(({ id, drawing }) => ({
    id,
    drawing,
    quality: 5,
    source_word: 'blind_box_figure_source' as const,
    ...stacking,
  })),
] satisfies Goods[]
