/** What is loaded before the home screen shows, in this order. Packages bring their atlas pages. */
export default {
  home: { res: 'gui/game_home.fui,gui/game_homepage.fui' },
  common: { res: 'gui/game_items.fui,gui/basic_component.fui' },
}
