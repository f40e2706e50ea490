/*
 * Gives the statistics one spelling for each event and parameter name. The values are what a
 * report carries, so a changed value counts as a different name there, while renaming a constant
 * changes nothing in the data. Most values start with "af_", but not all, so a value can't be
 * derived from its constant's name.
 */
namespace Game.Sdk;

/// <summary>Names of events and parameters in the statistics.</summary>
public static class CustomInAppEvents
{
    public const string CLICK_BUTTON = "af_click_button";
    public const string ALIVE_TIME = "af_alive_time";
    public const string PASS_STAGE = "af_pass_stage";
    public const string RESET = "af_reset";
    public const string EVENT_LEVEL_ACHIEVED = "af_event_level_achieved";
    /// <summary>
    /// This value has no "af_" prefix, nor have SCREEN_NAME, AD_REWARDED_VIDEO and AD_USD.
    /// </summary>
    public const string SCREEN_VIEW = "screen_view";
    public const string AD_VIEW = "af_ad_view";
    public const string POPUP = "af_popup";
    public const string SUBSCRIBE = "af_subscribe";
    public const string BINDING = "af_binding";
    public const string BUTTON_NAME = "af_button_name";
    public const string TIME = "af_time";
    public const string EVENT_ID = "af_event_id";
    public const string SCREEN_NAME = "screen_name";
    public const string AD_TYPE = "af_adrev_ad_type";
    public const string AD_SCENE = "af_ad_scene";
    public const string VIEW = "af_view";
    public const string IS_FREE_TRIAL = "af_is_free_trial";
    public const string SOCIAL_TYPE = "af_social_type";
    public const string MAX_STAGE = "af_max_stage";
    public const string MAX_STAGE_OF_CURRUN = "af_max_stage_of_currun";
    public const string CUR_STAGE = "af_cur_stage";
    public const string CUR_RESET_COUNT = "af_cur_reset_count";
    public const string AD_REWARDED_VIDEO = "rewarded_video";
    public const string AD_USD = "USD";
    public const string RESET_COUNT = "af_reset_count";
    public const string EQUIP_TYPE = "af_equip_type";
    public const string EQUIP_ID = "af_equip_id";
    public const string EQUIP_INST_ID = "af_equip_inst_id";
    public const string EQUIP_NAME = "af_equip_name";
    public const string BEF_LV = "af_bef_lv";
    /// <summary>
    /// The prefix comes on top of the constant's own AF_, hence the doubled "af_af_"; AF_FORGE_LV
    /// and AF_QUALITY follow the same pattern.
    /// </summary>
    public const string AF_LV = "af_af_lv";
    public const string BEF_FORGE_LV = "af_bef_forge_lv";
    public const string AF_FORGE_LV = "af_af_forge_lv";
    /// <summary>
    /// Same value as BEF_LV, so the two can't be separate keys in one set of parameters.
    /// </summary>
    public const string BEF_ = "af_bef_lv";
    public const string BEF_QUALITY = "af_bef_quality";
    public const string AF_QUALITY = "af_af_quality";
    public const string REASON = "af_reason";
}
