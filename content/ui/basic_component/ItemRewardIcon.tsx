import { component } from '#views'
import { cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import {
  CellCount,
  CellPicture,
  ClaimMarks,
  paleWhenClaimed,
  QualityFrame,
  rewardStates,
} from '../theme/cells'
import { popIn } from '../theme/motion'
import { itemKinds } from '../theme/pages'
import { Count } from '../theme/texts'
import { ButtonHelp } from './ButtonHelp'

const heads = ['head', 'head frame', 'head without frame']

/** One reward as a picture with its count; its look follows the kind of item. */
export const ItemRewardIcon = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: {
      type: itemKinds,
      state: rewardStates,
      special: ['usual', 'highlighted'],
      expriy: ['permanent', 'timed'],
      info: ['no info button', 'info button'],
    },
    transitions: { shine: popIn({ child: 'loader_icon' }) },
    sample: [
      {},
      {
        pages: { type: 'chest', info: 'info button', state: 'can be claimed' },
        loader_icon: icon('wrapped-gift'),
      },
      {
        pages: { type: 'timed card', expriy: 'timed', state: 'claimed' },
        loader_icon: icon('identification-card'),
      },
    ],
  },
  <>
    <QualityFrame on={{ type: { hero: { src: undefined } } }} />
    <CellPicture name="loader_icon" sample={icon('gem-stone')} on={paleWhenClaimed} />
    <loader name="loader_frame" left={2} right={2} top={2} bottom={6} show={{ type: heads }} />
    <CellPicture name="loader_expression" show={{ type: 'emote' }} />
    <image fill src={cellHighlight()} show={{ special: 'highlighted' }} />
    <CellCount />
    <Count
      name="txt_expiry"
      sample={['7天', '7 days']}
      size={18}
      align={undefined}
      left={7}
      right={4}
      top={4}
      height={24}
      show={{ expriy: 'timed' }}
    />
    <ClaimMarks />
    <ButtonHelp name="btn_info" right={-18} top={-18} show={{ info: 'info button' }} />
  </>,
)
