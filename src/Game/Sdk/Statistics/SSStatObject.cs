/*
 * Writes events to the "events" file in two forms. Those that go through onEvent, including the
 * ones inherited from BreakStatObject, also carry the environment and the progress that
 * getParameter reads at that moment. Those that call Output.Add directly ("game_init", "login" and
 * "user_set") carry just their own values, so they do not need a loaded player. The gt_act_
 * methods meet in OnActEvent, which gives them one event name and one set of parameter names.
 */
using EducationUI;

namespace Game.Sdk;

/// <summary>The back end with the most events; each carries the player's progress at that moment.</summary>
public sealed partial class SSStatObject() : BreakStatObject(StatName.Events)
{
    public override void gt_game_init(int initid, string? initname, int initresult)
    {
        // Other init steps are ignored here, while FbStatObject records each step once its channel
        // is ready.
        if (initid == 1)
            Output.Add("game_init", Join([], ("initid", initid), ("initname", initname), ("initresult", initresult)));
    }

    public override void gt_game_register() => onEvent("register", ("method", "default"), ("isSuccess", true));

    /// <summary>
    /// Only the account is kept; the login number is written by FbStatObject.
    /// </summary>
    public override void gt_game_login(int login, string? userId) => Output.Add("login", Join([], ("account_id", userId)));

    public override void gt_ad_show(string? ad_position_type, string? ad_position) =>
        OnAdEvent("ad_show", ad_position_type, ad_position, ("rit_scene", "0"), ("rit_scene_describe", ad_position_type));

    public override void gt_set_userId(string? userId, string? registerTime) =>
        Output.Add("user_set", Join([], ("user_id", userId), ("register_time", registerTime)));

    /// <summary>
    /// Shares the event name "user_set" with gt_set_userId; the parameters tell the two apart.
    /// Payment times and the two tr_ levels are left out when empty or 0, while the other values
    /// are written even at 0. With trAtkLv 0 and houseId 0 the line has house_id 0 but no
    /// tr_atk_lv.
    /// </summary>
    public override void gt_set_property(
        string? lastLoginTime, string? firstPayTime, string? lastPayTime, int maxStage, int trAtkLv, int trHpLv, int houseId,
        int houseLevel, int loginDay, float totalPay, double totalGold, double totalGem, double totalIron,
        double totalHonor, double totalKey4, double totalKey3, int vipLv, int vipPoint) =>
        Output.Add("user_set", Join([], [("last_login_time", lastLoginTime), ("max_scene_lev", maxStage),
            ("house_id", houseId), ("house_lev", houseLevel), ("login_day", loginDay), ("total_pay", totalPay), ("total_gold", totalGold),
            ("total_gem", totalGem), ("total_iron", totalIron), ("total_honor", totalHonor), ("total_key4", totalKey4),
            ("total_key3", totalKey3), ("vip_lv", vipLv), ("vip_point", vipPoint), .. IfGiven("first_pay_time", firstPayTime),
            .. IfGiven("last_pay_time", lastPayTime), .. IfGiven("tr_atk_lv", trAtkLv), .. IfGiven("tr_hp_lv", trHpLv)]));

    public override void gt_pass_stage(int curStage, int maxStageOfCurRun) =>
        onEvent("af_pass_stage", ("cur_stage", curStage), ("max_stage_of_currun", maxStageOfCurRun));

    /// <summary>
    /// The revenue is rounded to a whole number, and halves go to the even neighbour: 4.99 gives 5,
    /// but 2.5 gives 2. Both amount parameters get the same number. The success is written as "yes"
    /// or "no", while first_pay stays a boolean.
    /// </summary>
    public override void gt_iap(
        string? type, string? name, string? productId, string? currency, float revenue, string? channel, bool success,
        bool firstPay, int count) =>
        onEvent("purchase", [("content_type", type), ("content_name", name), ("content_id", productId),
            ("content_num", count), .. IfGiven("payment_channel", channel), ("currency", currency), ("is_success", success ? "yes" : "no"),
            ("first_pay", firstPay), ("currency_amount", (int)MathF.Round(revenue)), ("amount", (int)MathF.Round(revenue))]);

    public override void gt_throw_dice(int count) => onEvent("throw_dice", ("count", count));

    /// <summary>
    /// The given house replaces the house_id from getParameter: for houseId 3 the line says 3, even
    /// if the player's progress already says 4.
    /// </summary>
    public override void gt_pass_house(int houseId) => onEvent("pass_house", ("house_id", houseId));

    public override void gt_upgrade_part_level(int houseId, int partId, int partLevel) =>
        onEvent("upgrade_part_level", ("house_id", houseId), ("part_id", partId), ("part_level", partLevel));

    public override void gt_invite_friend(string? userId, string? otherUserId, string? imageUrlId, bool register) =>
        onEvent("invite_friend", [("user_id", userId), ("other_user_id", otherUserId), .. IfGiven("image_url_id", imageUrlId),
            ("register", register)]);

    public override void gt_add_friend(string? userId, string? otherUserId) =>
        onEvent("add_friend", ("user_id", userId), ("other_user_id", otherUserId));

    public override void gt_get_sticker(int id, int count) => onEvent("get_sticker", ("sticker_id", id), ("count", count));

