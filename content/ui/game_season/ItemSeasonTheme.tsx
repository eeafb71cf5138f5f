import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { theme } from '../../theme'
import { ItemTrackPrize } from '../game_items/ItemTrackPrize'
import { Caption } from '../theme/texts'
import { ItemSeasonHero } from './ItemSeasonHero'
import { ItemSeasonStop } from './ItemSeasonStop'

const withHeroes = { heros: 'heroes' }

/** A grade on the season road: its statue and rewards. Code makes it higher for the heroes that it unlocks. */
export const ItemSeasonTheme = component(
  { width: 600, height: 370, controllers: { heros: ['none', 'heroes'] } },
  <>
    <ItemSeasonStop name="item_stop" left={0} top={0} bottom={0} />
    <image left={150} right={0} top={4} bottom={4} src={banner('purple')} />
    <loader name="loader_map" left={150} right={0} top={4} bottom={4} mode="fill" />
    <loader name="loader_mask" left={150} right={0} top={4} bottom={4} mode="fill" />
    <image left={140} top={0} src={glow()} width={220} height={220} />
    <loader name="loader_statue" left={166} top={22} width={170} height={170} />
    <loader name="loader_decorate" left={160} top={136} width={56} height={56} />
    <loader name="loader_name" left={350} right={20} top={18} height={52} />
    <list
      name="list_reward"
      of={ItemTrackPrize}
      layout="row"
      align="center"
      scroll={false}
      selection="none"
      left={346}
      right={16}
      top={70}
      height={108}
      sample={2}
    />
    <Caption
      name="txt_tips"
      sample={['王者联赛：2000奖杯+8传说', 'King League: 2000 + 8 legends']}
      size={18}
      color={theme.tints.gold[0]}
      left={330}
      right={12}
      top={178}
      height={28}
    />
    <Caption text="season_unlocks" size={22} left={166} right={16} top={208} height={32} show={withHeroes} />
    <list
      name="list_heros"
      of={ItemSeasonHero}
      layout="row"
      gap={8}
      selection="none"
      left={168}
      right={18}
      top={246}
      height={92}
      show={withHeroes}
      sample={4}
    />
  </>,
)
