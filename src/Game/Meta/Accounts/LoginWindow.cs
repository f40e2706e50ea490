namespace Game.Meta;

/// <summary>
/// Registers or logs in by name: at the first start if the server requires it, or later to switch to another account.
/// </summary>
/// <param name="status"><see cref="Register"/> or <see cref="Login"/>.</param>
/// <param name="reload">Whether to load everything again after the login.</param>
public sealed class LoginWindow(string status, bool reload = true) : PasswordWindow(status)
{
    public const string Register = "Register", Login = "Login";

    /// <summary>Not at the first start, because there is no game to return to.</summary>
    public override bool CanAppQuit => IsSwitching;

    protected override HttpRequest[] Calls => [Call];

    private static AccountLoginHttpRequest Call => HttpUtils.Instance.accountLoginRequest;

    private bool IsSwitching => viewNode.status.SelectedPage == Login;

    protected override void OnInit()
    {
        base.OnInit();
        if (IsSwitching)
        {
            viewNode.tab.SelectedPage = "known";
            viewNode.warns.SelectedIndex = Account.hasBindAccount ? 0 : 1;
            viewNode.closeButton.Clicked.Add(CloseBtnEvent);
            return;
        }

        viewNode.appleButton.Visible = AccountManager.Instance.getAccountObj(AccountBindType.Apple) is { IsAvailable: true };
        viewNode.appleButton.Clicked.Add(static () => Account.registerAccount(AccountBindType.Apple));
        viewNode.guestButton.Clicked.Add(EnterAsGuest);
        viewNode.closeButton.Clicked.Add(EnterAsGuest);
    }

    protected override void SignUp(string name, string password)
    {
        AwaitAnswer();
        Call.requestRegisterByUserName(name, password);
    }

    protected override void SignIn(string name, string password)
    {
        if (IsSwitching && name.Equals(Account.BoundName, StringComparison.OrdinalIgnoreCase))
        {
            Toast.Show("当前用户已登录");
            return;
        }

        AwaitAnswer();
        if (HasMainScreen)
            educationData.UploadNow(Leave);
        else
            Leave(isSaved: true);

        // The login deletes the data on this machine, so the game must be uploaded first.
        void Leave(bool isSaved)
        {
            if (isSaved)
            {
                Account.loginStartByUserName(name, password);
                return;
            }

            StopWaiting();
            Toast.Show("存档尚未上传，暂时无法切换账号，请重试");
        }
    }

    protected override void OnAccepted(HttpRequest request)
    {
        base.OnAccepted(request);
        if (Call.body.Data.Type != LoginType.LoginByUserName)
            return;

        Toast.Show("登录成功");
        if (reload)
            AccountData.StartOver();
    }

    private void EnterAsGuest()
    {
        AwaitAnswer();
        Account.loginStart();
    }
}
