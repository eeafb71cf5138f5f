import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption, Count } from '../theme/texts'

const film = icon('clapper-board', 42)
const onDouyin = { 'look on Douyin': { src: icon('play-button', 42) } }

/** Starts a video ad: how many are left, or how long until the next one. */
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
  over: (
    <>
      <Count name="txt_num" sample="3/5" fit="grow" right={10} top={-16} />
      <Count name="txt_time" sample="" size={18} align="center" left={0} right={0} bottom={-4} />
    </>
  ),
})
