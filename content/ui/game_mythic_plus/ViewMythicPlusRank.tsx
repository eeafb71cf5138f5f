import { component } from '#views'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Empty } from '../theme/lists'
import { KeyTabs } from '../theme/mythic'
import { Page } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemMythicPlusRank } from './ItemMythicPlusRank'

/** The season's best runs of a key. */
export const ViewMythicPlusRank = component(
  {
    ...theme.stage,
    controllers: {
      null: ['entries', 'empty'],
      own: ['not ranked', 'ranked', 'too late', 'not known yet'],
    },
  },
  <Page titleName="txt_key_name" sample="mythic_key_1" gap={10}>
    <KeyTabs />
    <list name="list_rank" of={ItemMythicPlusRank} stretch gap={6} selection="none" grow={1} sample={4} />
    <Empty picture="trophy" text="goldLeague_word_4" show={{ null: 'empty' }} />
    <stack height={216}>
      <image fill src={groove()} />
      <ItemMythicPlusRank name="item_me" left={0} right={0} center="y" show={{ own: 'ranked' }} />
      <column center gap={6} align="center" show={{ own: ['not ranked', 'too late'] }}>
        <image src={icon('hourglass-not-done', 84)} />
        <stack width={560} height={40}>
          <Caption
            text={['限时通关即可上榜，名次只为荣誉', 'Beat the time to get on this list, just for glory']}
            size={24}
            fill
            show={{ own: 'not ranked' }}
          />
          <Caption text="final_prize_missed" size={24} fill show={{ own: 'too late' }} />
        </stack>
      </column>
    </stack>
  </Page>,
)
