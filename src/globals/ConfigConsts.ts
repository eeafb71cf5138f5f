/** Names of well-known configuration entries. */
export class ConfigConsts {
  static readonly xml_vibrate = 'vibrate.xml'
  static readonly xml_random_name = 'radom_name.xml'
  static readonly xml_ui_scene = 'ui_scene.xml'
  static readonly xml_ui_scene_res_list = 'ui_scene_res_list.xml'
  static readonly xml_ui_scene_res_list_first = 'ui_scene_res_list_first.xml'
  static readonly xml_ui_scene_res_list_openingShow = 'ui_scene_res_list_openingShow.xml'
  static readonly xml_ui_scene_resource = 'ui_scene_resource.xml'
  static readonly xml_ui_bone_res_list = 'ui_bone_res_list.xml'
  static readonly xml_ui_scene_res_list_background_home = 'ui_scene_res_list_background_home.xml'
}
