import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ButtonRuneLock } from './ButtonRuneLock'
import { ItemRuneInfo } from './ItemRuneInfo'
import { ItemRuneStoneSlotInfo } from './ItemRuneStoneSlotInfo'

/** A stone over the slots of its part. */
export const ViewRuneStoneInfo = component(
  {
    controllers: {
      is_replace: ['inlay', 'replace', 'pick', 'inlaid'],
      is_remake: ['too plain', 'can be remade'],
    },
  },
  <Panel title="rune_stone_title" tint="purple" gap={8}>
    <ItemRuneInfo name="rune_info" />
    <ButtonRuneLock name="btn_lock" right={12} top={8} />
    <list
      name="list_rune_stone"
      of={ItemRuneStoneSlotInfo}
      gap={2}
      scroll={false}
      selection="none"
      height={428}
      sample={5}
    />
    <Foot live>
      <ButtonSecond name="btn_remake" title="rune_stone_remake_title" show={{ is_remake: 'can be remade' }} />
      <ButtonMain name="btn_inset" title={['镶嵌', 'Set']} width={240} show={{ is_replace: 'inlay' }} />
      <ButtonMain
        name="btn_replace"
        title={['替换', 'Replace']}
        width={240}
        show={{ is_replace: 'replace' }}
      />
      <ButtonSecond
        name="btn_down"
        title={['卸下', 'Take out']}
        width={240}
        show={{ is_replace: 'inlaid' }}
      />
      <Note
        name="txt_replace_tip"
        text="rune_stone_pick_slot"
        align="center"
        width={280}
        show={{ is_replace: 'pick' }}
      />
    </Foot>
  </Panel>,
)
