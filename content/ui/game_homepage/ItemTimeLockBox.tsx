import { button } from '#views'
import { chestPicture, chestShade } from '../../art/chests'
import { cell, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { wiggle } from '../theme/motion'
import { Caption } from '../theme/texts'
import { ItemWaitingChests } from './ItemWaitingChests'

const states = [
  'locked',
  'unlocking',
  'can queue',
  'queue full',
  'waiting',
  'ready',
  'line',
  'lifetime',
] as const
const box = { have_box: 'box' }
const inState = (...box_state: (typeof states)[number][]) => ({ ...box, box_state })
const head = { size: 18, left: 4, right: 4, top: 3, height: 24 }
const foot = { size: 20, left: 4, right: 4, bottom: 9, height: 26 }
const gold = { src: cell('orange') }

/** A slot of the home page for a chest that opens with time, or the luxury card's waiting line. */
export const ItemTimeLockBox = button(
  {
    width: 118,
    height: 124,
    controllers: {
      have_box: ['empty', 'box', 'no line'],
      box_state: states,
      video: ['no video', 'video'],
      guide: ['no hand', 'hand'],
    },
    transitions: {
      ready: {
        auto: -1,
        page: ['box_state', 'ready'],
        steps: [
          ...wiggle({ child: 'loader_icon' }),
          { child: 'loader_icon', property: 'rotation', at: 600, ms: 1400, to: [0] },
        ],
      },
    },
    sample: states.map(box_state => ({ pages: { have_box: 'box', box_state } })),
  },
  <>
    <graph
      fill
      radius={18}
      color={theme.colours.nightDeep}
      opacity={0.35}
      show={{ have_box: ['empty', 'no line'] }}
    />
    <image
      fill
      src={cell('white')}
      show={box}
      on={{
        box_state: {
          unlocking: { src: cell('blue') },
          ready: gold,
          lifetime: gold,
          line: { src: cell('purple') },
        },
      }}
    />
    <image center="x" top={16} src={chestShade()} alpha={0.16} show={{ have_box: 'empty' }} />
    <Caption
      name="txt_empty"
      text={['战斗获得', 'From battles']}
      {...foot}
      size={18}
      alpha={0.8}
      show={{ have_box: 'empty' }}
    />
    <loader
      name="loader_icon"
      center="x"
      top={20}
      width={72}
      height={72}
      sample={chestPicture('silver')}
      show={inState(...states.filter(state => state !== 'line'))}
    />
    <Caption name="txt_text1" text="time_lock_box_text1" {...head} show={inState('locked')} />
    <Caption name="txt_text2" text="time_lock_queued" {...head} show={inState('waiting')} />
    <Caption name="txt_time" sample="1时59分" {...head} show={inState('unlocking')} />
    <Caption
      name="txt_unlock"
      sample="2小时"
      {...foot}
      show={inState('locked', 'can queue', 'queue full', 'waiting')}
    />
    <Caption name="txt_text3" text="time_lock_box_text3" {...foot} show={inState('ready', 'lifetime')} />
    <row live left={4} right={4} bottom={9} height={26} gap={2} justify="center" show={inState('unlocking')}>
      <loader name="loader_cost" width={26} height={26} sample={icon('gem-stone')} />
      <Caption name="txt_cost" sample="12" size={20} />
    </row>
    <image
      name="img_card"
      center="x"
      top={30}
      src={icon('credit-card', 56)}
      show={{ box_state: 'line' }}
      on={{ have_box: { 'no line': { alpha: 0.6 } } }}
    />
    <list
      name="list_wait"
      of={ItemWaitingChests}
      layout="row"
      align="center"
      scroll={false}
      selection="none"
      left={2}
      top={30}
      width={114}
      height={58}
      touchable={false}
      sample={0}
      show={inState('line')}
    />
    <Caption text="time_lock_line" {...head} show={inState('line')} />
    <Caption
      text="time_lock_line"
      {...foot}
      size={18}
      alpha={0.8}
      show={{ have_box: ['empty', 'no line'], box_state: 'line' }}
    />
    <Caption name="txt_wait_total" sample="3/10" {...foot} show={inState('line')} />
    <stack right={-4} top={50} width={42} height={34} show={{ ...box, video: 'video' }}>
      <image fill src={plate('purple')} />
      <image src={icon('clapper-board', 26)} margin={[0, 0, 3, 0]} />
    </stack>
    <image
      name="img_guide"
      right={-6}
      top={48}
      src={icon('backhand-index-pointing-left', 44)}
      show={{ ...box, guide: 'hand' }}
    />
    <graph name="item_drop" left={59} top={85} width={1} height={1} />
    <graph name="item_drop_effect" left={59} top={60} width={1} height={1} />
  </>,
)
