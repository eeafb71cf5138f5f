import { type BoxProps, type ComponentSource, component, type Picture, type Step } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { card, groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemGrandPrize } from '../activity_lucky_star/ItemGrandPrize'
import { ButtonAdd } from '../basic_component/ButtonAdd'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { Amount } from './Amount'
import { ItemSlot } from './cells'
import { wiggle } from './motion'
import { Caption } from './texts'

// What the boards of draws are made of.

/** For a page that shows what it costs beside what is owned. */
export const enoughPages = { is_enough: ['enough', 'lacking'] } as const

/** The coins of a board, and the way to more. `priced`: the page has `enoughPages`. */
export const CoinPurse = ({ coin, priced }: { coin: string; priced?: boolean }) => (
  <row live hugs gap={2} width={230} height={58}>
    <Amount
      held
      width={170}
      icon="loader_coin"
      picture={icon(coin, 36)}
      text="txt_coin_num"
      sample="60/1"
      looks={priced ? { is_enough: { lacking: { color: '#ff9a8a' } } } : undefined}
    />
    <ButtonAdd name="btn_loader_add" />
  </row>
)

/** Light that bursts out behind a grand prize, in the transition `burst`. */
export const Burst = () => <image name="img_burst" center src={rays(theme.tints.gold[0], 240)} alpha={0} />

export const burst: Step[] = [
  { child: 'img_burst', property: 'scale', ms: 900, from: [0.3, 0.3], to: [1.6, 1.6], ease: 'cubicOut' },
  { child: 'img_burst', property: 'rotation', ms: 900, from: [0], to: [70] },
  { child: 'img_burst', property: 'alpha', ms: 100, from: [0], to: [1] },
  { child: 'img_burst', property: 'alpha', at: 500, ms: 400, to: [0] },
]

/** A position that hides a prize behind this picture. */
export const hidingCell = (back: Picture): ComponentSource =>
  component(
    {
      width: back.width,
      height: back.height,
      controllers: { item_state: ['face down', 'face up'], is_great_prize: ['usual', 'grand'] },
      transitions: {
        flip: [
          { property: 'scale', ms: 140, from: [1, 1], to: [0, 1.12], ease: 'quadIn', endLabel: 'center' },
          { property: 'scale', at: 140, ms: 220, to: [1, 1], ease: 'backOut' },
        ],
        move: [
          { property: 'move', ms: 320, from: [0, 0], to: [0, 0], ease: 'cubicInOut', endLabel: 'pos' },
          { property: 'move', at: 520, ms: 360, to: [0, 0], ease: 'backOut' },
        ],
        shake: wiggle({ child: 'back', ms: 400 }),
        burst,
      },
      sample: [{}, { pages: { item_state: 'face up', is_great_prize: 'grand' } }],
    },
    <stack fill>
      <Burst />
      <image
        fill
        src={card()}
        show={{ item_state: 'face up' }}
        on={{ is_great_prize: { grand: { src: card('warm') } } }}
      />
      <image center src={glow()} show={{ is_great_prize: 'grand' }} />
      <ItemSlot margin={[0, 0, 6, 0]} show={{ item_state: 'face up' }} />
      <image right={-4} top={-6} src={icon('crown', 38)} rotation={18} show={{ is_great_prize: 'grand' }} />
      <loader name="back" fill src={back} show={{ item_state: 'face down' }} />
    </stack>,
  )

/** The floor's number, its grand prizes, and the way to those of all floors. */
export const FloorStrip = ({
  of = ItemGrandPrize,
  gap = 8,
  text = ['本层大奖', 'Grand prizes'],
}: {
  of?: ComponentSource
  gap?: number
  text?: [chinese: string, english: string]
}) => (
  <row height={108} padding={[0, 12, 0, 16]} gap={8}>
    <image fill src={groove()} />
    <column width={150}>
      <Caption name="txt_floor" sample={['第12层', 'Floor 12']} size={32} height={44} />
      <Caption text={text} size={20} color={theme.tints.gold[0]} height={30} />
    </column>
    <list
      name="list_grand"
      of={of}
      layout="row"
      gap={gap}
      scroll={false}
      selection="none"
      grow={1}
      height={of.options.height}
      sample={3}
    />
    <ButtonIcon name="btn_detail" title={['奖励', 'Prizes']} icon={icon('clipboard', 76)} />
  </row>
)

export const Positions = ({
  of,
  count,
  ...box
}: { of: ComponentSource; count: number } & Pick<BoxProps, 'width' | 'height'>) => (
  <list
    name="item_list"
    of={of}
    layout="grid"
    gap={8}
    scroll={false}
    selection="none"
    sample={count}
    {...box}
  />
)
