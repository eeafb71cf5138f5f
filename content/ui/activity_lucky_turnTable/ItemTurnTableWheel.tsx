import { component } from '#views'
import { roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { onWheel, pointer, WHEEL, wheel } from './art'
import { ItemTurnTablePrize } from './ItemTurnTablePrize'

const COLOURS = ['#ec4b3f', '#2f6fe4', '#46b53a', '#8f45e0', '#ff9a1f']

/** The wheel stands still; its pointers turn. */
export const ItemTurnTableWheel = component(
  { width: WHEEL, height: WHEEL, controllers: { type: ['one pointer', 'five pointers'] } },
  <>
    <image fill src={wheel()} />
    {Array.from({ length: 8 }, (_, at) => {
      const [x, y] = onWheel(45 * at, 134)
      return <ItemTurnTablePrize key={String(at)} name={`prize_${at + 1}`} left={x - 42} top={y - 42} />
    })}
    {COLOURS.map((colour, at) => (
      <image
        key={colour}
        name={`arrow_${at}`}
        center
        src={pointer(colour)}
        touchable={false}
        show={at ? { type: 'five pointers' } : undefined}
      />
    ))}
    <image center src={roundButton('gold', 72)} />
    <image center src={icon('star', 42)} margin={[0, 0, 6, 0]} />
  </>,
)
