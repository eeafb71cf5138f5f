import { component } from '#views'
import { bubble } from '../../art/frames'
import { icon } from '../../art/icons'
import { feeling } from '../../skeletons/emotes'
import { theme } from '../../theme'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Amount } from '../theme/Amount'
import { TabArea } from '../theme/guild'
import { DropList, TimeLeft } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Body, Caption, Note, Quiet } from '../theme/texts'
import { ItemUnionBargainInfo } from './ItemUnionBargainInfo'

const dear = feeling({ hero: 'king', eyes: 'arched', mouth: 'grin' }, 130)
const fair = feeling({ hero: 'king' }, 130)
const cheap = feeling({ hero: 'king', eyes: 'lowered', mouth: 'sob', sign: 'streams' }, 130)

/** The day's offer. The trader's face falls with the price. */
export const ViewUnionBargain = component(
  {
    ...theme.stage,
    passThrough: true,
    controllers: {
      state: ['may cut', 'may buy', 'bought'],
      haggleRatio: ['dear', 'fair', 'cheap'],
      log: ['cuts', 'nobody'],
    },
  },
  <TabArea gap={8}>
    <Card look="warm" gap={8} padding={[14, 20, 22, 16]}>
      <row gap={14}>
        <image src={dear} on={{ haggleRatio: { fair: { src: fair }, cheap: { src: cheap } } }} />
        <column grow={1} gap={8}>
          <Body name="txt_tip" text="union_bargain_bubble_tip" size={23} height={34} />
          <DropList />
        </column>
      </row>
      <row gap={10}>
        <Amount
          held
          text="txt_recharge_num"
          picture={icon('gem-stone', 44)}
          sample="320"
          size={30}
          width={146}
        />
        <column grow={1}>
          <Note name="txt_original_price" sample="Full price: 500" size={20} height={28} />
          <Note name="txt_total_bargain" sample="Saved so far: 180" size={20} height={28} />
        </column>
        <TimeLeft width={190} />
      </row>
    </Card>
    <row padding={[0, 0, 0, 6]}>
      <Caption name="txt_haggleCount" sample="Cuts: 5/12" align={undefined} grow={1} height={38} />
      <ButtonSecond name="btn_info" title={['未砍价成员', 'Yet to cut']} width={250} height={58} />
    </row>
    <column grow={1} padding={[10, 14, 14, 14]} gap={12}>
      <image fill src={bubble()} />
      <stack grow={1}>
        <list name="list_log" of={ItemUnionBargainInfo} fill selection="none" sample={5} />
        <Quiet
          text={['还没有人砍价，来砍第一刀吧', 'No cuts yet. Make the first one!']}
          align="center"
          show={{ log: 'nobody' }}
        />
      </stack>
      <stack height={80}>
        <ButtonMain
          name="btn_haggle"
          title={['砍一刀', 'Cut the price']}
          icon={icon('scissors', 42)}
          width={360}
          show={{ state: 'may cut' }}
        />
        <ButtonExchange name="btn_buy" width={360} height={76} show={{ state: 'may buy' }} />
        <Caption text={['今日已购买', 'Bought today']} size={30} show={{ state: 'bought' }} />
      </stack>
    </column>
  </TabArea>,
)
