/*
 * Offers the game one static method for each event, which passes its arguments through Report to
 * the method of the same name on each back end. Report does nothing while StatManager has no
 * instance, so events before that are lost. Back ends run in the order in which they were added,
 * and each ignores an event that it does not override. A new event needs a static method here, a
 * virtual one in StatObject and an override in at least one back end. Default values exist only on
 * the static methods, so overrides always get the full list of arguments.
 */
namespace Game.Sdk;

/// <summary>All events that can be reported. Each back end decides whether it records one, and under which name.</summary>
public sealed partial class StatManager
{
    /// <summary>
    /// One call can give different results: SSStatObject keeps it only for initid 1, and
    /// FbStatObject only once its channel is ready.
    /// </summary>
    public static void gt_game_init(int initid, string? initname, int initresult) =>
        Report(it => it.gt_game_init(initid, initname, initresult));

    /// <summary>
    /// The lambda captures nothing, so static is possible here; methods with arguments must capture
    /// them.
    /// </summary>
    public static void gt_game_register() => Report(static it => it.gt_game_register());

    public static void gt_game_login(int login, string? userId = "") => Report(it => it.gt_game_login(login, userId));

    /// <summary>
    /// StatManager.OnAppQuit calls this before it disposes the back ends, so that the last line is
    /// still written by their final flush. It passes the time since the app last got the focus, cut
    /// to a whole number.
    /// </summary>
    public static void gt_game_logout(int onlinetime, LogoutMethod logout) => Report(it => it.gt_game_logout(onlinetime, logout));

    public static void gt_ad_request(string? code_id) => Report(it => it.gt_ad_request(code_id));

    public static void gt_ad_send(string? code_id, string? ad_code) => Report(it => it.gt_ad_send(code_id, ad_code));

    /// <summary>
    /// Recorded by FbStatObject, and only if the position has a placement.
    /// </summary>
    public static void gt_ad_button_show(string? ad_position_type, string? ad_position) =>
        Report(it => it.gt_ad_button_show(ad_position_type, ad_position));

    public static void gt_ad_button_click(string? ad_position_type, string? ad_position) =>
        Report(it => it.gt_ad_button_click(ad_position_type, ad_position));

    /// <summary>
    /// Both recording back ends look up the placement by ad_position; ad_position_type is just
    /// written along.
    /// </summary>
    public static void gt_ad_show(string? ad_position_type, string? ad_position) =>
        Report(it => it.gt_ad_show(ad_position_type, ad_position));

    public static void gt_ad_show_end(string? ad_position_type, string? ad_position, bool result) =>
        Report(it => it.gt_ad_show_end(ad_position_type, ad_position, result));

    public static void gt_guide(int guide_id, string? guide_name) => Report(it => it.gt_guide(guide_id, guide_name));

    public static void gt_itemflow(
        StatItemType itemtype, int itemid, string? itemname, EduStatMethod addorreduce, int ichange, int itemleft, string? reason) =>
        Report(it => it.gt_itemflow(itemtype, itemid, itemname, addorreduce, ichange, itemleft, reason));

    /// <summary>
    /// Eight of the arguments are plain ints in a row, so the compiler does not notice when two are
    /// swapped. Check the order against StatObject after each change.
    /// </summary>
    public static void gt_equip_levelup(
        int equiptype, int equipid, string? equipname, int equipinstid, int beflv, int aflv, int befforgeLevel,
        int afforgelevel, int befquality, int afquality, string? reason) =>
        Report(it => it.gt_equip_levelup(equiptype, equipid, equipname, equipinstid, beflv, aflv, befforgeLevel, afforgelevel,
            befquality, afquality, reason));

    /// <summary>
    /// AfStatObject writes the time as a text, FbStatObject as a number.
    /// </summary>
    public static void gt_alivetime(string? userId, float time) => Report(it => it.gt_alivetime(userId, time));

    /// <summary>
    /// All three back ends record the user id, but only SSStatObject keeps registerTime.
    /// </summary>
    public static void gt_set_userId(string? userId, string? registerTime) =>
        Report(it => it.gt_set_userId(userId, registerTime));

    /// <summary>
    /// EducationData.statUserProperty fills this by position. Many neighbours have the same type,
    /// and totalKey4 comes before totalKey3, so a swap would compile and mix up the values without
    /// an error.
    /// </summary>
    public static void gt_set_property(
        string? lastLoginTime, string? firstPayTime, string? lastPayTime, int maxStage, int trAtkLv, int trHpLv, int houseId,
        int houseLevel, int loginDay, float totalPay, double totalGold, double totalGem, double totalIron,
        double totalHonor, double totalKey4, double totalKey3, int vipLv, int vipPoint) =>
        Report(it => it.gt_set_property(lastLoginTime, firstPayTime, lastPayTime, maxStage, trAtkLv, trHpLv, houseId,
            houseLevel, loginDay, totalPay, totalGold, totalGem, totalIron, totalHonor, totalKey4, totalKey3, vipLv,
            vipPoint));

