import { type CommonProps, component, type Step } from '#views'
import { banner, capsule, emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { title } from '../../art/titles'
import { theme } from '../../theme'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ItemHead } from '../basic_component/ItemHead'
import { CHAT_LINE } from '../theme/home'
import { fadeIn, popIn } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { matchTypes, pageLooks } from '../theme/pages'
import { Caption, Title } from '../theme/texts'
import { ButtonNextTip } from './ButtonNextTip'
import { ItemMatchPlayer, PLAYER_CARD } from './ItemMatchPlayer'
import { ItemMatchRoleInfo } from './ItemMatchRoleInfo'

const searching = { match_state: 'searching' }
const found = { match_state: 'opponent found' }
const withPartner = [
  'co-op',
  'co-op activity',
  'guild boss',
  'bounty boss',
  'hunting match',
  'duel match',
  'mythic plus',
]
const withCards = matchTypes.filter(type => type !== 'forever resound')
const slots = [0, 1, 2, 3, 4]
const { width, height } = theme.stage
const TITLE = 96
const BETWEEN = 224

/** The other's card and head rush in from the side, and the own ones start at the blow. */
const entrance: Step[] = [
  ...fadeIn({ child: 'loader_duel', ms: 300 }),
  ...popIn({ child: 'txt_found', at: 120 }),
  { child: 'item_other', property: 'move', ms: 300, from: [width, 0], to: [0, 0], ease: 'quadIn' },
  { child: 'item_other', property: 'shake', at: 300, ms: 400, to: [14] },
  { child: 'item_me', property: 'shake', at: 320, ms: 300, to: [6] },
  { child: 'itemHead_other', property: 'alpha', ms: 0, to: [0] },
  ...fadeIn({ child: 'itemHead_other', at: 300, ms: 100 }),
  {
    child: 'itemHead_other',
    property: 'scale',
    at: 300,
    ms: 320,
    from: [2.6, 2.6],
    to: [1, 1],
    ease: 'backOut',
  },
]

/** One empty place after the other bobs up. */
const waiting: Step[] = slots.flatMap((slot): Step[] => [
  {
    child: `slot_${slot}`,
    property: 'move',
    at: slot * 130,
    ms: 220,
    from: [0, 0],
    to: [0, -14],
    ease: 'quadOut',
  },
  {
    child: `slot_${slot}`,
    property: 'move',
    at: slot * 130 + 220,
    ms: 420,
    from: [0, -14],
    to: [0, 0],
    ease: 'backOut',
  },
])

const Head = (props: CommonProps) => <ItemHead left={28} top={22} {...props} />
const forPartner = (text: readonly [string, string]) => pageLooks('match_type', withPartner, () => ({ text }))

/** The search for an opponent or partner, and their entrance. The own side is below, as on the board. */
export const ViewMatching = component(
  {
    width,
    height,
    controllers: {
      match_type: matchTypes,
      match_state: ['searching', 'opponent found'],
      share_invitate: ['normal match', 'live invitation'],
    },
    transitions: {
      match_show: entrance,
      waiting: { auto: -1, page: ['match_state', 'searching'], steps: waiting },
    },
    sample: [
      {},
      { pages: { match_state: 'opponent found' } },
      { pages: { share_invitate: 'live invitation' } },
      { pages: { match_type: 'forever resound' } },
    ],
  },
  <>
    <Backdrop name="rays" />
    <loader name="loader_duel" center width={width} height={theme.tallest} mode="fill" show={found} />
    <column center align="center" width={width}>
      <stack width={560} height={TITLE} align="stretch">
        <Title
          text={['正在寻找对手', 'Finding a rival']}
          show={{ ...searching, share_invitate: 'normal match' }}
          on={forPartner(['正在寻找队友', 'Finding a partner'])}
        />
        <Title
          text={['等待观众加入', 'Waiting for a viewer']}
          show={{ ...searching, share_invitate: 'live invitation' }}
        />
        <Title
          name="txt_found"
          text={['对手登场！', 'Your rival!']}
          size={52}
          color={theme.tints.gold[0]}
          stroke={[8, theme.colours.night]}
          show={found}
          on={forPartner(['队友登场！', 'Your partner!'])}
        />
      </stack>
      <stack {...PLAYER_CARD}>
        <stack fill show={{ ...searching, match_type: withCards }}>
          <image fill src={banner('navy')} />
          <image left={28} top={22} width={84} height={84} src={emptyCell()} />
          <image left={38} top={30} src={icon('bust-in-silhouette', 64)} />
          <image left={132} top={34} src={title('? ? ?', 44, 'latin')} alpha={0.6} />
          <row left={0} right={0} bottom={28} justify="center" gap={9}>
            {slots.map(slot => (
              <image name={`slot_${slot}`} src={emptyCell()} width={104} height={122} />
            ))}
          </row>
        </stack>
        <ItemMatchRoleInfo name="item_role_info" show={{ match_type: 'forever resound' }} />
        <ItemMatchPlayer name="item_other" pages={{ side: 'opponent' }} show={found} />
        <Head name="itemHead_other" show={found} />
      </stack>
      <stack height={BETWEEN} />
      <stack {...PLAYER_CARD}>
        <ItemMatchPlayer name="item_me" />
        <Head name="itemHead_me" />
      </stack>
      <stack left={0} right={0} top={TITLE + PLAYER_CARD.height} height={BETWEEN}>
        <ItemBoneBase name="itemSearch" />
        <Caption
          name="txt_timeCount"
          sample="12s"
          size={28}
          width={68}
          height={40}
          show={{ ...searching, match_type: withCards }}
        />
        <Caption name="txt_roomID" sample="No. 204816" right={24} width={170} height={36} hidden />
        <ItemBoneBase name="item_battleAni" />
        <ItemBoneBase name="item_coorAni" />
      </stack>
      <row width={PLAYER_CARD.width} height={84} margin={[10, 0, 10, 0]} padding={[0, 12, 0, 20]} gap={10}>
        <image fill src={capsule()} />
        <image src={icon('light-bulb', 40)} />
        <Caption
          name="txt_tips"
          sample="match_hint_9"
          size={24}
          fit="height"
          most={68}
          grow={1}
          height={68}
          align={undefined}
        />
        <ButtonNextTip name="btn_changeTips" />
      </row>
      <ButtonSecond name="btn_cancel" title={['取消', 'Cancel']} width={260} margin={[0, 0, CHAT_LINE, 0]} />
    </column>
  </>,
)
