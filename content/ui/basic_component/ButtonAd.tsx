import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

const film = icon('clapper-board', 42)
const onDouyin = { 'look on Douyin': { src: icon('play-button', 42) } }

/** Starts a video ad. */
export const ButtonAd = captionButton({
  tint: 'purple',
  controllers: { btn_ad: ['usual look', 'look on Douyin'] },
  sample: { title: ['免费', 'Free'] },
  children: (
    <>
      <loader name="icon" width={42} height={42} src={film} on={{ ...pressed, btn_ad: onDouyin }} />
      <Caption name="title" size={28} sample={['免费', 'Free']} on={pressed} />
    </>
  ),
})
