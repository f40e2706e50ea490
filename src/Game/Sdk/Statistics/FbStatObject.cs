/*
 * Writes game starts, logins, guide steps, equipment changes and stage progress to the "mobile"
 * file. Each override only maps its arguments to parameter names; onEvent then checks the channel
 * and adds the common parameters. The events inherited from BreakStatObject and those sent through
 * OnAdEvent end in the same onEvent, so the check covers them too.
 */
using EducationUI;

namespace Game.Sdk;

/// <summary>The back end for loading, breaks, the tutorial and progress. It drops what comes before the channel is ready.</summary>
public sealed class FbStatObject() : BreakStatObject(StatName.Mobile)
{
    public override void gt_game_init(int initid, string? initname, int initresult) =>
        onEvent("game_init", ("initid", initid), ("initname", initname), ("initresult", initresult));

    public override void gt_game_login(int login, string? userId) =>
        onEvent("game_login", ("login", login), ("userId", userId));

    /// <summary>
    /// The rit_scene is the number 0 here but a text in SSStatObject, so the two overrides cannot
    /// be merged without changing the output.
    /// </summary>
    public override void gt_ad_show(string? ad_position_type, string? ad_position) =>
        OnAdEvent("ad_show", ad_position_type, ad_position, ("rit_scene", 0), ("rit_scene_describe", ad_position_type));

    public override void gt_ad_button_show(string? ad_position_type, string? ad_position) =>
        OnAdEvent("ad_button_show", ad_position_type, ad_position);

    public override void gt_guide(int guide_id, string? guide_name) =>
        onEvent("game_guide", ("guideid", guide_id), ("guidedesc", guide_name));

    /// <summary>
    /// Values before and after come in pairs: a rise from level 3 to 4 gives af_bef_lv 3 and
    /// af_af_lv 4.
    /// </summary>
    public override void gt_equip_levelup(
        int equiptype, int equipid, string? equipname, int equipinstid, int beflv, int aflv, int befforgeLevel,
        int afforgelevel, int befquality, int afquality, string? reason) =>
        onEvent("af_equip_change", ("af_equip_type", equiptype), ("af_equip_id", equipid), ("af_equip_name", equipname),
            ("af_equip_inst_id", equipinstid), ("af_bef_lv", beflv), ("af_af_lv", aflv), ("af_bef_forge_lv", befforgeLevel),
            ("af_af_forge_lv", afforgelevel), ("af_bef_quality", befquality), ("af_af_quality", afquality),
            ("af_reason", reason));

    public override void gt_alivetime(string? userId, float time) =>
        onEvent("af_alive_time", ("af_customer_user_id", userId), ("af_time", time));

    public override void gt_set_userId(string? userId, string? registerTime) => onEvent("set_user_id", ("user_id", userId));

    public override void gt_pass_stage(int curStage, int maxStageOfCurRun) =>
        onEvent("af_pass_stage", ("af_cur_stage", curStage), ("af_max_stage_of_currun", maxStageOfCurRun));

    public override void gt_reset(int curStage, int maxStageOfCurRun) =>
        onEvent("af_reset", ("af_cur_stage", curStage), ("af_max_stage_of_currun", maxStageOfCurRun));

    protected override void onEvent(string name, params (string Name, object? Value)[] own)
    {
        // The check runs for each event, and one that comes too early is lost, not queued.
        if (ChannelManager.isStatSDKInited)
            Output.Add(name, Join(getCommonParameter(), own));
    }

    /// <summary>
    /// A value of -1 stands for a missing EducationNode, and so differs from a real stage or count
    /// of 0.
    /// </summary>
    private static StatValues getCommonParameter() =>
        new() { ["af_max_stage"] = EducationNode.Instance?.maxStage ?? -1, ["af_reset"] = EducationNode.Instance?.resetCount ?? -1 };
}
