import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemHead } from '../basic_component/ItemHead'
import { Amount } from '../theme/Amount'
import { claimLooks, trackStates } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Body, Caption, Note } from '../theme/texts'
import { ItemUnionChest } from './ItemUnionChest'
import { ItemUnionFlagLv } from './ItemUnionFlagLv'
import { ProgressUnionTrack } from './ProgressUnionTrack'

const box = { kind: 'box' }

/** A box on the track with what was written on it, or the level with which the next boxes begin. */
export const ItemUnionBoxList = component(
  { width: 608, height: 190, controllers: { kind: ['box', 'level'], state: trackStates } },
  <>
    <ProgressUnionTrack name="pro_condmedal" left={44} top={0} bottom={0} />
    <Amount
      held
      text="txt_medal"
      picture={icon('sports-medal', 32)}
      sample="1500"
      size={21}
      width={112}
      left={0}
      bottom={0}
      show={box}
    />
    <Card
      left={118}
      right={0}
      top={4}
      bottom={4}
      gap={2}
      padding={[10, 14, 16, 12]}
      show={box}
      looks={claimLooks}
    >
      <row gap={8} height={100}>
        <ItemUnionChest name="item_box" width={108} height={98} />
        <DropList grow={1} />
        <ButtonSecond
          name="btn_write"
          icon={icon('pencil', 42)}
          sample={{ title: '' }}
          width={84}
          height={64}
        />
      </row>
      <row gap={10}>
        <ItemHead name="item_head" width={52} height={52} />
        <column grow={1}>
          <Note name="txt_name" sample="union_box_keeper" size={18} height={24} />
          <Body name="txt_msg" sample="union_box_greeting_1" size={20} height={28} />
        </column>
      </row>
    </Card>
    <row left={118} right={0} top={36} bottom={36} gap={16} padding={[0, 20, 4, 20]} show={{ kind: 'level' }}>
      <image fill src={plate('navy')} />
      <ItemUnionFlagLv name="item_loder_union" />
      <Caption name="txt_union_lv_reward" sample="Rewards of guild level 2" grow={1} height={70} />
    </row>
  </>,
)
