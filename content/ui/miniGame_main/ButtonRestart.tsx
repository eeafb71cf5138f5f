import { ButtonFace, captionButton } from '../theme/buttons'

/** The main button where no next level is open. */
export const ButtonRestart = captionButton({
  tint: 'blue',
  width: 280,
  height: 84,
  controllers: { weight: ['usual', 'main'] },
  under: <ButtonFace tint="green" show={{ weight: 'main' }} />,
  sample: [{ title: ['重玩', 'Replay'] }, { title: ['重玩', 'Replay'], pages: { weight: 'main' } }],
})
