import { component } from '#views'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { DropList, TimeLeft } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'
import { ItemCondSharePlayer } from './ItemCondSharePlayer'

/** Friends' help: invite them in time, and take the prize when enough have come. */
export const ViewCondShare = component(
  { width: 580, height: 734, controllers: { state: ['friends missing', 'to claim', 'claimed'] } },
  <Panel fill titleName="txt_title" title="cond_share_txt_title" align={undefined}>
    <column grow={1} gap={14} align="center">
      <loader name="loader_reward" width={130} height={130} src={icon('wrapped-gift', 130)} />
      <DropList width={400} align="center" />
      <Sentences name="txt_info" text="cond_share_txt_info" size={24} most={70} />
      <list
        name="list_player"
        of={ItemCondSharePlayer}
        layout="row"
        align="center"
        gap={16}
        width={500}
        height={104}
        selection="none"
        sample={3}
      />
      <TimeLeft />
    </column>
    <stack height={76}>
      <ButtonMain
        name="btn_share"
        title="cond_share_btn_share"
        width={300}
        show={{ state: 'friends missing' }}
      />
      <ButtonMain name="btn_get" title="cond_share_btn_get" width={300} show={{ state: 'to claim' }} />
      <image src={done(64)} show={{ state: 'claimed' }} />
    </stack>
  </Panel>,
)
