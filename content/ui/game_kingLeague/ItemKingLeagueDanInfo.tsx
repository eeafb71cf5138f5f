import { component } from '#views'
import { gradeBadge } from '../../art/badges'
import { card } from '../../art/frames'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** A tier, and the prize for reaching it. */
export const ItemKingLeagueDanInfo = component(
  { width: 532, height: 140, controllers: { current: ['other', 'own'] } },
  <Card row fill padding={[8, 18, 14, 12]} looks={{ current: { own: { src: card('lit') } } }}>
    <loader name="loader_dan" width={100} height={100} sample={gradeBadge('#ffb62e', 'crown', 0)} />
    <column live grow={1} justify="center">
      <Heading name="txt_name" sample="Knight" height={38} />
      <Note name="txt_info" sample="kings_league_txt_protect_info" size={18} fit="height" most={76} />
    </column>
    <ItemRewardCell name="item_reward" margin={[22, 0, 0, 0]} />
  </Card>,
)
