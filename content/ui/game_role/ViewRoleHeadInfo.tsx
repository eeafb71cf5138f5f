import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'
import { Chip, Message, Panel } from '../theme/Panel'
import { itemKinds } from '../theme/pages'
import { Body } from '../theme/texts'

const forms = ['plain item', 'gem fragment in an item cell', 'special goods in an item cell'] as const
const pictured = { is_gem_fragment: forms[0], type: itemKinds.filter(kind => kind !== 'rune stone') }

/** What there is to know of one item. */
export const ViewRoleHeadInfo = component(
  {
    width: 520,
    height: 520,
    controllers: {
      type: itemKinds,
      time_show_state: ['no lifetime', 'lifetime shown'],
      is_gem_fragment: forms,
    },
    sample: [{ pages: { time_show_state: 'lifetime shown' } }, { pages: { is_gem_fragment: forms[2] } }],
  },
  <Panel fill titleName="txt_name" sample={['猫头鹰头像', 'Unicorn Portrait']} gap={4}>
    <stack height={160}>
      <image center src={rays(theme.tints.gold[1], 260)} width={220} height={220} />
      <stack width={128} height={128} show={pictured}>
        <image
          fill
          src={cell('white')}
          show={{ ...pictured, type: pictured.type.filter(kind => kind !== 'head frame') }}
        />
        <loader name="loader_icon" left={10} right={10} top={8} bottom={14} sample={icon('owl', 108)} />
        <loader name="loader_quality" left={-10} right={-10} top={-10} bottom={-10} />
      </stack>
      <ItemSlot scale={1.4} show={{ is_gem_fragment: [forms[1], forms[2]] }} />
      <ItemSlot name="item_rune" scale={1.4} show={{ type: 'rune stone' }} />
    </stack>
    <Message
      name="txt_source"
      sample={[
        '参与幸运转盘。活动期间每天前2场胜利获得\n没用完的可留到下次活动\n持有：3',
        'Spins the lucky wheel. From your first 2 wins each day while the event runs\nLeftovers keep for next time\nYou have 3',
      ]}
      size={theme.text.body}
      width={450}
      most={170}
    >
      <Chip width={340} height={52} show={{ time_show_state: 'lifetime shown' }}>
        <image src={icon('hourglass-not-done', 32)} />
        <Body name="txt_time" sample={['有效时间：7天', 'Valid for: 7 days']} size={24} />
      </Chip>
    </Message>
  </Panel>,
)
