import type { BoxProps, CommonProps, InstanceProps, LayoutProps, LoaderProps, Picture, Step } from '#views'
import { card, cell, cellHighlight, itemCell, plate } from '../../art/frames'
import { done, redPoint } from '../../art/marks'
import { type Quality, theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemGridRender } from '../game_items/ItemGridRender'
import { wiggle } from './motion'
import { byQuality } from './pages'
import { Count } from './texts'

/** What every reward goes through. */
export const rewardStates = ['plain', 'can be claimed', 'claimed'] as const
export const trackStates = ['not reached', 'can be claimed', 'claimed'] as const

const waiting = { state: 'can be claimed' }

/** At the corner of what is the player's to take. */
export const ClaimPoint = (props: LayoutProps & Pick<CommonProps, 'show'>) => (
  <image name="img_point" right={-8} top={-8} src={redPoint()} show={waiting} {...props} />
)

/** A tick over a reward that was taken. */
export const ClaimedMark = (props: LayoutProps) => (
  <image center src={done()} show={{ state: 'claimed' }} {...props} />
)

/** For what turns pale once its reward is taken. */
export const paleWhenClaimed: CommonProps['on'] = { state: { claimed: { alpha: 0.5 } } }

/** For a `Card` with something to take: golden while it waits. */
export const claimLooks: CommonProps['on'] = {
  state: { 'can be claimed': { src: card('gold') }, claimed: { src: card('dull') } },
}

/** Over a cell: a gold frame and a red point while it can be claimed, then a tick. */
export const ClaimMarks = () => (
  <>
    <image name="img_frame" fill src={cellHighlight()} show={waiting} />
    <ClaimPoint />
    <ClaimedMark />
  </>
)

/** Shakes the item of a `PrizeSlot`, in its gold frame. */
export const shakePrize = (timing?: { ms: number }): Step[] =>
  ['item', 'img_frame'].flatMap(child => wiggle({ ...timing, child }))

/** The square of an item that is the player's to take, at some time. */
export const PrizeSlot = ({ children, ...box }: BoxProps) => (
  <stack width={theme.cell.size} height={theme.cell.size} {...box}>
    <ItemSlot on={paleWhenClaimed} />
    <ClaimMarks />
    {children}
  </stack>
)

/** Takes what a row holds. Then a tick stands in its place. */
export const ClaimButton = (props: InstanceProps) => (
  <>
    <ButtonMain name="btn_receive" title={['领取', 'Claim']} show={waiting} {...props} />
    <ClaimPoint />
    <image name="img_done" src={done(60)} show={{ state: 'claimed' }} />
  </>
)

/** The square in which code shows an item. */
export const ItemSlot = ({
  name = 'item',
  sample = itemCell('gem-stone', 'purple'),
  ...props
}: CommonProps & { sample?: Picture }) => <ItemGridRender name={name} sample={{ back: sample }} {...props} />

/** The square of a picture, in the colour of its quality. */
export const QualityFrame = ({
  quality = 'blue',
  pages,
  ...props
}: CommonProps & { quality?: Quality; pages?: readonly Quality[] }) => (
  <image fill src={cell(quality)} on={pages && byQuality(pages)} {...props} />
)

/** A picture inside its frame: clear of outline and lip. */
export const CellPicture = (props: LoaderProps) => (
  <loader left={8} right={8} top={6} bottom={12} {...props} />
)

/** A hero on a card: as large as its frame allows. */
export const HeroPicture = (props: LoaderProps) => (
  <CellPicture left={4} right={4} top={5} bottom={12} {...props} />
)

/** How many: at the lower right corner of a cell. */
export const CellCount = ({
  name = 'txt_num',
  sample = 'x12',
  ...props
}: { name?: string; sample?: string; size?: number } & CommonProps) => (
  <Count
    name={name}
    sample={sample}
    size={theme.text.small}
    left={4}
    right={7}
    bottom={6}
    height={26}
    {...props}
  />
)

/** For how long an item lasts: at the upper left corner of a cell. */
export const TimeTag = (props: Pick<CommonProps, 'show'>) => (
  <stack left={0} top={0} width={72} height={30} {...props}>
    <image fill src={plate('red')} />
    <Count name="txt_expiry" sample={['7天', '7 days']} size={18} align="center" width={64} height={24} />
  </stack>
)
