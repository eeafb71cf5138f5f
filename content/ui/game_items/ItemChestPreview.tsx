import { component } from '#views'
import { theme } from '../../theme'
import { fadeIn } from '../theme/motion'
import { Note } from '../theme/texts'
import { ItemBoxPreviewHero } from './ItemBoxPreviewHero'

/** The heroes of the cards that the player has tapped. */
export const ItemChestPreview = component(
  {
    width: 530,
    height: 80,
    controllers: { show_preview: ['folded', 'heroes shown'] },
    transitions: { show_panel_preview: fadeIn({ child: 'list_preview' }) },
  },
  <>
    <graph fill color={theme.colours.paperEdge} radius={20} />
    <Note
      fill
      align="center"
      text={['点击卡牌，查看可能获得的英雄', 'Tap a card to see its heroes']}
      show={{ show_preview: 'folded' }}
    />
    <list
      name="list_preview"
      of={ItemBoxPreviewHero}
      layout="row"
      align="center"
      gap={6}
      selection="none"
      left={10}
      right={10}
      top={8}
      height={64}
      sample={5}
      show={{ show_preview: 'heroes shown' }}
    />
  </>,
)
