import { button, type Label } from '#views'
import { card, plate } from '../../art/frames'
import { done } from '../../art/marks'
import type { Tint } from '../../theme'
import { STATES, StateLamp } from '../theme/StateLamp'
import { Caption, Heading, Note } from '../theme/texts'

const Tag = ({ page, tint, text }: { page: string; tint: Tint; text: Label }) => (
  <stack width={76} height={34} right={16} top={-4} align="stretch" show={{ tag: page }}>
    <image fill src={plate(tint)} />
    <Caption size={19} text={text} />
  </stack>
)

/** One zone: how it is doing, its name, and the player's role there. */
export const ItemServe = button(
  {
    width: 532,
    height: 104,
    press: 0.98,
    controllers: { state: STATES, tag: ['none', 'new', 'recommended'], chosen: ['no', 'yes'] },
    sample: [
      { pages: { state: 'smooth', tag: 'recommended', chosen: 'yes' } },
      { pages: { state: 'busy', tag: 'new' }, txt_state: 'servechoose_state_2' },
      { pages: { state: 'maintenance' }, txt_state: 'servechoose_state_0' },
    ],
  },
  <>
    <image fill src={card()} on={{ chosen: { yes: { src: card('lit') } } }} />
    <row left={18} right={84} top={0} bottom={6} gap={16}>
      <StateLamp controller="state" textName="txt_state" />
      <column live grow={1} height={80} justify="center">
        <Heading name="txt_name" size={30} height={42} sample="1区 翠绿草原" />
        <Note name="txt_role" height={28} sample="勇敢的骑士  Lv.12" />
      </column>
    </row>
    <image src={done(44)} right={30} top={38} show={{ chosen: 'yes' }} />
    <Tag page="new" tint="red" text={['新服', 'New']} />
    <Tag page="recommended" tint="gold" text={['推荐', 'Best']} />
  </>,
)
