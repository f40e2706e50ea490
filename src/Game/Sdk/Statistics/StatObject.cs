/*
 * Gives a back end its output file, an empty method for each event and the helpers that build a
 * line. An event arrives from StatManager at one of the virtual methods; an override names the
 * parameters and usually calls onEvent or OnAdEvent, which lead to StatFile.Add. Subclasses may
 * override onEvent too, to add common parameters or drop events. StatFile turns the parameters
 * into JSON later, in the background, so each event needs its own StatValues, which must not
 * change after Add.
 */
namespace Game.Sdk;

/// <summary>A back end of the statistics. Subclasses override the events that they record.</summary>
public abstract partial class StatObject(string key)
{
    /// <summary>
    /// The key is also the file name. Keys must differ between back ends, because each StatFile has
    /// its own queue and lock and does not know of another that writes to the same path.
    /// </summary>
    protected StatFile Output { get; } = new(key);

    /// <summary>
    /// StatManager.Add calls this before it stores the back end, so no event arrives earlier, and
    /// an exception here keeps the back end out.
    /// </summary>
    public virtual void onInit() { }

    /// <summary>Writes waiting lines at the end of the program.</summary>
    public void dispose() => Output.Flush();

    /// <summary>
    /// The event methods are empty, not abstract, so that a back end can ignore what it does not
    /// record. A changed signature must be changed in StatManager and in the overrides too.
    /// </summary>
    public virtual void gt_game_init(int initid, string? initname, int initresult) { }
    public virtual void gt_game_register() { }
    public virtual void gt_game_login(int login, string? userId) { }
    public virtual void gt_game_logout(int onlinetime, LogoutMethod logout) { }
    public virtual void gt_ad_request(string? code_id) { }
    public virtual void gt_ad_send(string? code_id, string? ad_code) { }
    public virtual void gt_ad_button_show(string? ad_position_type, string? ad_position) { }
    public virtual void gt_ad_button_click(string? ad_position_type, string? ad_position) { }
    public virtual void gt_ad_show(string? ad_position_type, string? ad_position) { }
    public virtual void gt_ad_show_end(string? ad_position_type, string? ad_position, bool result) { }
    public virtual void gt_guide(int guide_id, string? guide_name) { }
    public virtual void gt_itemflow(
        StatItemType itemtype, int itemid, string? itemname, EduStatMethod addorreduce, int ichange, int itemleft, string? reason)
    { }
    public virtual void gt_equip_levelup(
        int equiptype, int equipid, string? equipname, int equipinstid, int beflv, int aflv, int befforgeLevel,
        int afforgelevel, int befquality, int afquality, string? reason)
    { }
    public virtual void gt_alivetime(string? userId, float time) { }
    public virtual void gt_set_userId(string? userId, string? registerTime) { }
    public virtual void gt_set_property(
        string? lastLoginTime, string? firstPayTime, string? lastPayTime, int maxStage, int trAtkLv, int trHpLv, int houseId,
        int houseLevel, int loginDay, float totalPay, double totalGold, double totalGem, double totalIron,
        double totalHonor, double totalKey4, double totalKey3, int vipLv, int vipPoint)
    { }
    public virtual void gt_pass_stage(int curStage, int maxStageOfCurRun) { }
    public virtual void gt_reset(int curStage, int maxStageOfCurRun) { }
    public virtual void gt_iap(
        string? type, string? name, string? productId, string? currency, float revenue, string? channel, bool success,
        bool firstPay, int count)
    { }
    public virtual void gt_throw_dice(int count) { }
    public virtual void gt_pass_house(int houseId) { }
    public virtual void gt_upgrade_part_level(int houseId, int partId, int partLevel) { }
    public virtual void gt_invite_friend(string? userId, string? otherUserId, string? imageUrlId, bool register) { }
    public virtual void gt_add_friend(string? userId, string? otherUserId) { }
    public virtual void gt_get_sticker(int id, int count) { }
    public virtual void gt_summerhd_task_claim(string? desc, double hdPoint, double exTicket, double specialExTicket) { }
    public virtual void gt_summerhd_draw(string? rewards, double hdPoint, double exTicket, double specialExTicket) { }
    public virtual void gt_summerhd_exchange(
        string? rewards, double hdPoint, double exTicket, double specialExTicket, string? cost)
    { }
    public virtual void gt_act_task_claim(
        string? actName, string? content1, double data1, double data2, double data3, double data4, double data5)
    { }
    /// <summary>
    /// Here actType is the last argument, while gt_act_draw has it second.
    /// </summary>
    public virtual void gt_act_cumtask_claim(
        string? actName, string? content1, double data1, double data2, double data3, double data4, double data5,
        string? actType)
    { }
    public virtual void gt_act_draw(
        string? actName, string? actType, string? content1, string? content2, double data1, double data2, double data3,
        double data4, double data5)
    { }
    public virtual void gt_act_exchange(
        string? actName, string? content1, double data1, double data2, double data3, double data4, double data5)
    { }
    public virtual void gt_redeemcode_claim(string? code, string? type) { }
    public virtual void gt_raw(
        string? event_name, string? act_type, string? act_content, string? act_data1, string? act_data2, string? act_data3,
        string? act_data4)
    { }

    /// <summary>
    /// Turns the outcome into the text that gt_ad_show_end writes.
    /// </summary>
    protected static string Result(bool rewarded) => rewarded ? EduStatKey.SuccResult : EduStatKey.FailResult;

    /// <summary>Later values replace earlier ones of the same name.</summary>
    protected static StatValues Join(StatValues values, params (string Name, object? Value)[] more)
    {
        // A replaced value keeps its old place in the ordered dictionary, so the order of names in
        // the line stays the same.
        foreach (var (name, value) in more)
            values[name] = value;
        // This is the same dictionary that came in, now changed, so callers must pass a new one
        // for each event.
        return values;
    }

    /// <summary>
    /// This basic form adds nothing to the event's own values. Code that calls Output.Add directly
    /// skips what an override adds or checks.
    /// </summary>
    protected virtual void onEvent(string name, params (string Name, object? Value)[] own) => Output.Add(name, Join([], own));

    /// <summary>Records an event of a tea button; nothing without a placement.</summary>
    protected void OnAdEvent(string name, string? positionType, string? scene, params (string, object?)[] own)
    {
        // The lookup uses the position, not its type.
        if (AdsManager.Instance.currentNetwork.getPlacement(scene) is not { } placement)
            return;

        // The call goes to the subclass's onEvent, so common parameters and the channel check
        // apply here too. The caller's own values come last and would replace one of these four if
        // they had the same name.
        onEvent(name,
        [
            ("ad_type", AdsTypeDesc.AdTypeRewardVideo), ("ad_position", scene), ("ad_position_type", positionType),
            ("rit_id", placement.placementId), .. own,
        ]);
    }
}
