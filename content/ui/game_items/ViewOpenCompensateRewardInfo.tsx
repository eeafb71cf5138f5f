/*
 * Stacks the received items, score, experience, compensation and waiting chests in one live column
 * over a dark mask, so hidden parts leave no gap. The mask is what takes the closing tap: texts
 * and decorations above it are untouchable to let taps through, and the page 'taps ignored' turns
 * the mask itself off. The opening is split into the transitions appear, darken and ask, which
 * code plays when each is due, while turn starts by itself and keeps the rays rotating.
 */
import { component, type Picture, type Show } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { RewardGrid } from '../theme/gains'
import { fadeIn } from '../theme/motion'
import { Caption, Quiet } from '../theme/texts'
import { ItemCompensatePanel } from './ItemCompensatePanel'
import { ItemConfirmShare } from './ItemConfirmShare'
import { ItemWaitChest } from './ItemWaitChest'

/**
 * stage is spread into the component's options, where the other screens write 640 by 1136, so this
 * one follows the theme's size.
 */
const { colours, tints, stage } = theme

/**
 * What differs between the two lines that Gain draws. Both fit side by side in their row of 600:
 * 286 + 12 + 286 = 598 - 14 = 584.
 */
interface GainProps {
  /**
   * Names of the text children, label first and number second. The two uses must not share a name,
   * or the children could not be told apart.
   */
  names: [info: string, amount: string]
  picture: Picture
  /**
   * Sample for the label only; the amount has its own fixed sample, "30".
   */
  sample: string
  /**
   * Goes to the whole row, so the capsule, the picture and both texts come and go together. With
   * one line hidden, the live row around them centres the other.
   */
  show: Show
}

/** Trophies or experience, apart from the items. */
const Gain = ({ names: [info, amount], picture, sample, show }: GainProps) => (
  <row width={286} height={54} gap={8} padding={[0, 18, 0, 12]} touchable={false} show={show}>
    <image fill src={capsule()} />
    <image src={picture} />
    <Quiet name={info} sample={sample} grow={1} height={40} />
    <Caption
      name={amount}
      sample="30"
      color={tints.green[0]}
      size={28}
      width={72}
      height={40}
      align="right"
    />
  </row>
)

/**
 * Builds sample data for one cell of the grid: reward('coin', 'blue') gives { pages: { quality:
 * 'blue' }, loader_icon: icon('coin', 96) }. The keys match the quality controller and the
 * loader_icon child of ItemReward, whose own sample is drawn at 96 too.
 */
const reward = (drawing: string, quality: string) => ({ pages: { quality }, loader_icon: icon(drawing, 96) })
/**
 * Four different qualities, so the sample shows several frame colours next to each other. Only
 * list_reward's sample uses them.
 */
const rewards = [
  reward('prince', 'orange'),
  reward('gem-stone', 'purple'),
  reward('coin', 'blue'),
  reward('old-key', 'white'),
]

/** What the player has just received, over the darkened screen. Its lines close up around what there is. */
export const ViewOpenCompensateRewardInfo = component(
  {
    ...stage,
    controllers: {
      show_score: ['hidden', 'score line'],
      show_exp: ['hidden', 'experience line'],
      compensate: ['none', 'duplicates compensated'],
      waitchest: ['none', 'chests waiting'],
      mask_close: ['a tap closes', 'taps ignored'],
      show_reward_tip: ['hidden', 'rebate tip'],
      special_box_txt: ['hidden', 'special tip'],
    },
    transitions: {
      appear: [
        { child: 'light', property: 'scale', ms: 500, from: [0.2, 0.2], to: [1, 1], ease: 'cubicOut' },
        ...fadeIn({ child: 'rays', ms: 600 }),
      ],
      darken: fadeIn({ child: 'mask', ms: 160 }),
      ask: ['itemConfirmShare', 'txt_close'].flatMap(child => fadeIn({ child, ms: 160 })),
      turn: { auto: -1, steps: [{ child: 'rays', property: 'rotation', ms: 12_000, from: [0], to: [90] }] },
    },
    sample: [
      {},
      {
        pages: {
          show_score: 'score line',
          show_exp: 'experience line',
          compensate: 'duplicates compensated',
          waitchest: 'chests waiting',
          show_reward_tip: 'rebate tip',
        },
      },
    ],
  },
  <>
    <graph
      name="mask"
      fill
      color={colours.nightDeep}
      opacity={0.94}
      on={{ mask_close: { 'taps ignored': { touchable: false } } }}
    />
    <image name="light" center src={glow(tints.blue[1])} width={900} height={900} alpha={0.55} />
    <image name="rays" center src={rays(tints.blue[0], 260)} width={1040} height={1040} />
    <column live left={0} right={0} top={0} bottom={0} justify="center" align="center" gap={8}>
      <stack width={560} height={180} touchable={false}>
        <graph fill />
        <graph name="sk_loader" left={280} top={116} width={1} height={1} />
      </stack>
      <row live width={600} height={54} justify="center" gap={12}>
        <Gain
          names={['txt_scoreInfo', 'txt_scoreNum']}
          picture={icon('trophy', 38)}
          sample="txt_get_score_reward"
          show={{ show_score: 'score line' }}
        />
        <Gain
          names={['txt_exp_info', 'txt_exp']}
          picture={icon('star', 38)}
          sample="player_role_exp_txt"
          show={{ show_exp: 'experience line' }}
        />
      </row>
      <RewardGrid name="list_reward" sample={rewards} />
      <ItemCompensatePanel name="item_compensate" show={{ compensate: 'duplicates compensated' }} />
      <column width={560} align="center" show={{ waitchest: 'chests waiting' }}>
        <Quiet
          name="txt_chestNum"
          sample={['还有3个宝箱等待开启', '3 chests still to open']}
          align="center"
          width={560}
          height={30}
          touchable={false}
        />
        <list
          name="list_chest"
          of={ItemWaitChest}
          layout="row"
          align="center"
          selection="none"
          width={560}
          height={96}
          sample={2}
        />
      </column>
      <row
        live
        width={560}
        height={32}
        gap={6}
        justify="center"
        touchable={false}
        show={{ show_reward_tip: 'rebate tip' }}
      >
        <Quiet name="txt_reward_tips" sample="openbox_rebate_text1" show={{ special_box_txt: 'hidden' }} />
        <Caption
          name="txt_reward_num"
          sample="3"
          color={tints.gold[0]}
          show={{ special_box_txt: 'hidden' }}
        />
        <Quiet
          name="box_10311"
          sample="openbox_rebate_special_10311"
          show={{ special_box_txt: 'special tip' }}
        />
      </row>
      <ItemConfirmShare name="itemConfirmShare" />
      {/* From here the tutorial's hand points at the button. */}
      <graph width={1} height={20} touchable={false} />
      <Quiet
        name="txt_close"
        sample="championship_text_close_view"
        align="center"
        width={560}
        height={32}
        touchable={false}
      />
    </column>
  </>,
)
