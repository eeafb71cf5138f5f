import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { captionButton } from '../theme/buttons'
import { MODE_HEIGHT, ModeMark } from '../theme/modes'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Starts battles against other players. The page makes it wider while it stands alone. */
export const ButtonHomePvp = captionButton({
  tint: 'gold',
  width: 312,
  height: MODE_HEIGHT,
  controllers: {
    encourage: ['nothing', 'encouragement can be claimed with a video'],
    double: ['nothing', 'first wins pay double'],
  },
  sample: [
    {},
    { pages: { encourage: 'encouragement can be claimed with a video', double: 'first wins pay double' } },
  ],
  children: (
    <>
      <ItemBoneBase name="item_bone" data="15003201" on={pressed} />
      <Caption name="title" text={['对战', 'Versus']} size={52} stroke={[8, '#7a4306']} on={pressed} />
    </>
  ),
  over: (
    <>
      <ModeMark
        left={10}
        text={['额外奖励', 'Bonus']}
        tint="green"
        show={{ encourage: 'encouragement can be claimed with a video' }}
      />
      <ModeMark
        right={10}
        text={['金币双倍', 'Gold x2']}
        tint="red"
        show={{ double: 'first wins pay double' }}
      />
    </>
  ),
})