    /// <summary>
    /// Both recording back ends name the event "af_pass_stage", but the stage is af_cur_stage in
    /// one file and cur_stage in the other.
    /// </summary>
    public static void gt_pass_stage(int curStage, int maxStageOfCurRun) =>
        Report(it => it.gt_pass_stage(curStage, maxStageOfCurRun));

    public static void gt_reset(int curStage, int maxStageOfCurRun) => Report(it => it.gt_reset(curStage, maxStageOfCurRun));

    /// <summary>
    /// AfStatObject keeps currency, revenue, count and product; SSStatObject also records the
    /// channel, the success and whether it is the first payment. Without a count the purchase
    /// counts as one item.
    /// </summary>
    public static void gt_iap(
        string? type, string? name, string? productId, string? currency, float revenue, string? channel, bool success,
        bool firstPay, int count = 1) =>
        Report(it => it.gt_iap(type, name, productId, currency, revenue, channel, success, firstPay, count));

    public static void gt_throw_dice(int count = 1) => Report(it => it.gt_throw_dice(count));

    public static void gt_pass_house(int houseId) => Report(it => it.gt_pass_house(houseId));

    public static void gt_upgrade_part_level(int houseId, int partId, int partLevel) =>
        Report(it => it.gt_upgrade_part_level(houseId, partId, partLevel));

    public static void gt_invite_friend(string? userId, string? otherUserId, string? imageUrlId, bool register) =>
        Report(it => it.gt_invite_friend(userId, otherUserId, imageUrlId, register));

    public static void gt_add_friend(string? userId, string? otherUserId) =>
        Report(it => it.gt_add_friend(userId, otherUserId));

    public static void gt_get_sticker(int id, int count) => Report(it => it.gt_get_sticker(id, count));

    public static void gt_summerhd_task_claim(string? desc, double hdPoint, double exTicket, double specialExTicket) =>
        Report(it => it.gt_summerhd_task_claim(desc, hdPoint, exTicket, specialExTicket));

    public static void gt_summerhd_draw(string? rewards, double hdPoint, double exTicket, double specialExTicket) =>
        Report(it => it.gt_summerhd_draw(rewards, hdPoint, exTicket, specialExTicket));

    public static void gt_summerhd_exchange(
        string? rewards, double hdPoint, double exTicket, double specialExTicket, string? cost) =>
        Report(it => it.gt_summerhd_exchange(rewards, hdPoint, exTicket, specialExTicket, cost));

    public static void gt_act_task_claim(
        string? actName, string? content1, double data1 = 0, double data2 = 0, double data3 = 0, double data4 = 0,
        double data5 = 0) =>
        Report(it => it.gt_act_task_claim(actName, content1, data1, data2, data3, data4, data5));

    /// <summary>
    /// The type comes last because it is optional; in gt_act_draw it is required and comes second.
    /// </summary>
    public static void gt_act_cumtask_claim(
        string? actName, string? content1, double data1 = 0, double data2 = 0, double data3 = 0, double data4 = 0,
        double data5 = 0, string? actType = "cumtask") =>
        Report(it => it.gt_act_cumtask_claim(actName, content1, data1, data2, data3, data4, data5, actType));

    /// <summary>
    /// Data that the caller leaves out arrive as 0 and are recorded as 0, so a line does not show
    /// whether a value was given.
    /// </summary>
    public static void gt_act_draw(
        string? actName, string? actType, string? content1, string? content2, double data1 = 0, double data2 = 0,
        double data3 = 0, double data4 = 0, double data5 = 0) =>
        Report(it => it.gt_act_draw(actName, actType, content1, content2, data1, data2, data3, data4, data5));

    public static void gt_act_exchange(
        string? actName, string? content1, double data1 = 0, double data2 = 0, double data3 = 0, double data4 = 0,
        double data5 = 0) =>
        Report(it => it.gt_act_exchange(actName, content1, data1, data2, data3, data4, data5));

    public static void gt_redeemcode_claim(string? code, string? type) => Report(it => it.gt_redeemcode_claim(code, type));

    /// <summary>
    /// Sends texts under the same event name as the gt_act_ methods, for activities whose values do
    /// not fit their numbers.
    /// </summary>
    public static void gt_raw(
        string? event_name, string? act_type, string? act_content = "", string? act_data1 = "", string? act_data2 = "",
        string? act_data3 = "", string? act_data4 = "") =>
        Report(it => it.gt_raw(event_name, act_type, act_content, act_data1, act_data2, act_data3, act_data4));
}
