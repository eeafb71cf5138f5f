import { ButtonFace, captionButton } from '../theme/buttons'

/** What a question offers. It is red where something is gone for good. */
export const ButtonAnswer = captionButton({
  tint: 'green',
  controllers: { tone: ['gain', 'loss'] },
  under: <ButtonFace tint="red" show={{ tone: 'loss' }} />,
  sample: [{ title: ['购买', 'Buy'] }, { pages: { tone: 'loss' }, title: ['离开', 'Leave'] }],
})
