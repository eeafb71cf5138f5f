import { component, type Step } from '#views'
import { theme } from '../../theme'
import { LevelBadge, LevelNumber, levels } from '../theme/mergeLevels'
import { Count } from '../theme/texts'

const { size, radius } = theme.cell
const { gold } = theme.tints
/** Below the feet. */
const badge = { left: -3, bottom: -10 }
/** The new number falls onto its disc as the hero lands. */
const punch: Step = { property: 'scale', ms: 300, from: [2.6, 2.6], to: [1, 1], ease: 'quadIn' }
const corner = { right: 4, top: 0, width: 50, height: 26, sample: '12' }

/** Touch area over a square or a piece, with the piece's merge level. */
export const ItemTowerPositionInteractive = component(
  {
    width: size,
    height: size,
    controllers: {
      isPharaoh: ['normal', 'pharaoh'],
      show_anubis: ['hidden', 'shown'],
      show_boxing: ['hidden', 'shown', 'full'],
      show_select: ['hidden', 'shown'],
      level: levels,
    },
    transitions: { risen: ['mix_level', 'mix_level1'].map(child => ({ child, ...punch })) },
    sample: levels.map((level, i) => ({ pages: { level }, mix_level: `${i + 1}` })),
  },
  <>
    <graph
      name="graph_select"
      fill
      shape="rect"
      radius={radius}
      line={[4, gold[0]]}
      show={{ show_select: 'shown' }}
    />
    <LevelBadge {...badge} />
    <LevelNumber name="mix_level" {...badge} show={{ isPharaoh: 'normal' }} />
    <LevelNumber name="mix_level1" {...badge} color={gold[0]} show={{ isPharaoh: 'pharaoh' }} />
    <Count name="txt_anubis" {...corner} show={{ show_anubis: 'shown' }} />
    <Count
      name="txt_boxing"
      {...corner}
      show={{ show_boxing: ['shown', 'full'] }}
      on={{ show_boxing: { full: { color: gold[0] } } }}
    />
  </>,
)
