import { component } from '#views'
import { groove } from '../../art/frames'
import { theme } from '../../theme'
import { ItemHuntingPair } from '../game_hunting_match/ItemHuntingPair'
import { Empty } from '../theme/lists'
import { KeyTabs } from '../theme/mythic'
import { Page } from '../theme/Page'
import { Caption } from '../theme/texts'

/** The season's best runs of a key. */
export const ViewMythicPlusRank = component(
  { ...theme.stage, controllers: { null: ['entries', 'empty'], own: ['not ranked', 'ranked'] } },
  <Page titleName="txt_key_name" sample="mythic_key_1" gap={10}>
    <KeyTabs />
    <list name="list_rank" of={ItemHuntingPair} stretch gap={6} selection="none" grow={1} sample={6} />
    <Empty picture="trophy" text="goldLeague_word_4" show={{ null: 'empty' }} />
    <stack height={112}>
      <image fill src={groove()} />
      <ItemHuntingPair name="item_me" left={0} right={0} center="y" show={{ own: 'ranked' }} />
      <Caption
        text={['限时通关这把钥匙即可上榜', 'Finish this key in time to be ranked']}
        size={24}
        width={560}
        height={60}
        show={{ own: 'not ranked' }}
      />
    </stack>
  </Page>,
)
