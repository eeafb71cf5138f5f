import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { QualityFrame } from '../theme/cells'
import { allQualities } from '../theme/pages'

export const slotStates = ['empty', 'filled', 'closed'] as const

/** One slot of an array: its stone, or the shape that fits it. */
export const ItemRuneStoneSlot = component(
  { width: 56, height: 60, controllers: { state: slotStates, quality: allQualities } },
  <>
    <image fill src={emptyCell()} show={{ state: ['empty', 'closed'] }} />
    <QualityFrame pages={allQualities} show={{ state: 'filled' }} />
    <loader
      name="loader_icon"
      left={5}
      right={5}
      top={4}
      bottom={8}
      show={{ state: ['empty', 'filled'] }}
      on={{ state: { empty: { alpha: 0.35 } } }}
    />
    <image center src={icon('locked', 30)} show={{ state: 'closed' }} />
  </>,
)
