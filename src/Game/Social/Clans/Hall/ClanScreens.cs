namespace Game.Social;

/// <summary>How the clan's screens ask, explain and report a refusal.</summary>
public static class ClanScreens
{
    public static void Ask(string title, string question, Action confirmed) => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(
            title, question, SimpleAlertWindowType.ConfirmBtn, confirmed, okBtnTitle: LocalizedUtils.StringForKey("确定")));

    public static void ShowRules(string title, string rules) => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(title, rules, SimpleAlertWindowType.NoBtn) { alignType = Align.Left });

    /// <param name="usualCode">The one of <see cref="ClanErrorCode"/> whose text serves where the answer's has none.</param>
    public static void TellRefusal(HttpRequest call, int usualCode) =>
        Toast.Show(ClanErrorCode.GetClanErrorMsg(call.responseParam.status, usualCode)!);
}
