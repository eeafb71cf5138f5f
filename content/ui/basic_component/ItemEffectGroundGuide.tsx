/*
 * Lays an animated ring over a glow; the `color` controller changes the glow alone, and the ring
 * frames stay the same.
 */
import { component } from '#views'
import { glow, ring } from '../../art/backgrounds'
import { theme } from '../../theme'

const { gold, green, red } = theme.tints
/**
 * Runs from 0 to 5/6 and never reaches 1. Six frames at 90 ms make a round of 540 ms.
 */
const frames = [0, 1, 2, 3, 4, 5].map(step => ring(step / 6))

/** Glowing ring of the tutorial marker. */
export const ItemEffectGroundGuide = component(
  {
    width: 120,
    height: 120,
    passThrough: true,
    controllers: { color: ['colour 1', 'colour 2', 'colour 3'] },
    sample: [{}, { pages: { color: 'colour 2' } }, { pages: { color: 'colour 3' } }],
  },
  <>
    <image
      fill
      src={glow(gold[0], 120)}
      on={{ color: { 'colour 2': { src: glow(green[0], 120) }, 'colour 3': { src: glow(red[0], 120) } } }}
    />
    <movieclip name="effect" frames={frames} ms={90} fill />
  </>,
)
