/*
 * Turns the status code of a refused clan call into text for the player. Both public overloads go
 * through MessageOf, which looks the code up in one table and has the text localized; they differ
 * in what they fall back to when the code has no entry.
 */
namespace Game.Social;

/// <summary>The server's status codes for refused clan calls, with their messages for the player.</summary>
public static class ClanErrorCode
{
    /// <summary>
    /// These numbers are compared with what the server sends, so a value changed only here would
    /// lose its message or show that of another failure.
    /// </summary>
    public const int ClanCreateFail = -5000;
    public const int ClanGetFail = -5001;
    public const int ClanApplyJoinFail = -5002;
    public const int UserInClan = -5003;
    public const int ClanSearchFail = -5004;
    public const int ClanDissolveFail = -5005;
    public const int UserNotInClan = -5006;
    public const int ClanQuitFail = -5007;
    public const int ClanApplyJoinNotFound = -5008;
    public const int ClanReplyJoinFail = -5009;
    public const int ClanUpdateFail = -5010;
    public const int ClanTrialGetRewardAckFail = -5011;
    public const int ClanMemReachMaxLimit = -5012;
    /// <summary>
    /// The message for this code has the 30 written out, so it must be changed together with
    /// Clan.MostApplications.
    /// </summary>
    public const int ClanApplyJoinReachMaxLimit = -5013;
    public const int ClanAddDonateFail = -5014;
    public const int ClanUpdateDonateFail = -5015;
    public const int ClanUpdateDonateReachMaxLimit = -5016;
    public const int ClanUpdateDonateReachEachUserMaxLimit = -5017;
    public const int ClanUpdateDonateMemQuitClan = -5018;
    public const int ClanNoPermission = -5019;
    public const int ClanMemQuitClan = -5020;
    public const int ClanUpdateRoleFail = -5021;

    /// <summary>The application already exists, which counts as a success.</summary>
    public const int AlreadyApplied = -5022;

    /// <summary>
    /// The texts also serve as keys for LocalizedUtils, so editing one here means editing its key
    /// in the translations. AlreadyApplied has no entry, since it counts as a success.
    /// </summary>
    private static readonly Dictionary<int, string> ErrorMsg = new()
    {
        [ClanCreateFail] = "门派创建出现了一点问题，请重新尝试",
        [ClanGetFail] = "暂时无法获取到门派信息",
        [ClanApplyJoinFail] = "申请发送失败，请重新尝试",
        [UserInClan] = "该玩家已加入其他门派",
        [ClanSearchFail] = "门派查询出现了一点问题，请重新尝试",
        [ClanDissolveFail] = "退出门派失败，请重新尝试",
        [UserNotInClan] = "该玩家已离开门派",
        [ClanQuitFail] = "退出门派失败，请重新尝试",
        [ClanApplyJoinNotFound] = "该申请已被处理",
        [ClanReplyJoinFail] = "申请处理失败，请重新尝试",
        [ClanUpdateFail] = "暂时无法获取到门派信息",
        [ClanTrialGetRewardAckFail] = "门派试炼奖励获得校验不通过",
        [ClanMemReachMaxLimit] = "门派成员数量已到达上限，无法通过申请",
        [ClanApplyJoinReachMaxLimit] = "该门派未处理的申请已超过30条，暂时无法发送申请",
        [ClanAddDonateFail] = "请求捐献失败，请稍后重试",
        [ClanUpdateDonateFail] = "捐献失败，请稍后重试",
        [ClanUpdateDonateReachMaxLimit] = "该捐献已达到上限，无法捐献",
        [ClanUpdateDonateReachEachUserMaxLimit] = "你已成功捐献，请勿重复尝试！",
        [ClanUpdateDonateMemQuitClan] = "对方已退出门派，无法向其捐献碎片",
        [ClanNoPermission] = "没有对应的权限",
        [ClanMemQuitClan] = "对方已退出门派，无法操作",
        [ClanUpdateRoleFail] = "设置角色失败，请稍后重试",
    };

    public static string GetClanErrorMsg(int code, string defaultString) => MessageOf(code) ?? defaultString;

    /// <summary>
    /// Null if neither code has an entry. A code of -1 with ClanQuitFail as default gives the
    /// message of -5007. AlreadyApplied would end in the default's message too, so callers must
    /// handle it before they ask for a text.
    /// </summary>
    public static string? GetClanErrorMsg(int code, int defaultCode) => MessageOf(code) ?? MessageOf(defaultCode);

    private static string? MessageOf(int code) =>
        ErrorMsg.TryGetValue(code, out var text) ? LocalizedUtils.StringForKey(text) : null;
}
