/** What is loaded before the home screen shows. Packages bring their atlas pages. */
export default {
  common: { res: 'gui/basic_component.fui,gui/game_items.fui' },
  home: { res: 'gui/game_home.fui,gui/game_homepage.fui' },
}