    /// <summary>
    /// In all three summer events hdPoint is written under the name act_25summer_drawTicket.
    /// </summary>
    public override void gt_summerhd_task_claim(string? desc, double hdPoint, double exTicket, double specialExTicket) =>
        onEvent("act_25summer_claim", ("act_25summer_task_act_25summer_name", desc), ("act_25summer_drawTicket", hdPoint),
            ("act_25summer_exTicket", exTicket), ("act_25summer_specialExTicket", specialExTicket));

    public override void gt_summerhd_draw(string? rewards, double hdPoint, double exTicket, double specialExTicket) =>
        onEvent("act_25summer_draw", ("act_25summer_draw_rewards", rewards), ("act_25summer_drawTicket", hdPoint),
            ("act_25summer_exTicket", exTicket), ("act_25summer_specialExTicket", specialExTicket));

    public override void gt_summerhd_exchange(
        string? rewards, double hdPoint, double exTicket, double specialExTicket, string? cost) =>
        onEvent("act_25summer_exchange", ("act_25summer_rewards", rewards), ("act_25summer_drawTicket", hdPoint),
            ("act_25summer_exTicket", exTicket), ("act_25summer_specialExTicket", specialExTicket),
            ("act_25summer_exchange_cost", cost));

    public override void gt_act_task_claim(
        string? actName, string? content1, double data1, double data2, double data3, double data4, double data5) =>
        OnActEvent(actName, "task", content1, null, data1, data2, data3, data4, data5);

    /// <summary>
    /// The caller chooses the type here, while gt_act_task_claim and gt_act_exchange have a fixed
    /// one.
    /// </summary>
    public override void gt_act_cumtask_claim(
        string? actName, string? content1, double data1, double data2, double data3, double data4, double data5,
        string? actType) =>
        OnActEvent(actName, actType, content1, null, data1, data2, data3, data4, data5);

    public override void gt_act_draw(
        string? actName, string? actType, string? content1, string? content2, double data1, double data2, double data3,
        double data4, double data5) =>
        OnActEvent(actName, actType, content1, content2, data1, data2, data3, data4, data5);

    public override void gt_act_exchange(
        string? actName, string? content1, double data1, double data2, double data3, double data4, double data5) =>
        OnActEvent(actName, "exchange", content1, null, data1, data2, data3, data4, data5);

    public override void gt_redeemcode_claim(string? code, string? type) =>
        onEvent("redeemcode_claim", ("code", code), ("type", type));

    /// <summary>
    /// Uses the names of OnActEvent, but the data are texts and empty values are kept. A reader of
    /// "act_event" lines therefore finds both numbers and texts under event_act_data1.
    /// </summary>
    public override void gt_raw(
        string? event_name, string? act_type, string? act_content, string? act_data1, string? act_data2, string? act_data3,
        string? act_data4) =>
        onEvent("act_event", ("event_name", event_name), ("event_act_type", act_type), ("event_act_content1", act_content),
            ("event_act_data1", act_data1), ("event_act_data2", act_data2), ("event_act_data3", act_data3),
            ("event_act_data4", act_data4));

    /// <summary>
    /// The event's own values come second in Join, so they win over common ones of the same name.
    /// </summary>
    protected override void onEvent(string name, params (string Name, object? Value)[] own) =>
        Output.Add(name, Join(getParameter(), own));

    /// <summary>
    /// Returns an array of no or one element, to be spread into a parameter list. The pattern 0
    /// matches a boxed int only: a double 0 or a false would be kept.
    /// </summary>
    private static (string, object?)[] IfGiven(string name, object? value) => value is null or "" or 0 ? [] : [(name, value)];

    private static StatValues getParameter()
    {
        var values = new StatValues { ["env"] = EnvUtils.envStr };
        // Before the player's data are loaded, events are still written, but with env as their
        // only common parameter.
        if (EducationNode.Instance is not { mainData: { } data } main)
            return values;

        var player = StatProgress.Of(data);
        return Join(values, ("max_scene_id", data.chapterObj?.currentChapter ?? 0), ("max_scene_lev", data.chapterObj?.currentChapterData?.maxStage ?? 0),
            ("house_id", player.House), ("house_lev", player.HouseLevel), ("total_gold", data.totalGold),
            ("total_gem", data.totalGem), ("total_iron", data.totalIron),
            ("total_honor", data.totalHonor), ("total_key4", data.totalKey4),
            ("total_key3", data.totalKey3), ("vip_lv", player.VipLevel), ("vip_point", player.VipPoints),
            ("total_pay", player.TotalPay), ("af_reset", main.resetCount));
    }

    /// <summary>
    /// The data are numbered from 1 and are not filtered, so zeros stay. An exchange with no
    /// content and data1 = 3 gives no event_act_content1, event_act_data1 3, and 0 for
    /// event_act_data2 to event_act_data5.
    /// </summary>
    private void OnActEvent(string? name, string? type, string? content1, string? content2, params double[] data) => onEvent("act_event",
    [
        ("event_name", name), ("event_act_type", type),
        .. IfGiven("event_act_content1", content1), .. IfGiven("event_act_content2", content2),
        .. data.Select(static (value, index) => ($"event_act_data{index + 1}", (object?)value)),
    ]);
}
