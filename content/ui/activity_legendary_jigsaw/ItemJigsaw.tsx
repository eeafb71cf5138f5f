import { component } from '#views'
import { lowButton } from '../../art/frames'
import { theme } from '../../theme'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ItemSlot } from '../theme/cells'
import { fadeOut } from '../theme/motion'
import { numbered, pageLooks } from '../theme/pages'
import { Caption } from '../theme/texts'
import { MARGIN, PIECE, PIECES, pieceCard } from './art'

const pieces = numbered('piece', PIECES)
const covered = { state: ['open', 'can be claimed'] }
const due = { state: 'can be claimed' }
const leads = { state: 'open', way: 'leads somewhere' }

/** A task that covers a part of the picture. */
export const ItemJigsaw = component(
  {
    ...PIECE,
    controllers: {
      state: ['open', 'can be claimed', 'gone'],
      way: ['none', 'leads somewhere'],
      place: pieces,
    },
    transitions: {
      show: [
        { property: 'scale', ms: 600, from: [1, 1], to: [0.2, 0.2], ease: 'backIn' },
        { property: 'rotation', ms: 600, from: [0], to: [40], ease: 'backIn' },
        ...fadeOut({ at: 400, ms: 200 }),
      ],
    },
    sample: [{ pages: { way: 'leads somewhere' } }, { pages: due }],
  },
  <column fill align="center" justify="around" padding={[24, 8, 30, 8]} show={covered}>
    <image
      left={-MARGIN}
      top={-MARGIN}
      src={pieceCard(0)}
      color={theme.tints.navy[0]}
      on={{
        ...pageLooks('place', pieces, (_, at) => ({ src: pieceCard(at) })),
        state: { 'can be claimed': { color: theme.tints.gold[1] } },
      }}
    />
    <graph name="mask" fill />
    <column live width={182} height={74} justify="center" touchable={false}>
      <Caption name="txt_task" sample={['合成英雄120次', 'Merge heroes 120 times']} size={21} />
      <Caption name="txt_per" sample="12/120" size={20} show={{ state: 'open' }} />
    </column>
    <stack width={66} height={66}>
      <ItemSlot scale={0.72} center />
    </stack>
    <stack width={130} height={44} touchable={false}>
      <image fill src={lowButton('blue')} show={leads} />
      <image fill src={lowButton('green')} show={due} />
      <Caption text="legendary_jigsaw_goto_task" size={22} show={leads} />
      <Caption text={['领取', 'Claim']} size={22} show={due} />
    </stack>
    <ItemBoneBase name="bone" center touchable={false} />
  </column>,
)
