/*
 * Starts a binding and reacts to the events of the account data, which startAccount must connect
 * first. The game's own accounts go through a window for name and password, while an external
 * service is queried directly. A query that finds no saved game leads to a bind, and one that
 * finds the player's own account just reports success. If it finds another game, the player may
 * choose between the two, as long as the account has logins left for the day.
 */
using LoadingUI;
using Messages;

namespace EducationUI;

/// <summary>Binds the player's game to an account. If that has a game already, the player chooses between the two.</summary>
public partial class EducationNode
{
    private const string BindingExplained =
        "1.未绑定过的数据，点击“前往绑定”，绑定相应平台的账号即可\n" +
        "2.已绑定过的数据，更换新设备后，在新设备中点击“绑定账号”，登陆此前绑定账号，即可进行存档选择\n" +
        "3.游戏[color=#ff8c00]不支持[/color]来回[color=#ff8c00]切换设备[/color]或同时[color=#ff8c00]使用2个设备[/color]游玩，" +
        "会导致[color=#ff8c00]数据错乱，装备丢失[/color]等异常，并无法恢复，请谨慎操作！ ！\n" +
        "4.已绑定的账号，如使用“删除数据”功能，该账号视为注销，无法再登陆\n" +
        "5.每个账号[color=#ff8c00]每天[/color]最多可通过“账号绑定”[color=#ff8c00]登录3次[/color]";

    /// <summary>During a sign-in, the sign-in screen handles the answers, not this one.</summary>
    private bool IsSigningIn => mainData.accountData!.thirdPartyAction == ThirdPartyAction.Login;

    public void bindAccount(string accountBindType, bool force = false) => mainData.bindAccount(accountBindType, force);

    public void queryAccount(string accountBindType) => mainData.queryAccount(accountBindType);

    public void switchAccount(string accountBindType)
    {
        // The game's own accounts need a typed name and password, so a window collects them and
        // sends the login itself.
        if (accountBindType == AccountBindType.Name)
            PopupManager.Instance.ShowWindow(new LoginWindow(LoginWindow.Login));
        else
            mainData.switchAccount(accountBindType);
    }

    /// <summary>Explains binding to the player, then starts it.</summary>
    public void tryBindAccount()
    {
        if (mainData.hasBindAccount)
            return;

        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey(
                "账号绑定说明"), LocalizedUtils.StringForKey(BindingExplained), SimpleAlertWindowType.CloseBtn, gotoBindAccount,
            okBtnTitle: LocalizedUtils.StringForKey("继续绑定"))
        {
            alignType = Align.Left,
        });
    }

    public void gotoBindAccount() => gotoBindAccountByPlatform(null);

    /// <param name="bindType">The external service; null for the game's own accounts.</param>
    public void gotoBindAccountByPlatform(string? bindType)
    {
        // BindWindow sends the bind or the query itself once the player has filled it in. An
        // external service needs no input here, so its account is queried at once.
        if (bindType is null or AccountBindType.Name)
            PopupManager.Instance.ShowWindow(new BindWindow());
        else
            queryAccount(bindType);
    }

    private void startAccount() => Scope.Listen(mainData.accountData, it =>
    {
        it.bindSuccAction += Account_BindSuccEvent;
        it.bindFailAction += Account_BindFailEvent;
        it.querySuccAction += Account_QuerySuccEvent;
        it.thirdPartyLoginFailEvent += OnNoSuchService;
        it.thirdPartyLogoutSuccEvent += Account_ThirdPartyLogoutSuccEvent;
    });

    private void Account_BindSuccEvent()
    {
        if (IsSigningIn)
            return;

        mainData.UploadNow(); // the player may change to another machine at once
        TellOfBinding("绑定成功");
    }

    private void Account_BindFailEvent(HttpRequest request)
    {
        // Other failures get no message here. When the bind came from BindWindow, that window
        // listens to the same request and lets the player correct his input.
        if (request.responseParam.status == AccountRules.OtherSaveChanged)
            TellOfBinding("绑定失败，当前账号数据已经变化，请重新绑定");
    }

    private void Account_QuerySuccEvent(AccountQueryResp resp)
    {
        if (IsSigningIn)
            return;

        var account = mainData.accountData!;
        // Missing data and an empty user ID both mean that the account has no game yet, so the
        // present one is bound without a question.
        if (resp.Data is not { UserId: not "" } found)
            account.bindStartByOpenId();
        else if (found.UserId == account.userId)
            TellOfBinding("绑定成功");
        else
            OfferChoiceOfSaves(found, PlatformName(account.thirdParty));
    }

    private void OfferChoiceOfSaves(AccountQueryModel found, string platform)
    {
        var facts = JsonParse.DeserializeObject<Dictionary<string, object?>>(found.AccountJson);
        // With a limit of 3 and one login counted, 2 are left. With 3 counted, 0 are left, and the
        // player is turned away before the found game is unpacked.
        var left = AccountRules.LoginsADay - facts.intValue("loginCountByOpenId");
        if (left <= 0)
        {
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("账号登录提醒"),
                LocalizedUtils.Format("该账号今日已通过“账号绑定”登录{0}次，无法继续登录，明日再来尝试吧～", Marked(AccountRules.LoginsADay))));
            return;
        }

        // Both games are prepared before the question is asked. The found one is unpacked into new
        // data roots, apart from those of the game in play.
        var here = AccountSwitchObject.Here(mainData);
        var there = AccountSwitchObject.There(LocalizedUtils.Format("{0}下历史存档", platform), facts, found.UserJson);
        var question = LocalizedUtils.Format(
            "诶，你登录的{0}下已经绑定过一份存档了，确定要登录该账号，进行存档选择吗？（每个账号每天最多可通过“账号绑定”登录{1}次，你今日还剩余{2}次机会）",
            platform, Marked(AccountRules.LoginsADay), Marked(left));
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"), question, SimpleAlertWindowType.OnlyOkBtn,
            () => PopupManager.Instance.ShowWindow(new AccountSwitchWindow(here, there)), okBtnTitle: LocalizedUtils.StringForKey("前往选择")));

        static string Marked(int count) => StringConvert.colorString($"{count}", "#FF6600");
    }

    /// <summary>
    /// A type without its own line gets the name of the Apple account, so a new service needs a
    /// line here.
    /// </summary>
    private static string PlatformName(string bindType) => LocalizedUtils.StringForKey(bindType switch
    {
        AccountBindType.Name => "游戏账号",
        AccountBindType.Facebook => "Facebook账号",
        AccountBindType.Quick => "Quick账号",
        _ => "苹果账号",
    });

    /// <summary>
    /// The sentence is itself the key of the translation, so pass it untranslated and without
    /// inserted values.
    /// </summary>
    private static void TellOfBinding(string sentence) =>
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(LocalizedUtils.StringForKey("提示"), LocalizedUtils.StringForKey(sentence)));

    private static void OnNoSuchService() => Toast.Show("暂不支持该登录方式");

    private static void Account_ThirdPartyLogoutSuccEvent()
    {
        AccountData.StartOver();
        LoadingNode.LoadingLoginType = Game.App.LoadingLoginType.None;
    }
}
