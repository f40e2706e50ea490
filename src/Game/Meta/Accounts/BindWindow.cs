namespace Game.Meta;

/// <summary>
/// Binds the player's game to a name and a password. A new account is bound at once. For a known one, the account's saved game is
/// requested, and the main screen lets the player choose.
/// </summary>
public sealed class BindWindow() : PasswordWindow("Bind")
{
    protected override HttpRequest[] Calls => [HttpUtils.Instance.accountBindRequest, HttpUtils.Instance.accountQueryRequest];

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.closeButton.Clicked.Add(CloseBtnEvent);
    }

    protected override void SignUp(string name, string password)
    {
        Enter(name, password);
        educationNode.bindAccount(AccountBindType.Name);
    }

    protected override void SignIn(string name, string password)
    {
        Enter(name, password);
        educationNode.queryAccount(AccountBindType.Name);
    }

    private void Enter(string name, string password)
    {
        AwaitAnswer();
        AccountManager.Instance.Names.Enter(name, password);
    }
}
