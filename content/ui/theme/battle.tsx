import {
  button,
  type ComponentOptions,
  type ComponentSource,
  component,
  type Picture,
  type Step,
} from '#views'
import { roundButton } from '../../art/frames'
import { glass } from '../../art/hud'
import { icon } from '../../art/icons'
import { type Tint, theme } from '../../theme'
import { pageLooks, pressed } from './pages'
import { Count } from './texts'

/** What the panels around a battle share. The boards lie in the middle of the screen, the bars at its edges. */
export const battleBars = { top: 88, bottom: 212 } as const
export const BOARD_HEIGHT = 418
/** The boards and the bars as they stand on the usual screen. */
export const battleField = { center: true, ...theme.stage } as const
/** Where, in the field, the free strip below each board's squares begins. */
export const strips = {
  other: battleBars.top + BOARD_HEIGHT - 48,
  own: battleBars.top + 2 * BOARD_HEIGHT - 48,
} as const

/** Of the views with the chat's buttons: some modes need the room where these usually stand. */
export const chatPlaces = ['usual', 'at the edge'] as const
export const atChatPlace = { chat: { 'at the edge': { move: [-153, 0] as [number, number] } } }

export const skinGroups = ['1', '2', '3', '4', '5', '6'] as const
export const gameMods = ['no pattern', 'versus', 'co-op'] as const

/** Swells at once and settles. */
export const punch = (child?: string, size = 1.3, ms = 260): Step[] => [
  { child, property: 'scale', ms, from: [size, size], to: [1, 1], ease: 'backOut' },
]

/** Shows a hidden child for so long. */
export const showFor = (child: string, ms: number): Step[] => [
  { child, property: 'visible', ms: 0, to: [1] },
  { child, property: 'visible', at: ms, ms: 0, to: [0] },
]

/** A hidden child lights up and dies down. */
export const flare = (child: string, strength: number, ms: number): Step[] => [
  ...showFor(child, ms),
  { child, property: 'alpha', ms, from: [strength], to: [0], ease: 'quadOut' },
]

/** There and back again: for transitions without an end. */
export const swing = (
  child: string,
  property: Step['property'],
  a: number[],
  b: number[],
  ms: number,
): Step[] => [
  { child, property, ms, from: a, to: b, ease: 'smooth' },
  { child, property, at: ms, ms, from: b, to: a, ease: 'smooth' },
]

/** A round button with a picture. With `pages`, its controller `isType` chooses among them. */
export function toolButton(tint: Tint, first: Picture, pages?: Record<string, Picture>): ComponentSource {
  const names = Object.keys(pages ?? {})
  const looks = pages && pageLooks('isType', names, page => ({ src: pages[page] }))
  return button(
    { width: theme.touch.least, height: theme.touch.least, controllers: pages && { isType: names } },
    <>
      <image
        center
        src={roundButton(tint, 52)}
        on={{ button: { down: { src: roundButton(tint, 52, 'down') } } }}
      />
      <image center src={first} width={32} height={32} margin={[0, 0, 5, 0]} on={{ ...pressed, ...looks }} />
    </>,
  )
}

/** A hero's running value on its card: a sign, set where it is placed, and the number under this name. */
export const badge = (text: string, controllers?: ComponentOptions['controllers']): ComponentSource =>
  component(
    { width: 64, height: 25, controllers },
    <>
      <image fill src={glass()} />
      <loader name="icon" left={2} top={2} width={21} height={21} sample={icon('skull', 32)} />
      <Count name={text} sample="128" size={18} align="center" left={21} right={2} top={0} bottom={0} />
    </>,
  )
