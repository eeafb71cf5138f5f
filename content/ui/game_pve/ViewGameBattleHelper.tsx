import { component } from '#views'
import { pairFrame, wayOver } from '../../art/hud'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { swing } from '../theme/battle'

const merging = { functionID: 'merge two pieces' }
const corner = { left: 0, top: 0, touchable: false }

/** The assistant's hand. Code puts its parts where they are to point. */
export const ViewGameBattleHelper = component(
  {
    ...theme.stage,
    passThrough: true,
    controllers: { functionID: ['nothing', 'level a hero up', 'summon', 'merge two pieces'] },
    transitions: {
      finger: swing('hand', 'scale', [1, 1], [0.82, 0.82], 380),
      mixMove: [
        {
          child: 'hand',
          property: 'move',
          ms: 900,
          from: [0, 0],
          to: [0, 0],
          ease: 'smooth',
          label: 'startPos',
          endLabel: 'endPos',
        },
      ],
    },
    sample: { pages: merging },
  },
  <>
    <image name="frame_1" src={pairFrame()} {...corner} show={merging} />
    <image name="frame_2" src={pairFrame()} {...corner} show={merging} />
    <image name="way" src={wayOver()} {...corner} show={merging} />
    <image name="arrow_1" src={icon('down-arrow', 44)} {...corner} show={merging} />
    <image name="arrow_2" src={icon('down-arrow', 44)} {...corner} show={merging} />
    <image name="hand" src={icon('backhand-index-pointing-up', 72)} {...corner} />
  </>,
)
