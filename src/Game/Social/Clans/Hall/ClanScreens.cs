namespace Game.Social;

/// <summary>Common questions, explanations and error messages of the clan's screens.</summary>
public static class ClanScreens
{
    public static void Ask(string title, string question, Action confirmed) => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(
            title, question, SimpleAlertWindowType.ConfirmBtn, confirmed, okBtnTitle: LocalizedUtils.StringForKey("确定")));

    public static void ShowRules(string title, string rules) => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(title, rules, SimpleAlertWindowType.NoBtn) { alignType = Align.Left });

    /// <param name="usualCode">The code of <see cref="ClanErrorCode"/> whose text is used if the answer's code has none.</param>
    public static void TellRefusal(HttpRequest call, int usualCode) =>
        Toast.Show(ClanErrorCode.GetClanErrorMsg(call.responseParam.status, usualCode)!);
}
