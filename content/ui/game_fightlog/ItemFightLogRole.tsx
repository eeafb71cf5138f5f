import { component } from '#views'
import { gradeBadge } from '../../art/badges'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemLv } from '../basic_component/ItemLv'
import { Body, Note } from '../theme/texts'
import { ItemFightLogHero } from './ItemFightLogHero'

/** One player of a past battle. */
export const ItemFightLogRole = component(
  { width: 256, height: 130, controllers: { gem: ['none', 'gem'] } },
  <>
    <ItemHead name="item_head" left={0} top={0} width={68} height={68} />
    <Body
      name="txt_name"
      sample={['勇敢的小火龙', 'Brave Dragonling']}
      size={22}
      left={76}
      right={42}
      top={0}
      height={32}
    />
    <ItemFightLogHero name="item_gem" left={216} top={-4} scale={0.8} show={{ gem: 'gem' }} />
    <row live left={74} right={0} top={34} height={34} gap={4}>
      <ItemLv name="itemLv" width={44} />
      <ItemGender name="item_gender" />
      <loader name="loader_level" width={30} height={30} sample={gradeBadge('#c9814a', 'dagger', 2)} />
      <Note name="txt_score" sample="1286 +30" size={20} />
    </row>
    <list
      name="list_hero"
      of={ItemFightLogHero}
      layout="row"
      gap={2}
      scroll={false}
      selection="none"
      left={0}
      right={0}
      top={78}
      height={50}
      sample={5}
    />
  </>,
)
