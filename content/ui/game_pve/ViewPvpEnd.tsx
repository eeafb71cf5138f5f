import { component, type Step } from '#views'
import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CornerButtons, PigButton } from '../theme/endings'
import { fadeIn, fadeOut, popIn } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Count, Quiet } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'
import { ItemPvpEndBestHero } from './ItemPvpEndBestHero'
import { ItemPvpEndConsolation } from './ItemPvpEndConsolation'
import { ItemPvpEndLogPanel } from './ItemPvpEndLogPanel'
import { ItemPvpEndRank } from './ItemPvpEndRank'
import { ItemPvpEndResult } from './ItemPvpEndResult'
import { PanelAddAdditional } from './PanelAddAdditional'
import { PanelPvpEndReward } from './PanelPvpEndReward'

const offers = ['confirm only', 'share the win streak', 'share the first win of the day'] as const
const sharing = { btn_num: offers.slice(1) }
const rewarded = { ...sharing, isgetsharereward: 'share reward shown' }

/** From the top of one result panel to that of the next. */
const PANEL_STEP = 208
/** The confirm button comes where the summon button was: a finger that is still summoning must not press it. */
const CONFIRM_AT = 600

const slideIn = (child: string, from: number, at: number): Step[] => [
  { child, property: 'move', at, ms: 320, from: [from, 0], to: [0, 0], ease: 'cubicOut' },
  ...fadeIn({ child, at }),
]

/** The end of a ladder battle: both results, and after a win the rewards. */
export const ViewPvpEnd = component(
  {
    width: 640,
    height: 1136,
    clip: true,
    controllers: {
      page: ['results', 'rewards'],
      state_ad: ['no video bonus', 'video bonus offered'],
      btn_num: offers,
      isgetsharereward: ['share reward shown', 'hidden'],
      btn_share: ['recording can be shared', 'no recording'],
      show_pig: ['hidden', 'piggy-bank button shown'],
    },
    transitions: {
      start: [
        ...fadeIn({ ms: 200 }),
        ...popIn({ child: 'item_rank', at: 400 }),
        ...slideIn('result_other', 400, 250),
        ...slideIn('result_me', -400, 350),
        ...fadeIn({ child: 'item_best', at: 650 }),
        ...fadeIn({ child: 'item_consolation', at: 800 }),
        { child: 'btn_ensure', property: 'visible', at: CONFIRM_AT, ms: 0, from: [0], to: [1] },
        ...popIn({ child: 'btn_ensure', at: CONFIRM_AT }),
      ],
      moveUp: [
        ...fadeOut({ child: 'result_other', ms: 160 }),
        {
          child: 'result_me',
          property: 'move',
          ms: 320,
          from: [0, 0],
          to: [0, -PANEL_STEP],
          ease: 'cubicOut',
          endLabel: 'frame_end_me',
        },
      ],
      showAd: popIn({ child: 'panel_ad', at: 160 }),
    },
    sample: [
      { pages: { btn_share: 'no recording' } },
      {
        pages: {
          page: 'rewards',
          state_ad: 'video bonus offered',
          btn_num: offers[2],
          show_pig: 'piggy-bank button shown',
        },
      },
    ],
  },
  <>
    <Backdrop name="night" />
    <column center width={600} height={1136} padding={[4, 0, 0, 0]}>
      <ItemPvpEndBanner name="item_banner" />
      <stack height={720}>
        <column left={0} right={0} bottom={0} height={550} gap={PANEL_STEP - 200}>
          <ItemPvpEndResult name="result_other" pages={{ camp_type: 'other side' }} />
          <ItemPvpEndResult name="result_me" show={{ state_ad: 'no video bonus' }} />
          <ItemPvpEndBestHero name="item_best" show={{ page: 'results' }} />
          <Quiet
            name="text_other_show_id"
            sample={['对手ID：10482913', 'Rival ID: 10482913']}
            size={18}
            align="center"
            height={26}
            show={{ page: 'results' }}
          />
          <PanelAddAdditional
            name="panel_ad"
            left={0}
            top={0}
            show={{ page: 'rewards', state_ad: 'video bonus offered' }}
          />
          <PanelPvpEndReward name="panel_reward" left={0} top={PANEL_STEP - 2} show={{ page: 'rewards' }} />
        </column>
        {/* Over the cards: its badge grows when the player rises. */}
        <ItemPvpEndRank name="item_rank" left={0} top={14} />
      </stack>
      <stack height={100}>
        <ButtonMain
          name="btn_ensure"
          title="common_ensure"
          width={320}
          height={84}
          show={{ btn_num: offers[0] }}
        />
        <row left={0} right={0} top={20} height={76} justify="center" gap={16} show={sharing}>
          <ButtonSecond name="btn_flaunt" title={['分享', 'Share']} width={292} height={76} />
          <ButtonMain name="btn_ensure1" title="common_ensure" width={292} height={76} />
        </row>
        <row
          live
          left={0}
          top={-14}
          width={292}
          height={32}
          justify="center"
          gap={4}
          touchable={false}
          show={rewarded}
        >
          <Count name="txt_title" sample="UI_describe_157" />
          <loader name="loader_share_reward" width={30} height={30} sample={icon('gem-stone', 30)} />
          <Count name="txt_num" sample="x20" />
        </row>
      </stack>
      <ItemPvpEndConsolation name="item_consolation" right={0} top={30} />
      <CornerButtons show={{ btn_num: offers[0] }} />
      <PigButton />
      <ButtonIcon
        name="btn_share_record"
        title={['分享录像', 'Share clip']}
        icon={icon('movie-camera', 76)}
        left={8}
        top={70}
        show={{ btn_share: 'recording can be shared' }}
      />
    </column>
    <ItemPvpEndLogPanel name="ItemLogPanel" left={16} top={12} />
  </>,
)
