import { type EventLife, pay } from '../play/eventLife'

export default [
  {
    clientType: 10080,
    page: 'ViewSongOfSun',
    act: game => pay(game, 'btn_buy'),
    pays: [14, 16, 20, 25, 29, 31, 200000],
  },
] satisfies EventLife[]
