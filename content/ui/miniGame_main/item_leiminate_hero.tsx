import { component } from '#views'
import { cell, cellHighlight } from '../../art/frames'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'

const COLOURS = ['red', 'green', 'blue', 'purple', 'orange'] as const

/** A piece of the eliminate game, in the colour of its kind. */
export const item_leiminate_hero = component(
  { width: 108, height: 108, controllers: { kind: COLOURS, selectState: ['plain', 'selected'] } },
  <>
    <image
      left={2}
      right={2}
      top={2}
      bottom={2}
      src={cell('red')}
      on={{ kind: Object.fromEntries(COLOURS.map(colour => [colour, { src: cell(colour) }])) }}
    />
    <ItemBoneBase name="item_bone" center="x" top={42} scale={0.74} touchable={false} />
    <image fill src={cellHighlight()} show={{ selectState: 'selected' }} />
  </>,
)
