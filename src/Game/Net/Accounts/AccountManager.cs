namespace Game.Net;

/// <summary>The kinds of accounts that can be bound to a saved game.</summary>
public static class AccountBindType
{
    /// <summary>An account of this game, with name and password.</summary>
    public const string Name = "name";

    public const string Facebook = "fb";
    public const string Apple = "apple";
    public const string Quick = "quick";
}

public enum ChannelAccountStatus { None, LoginQuery, LoginRequest, LoginSuccess, LoginFailed }

public delegate void OnLoginSuccAction(
    string accountId, string accountName, string token, int loginType, bool isRealNameVerified, bool isAdult);

public delegate void OnLoginFailAction(int errno);

/// <summary>A sign-in service. Each attempt ends in exactly one event.</summary>
public abstract partial class ChannelAccountObject
{
    /// <summary>The error if the service does not exist on this system.</summary>
    protected const int UnsupportPlatform = -10;

    private const int TimedOut = -1;

    public event OnLoginSuccAction? loginSuccessEvent;

    public event OnLoginFailAction? loginFailedEvent;

    public event Action? loginCancelEvent;

    public event Action? alreadyBindEvent;

    public event Action? logoutSuccessEvent;

    public ChannelAccountStatus status { get; protected set; }

    /// <summary>Whether the player can use it on this system.</summary>
    public virtual bool IsAvailable => false;

    public virtual void start() => status = ChannelAccountStatus.None;

    public virtual void stop()
    {
        UITimers.Remove(timeout);
        status = ChannelAccountStatus.None;
    }

    public virtual void bindAccount() => Attempt();

    public virtual void switchAccount() => Attempt();

    public virtual void registerAccount() => Attempt();

    public virtual void queryAccount() => Attempt();

    /// <summary>Starts the service's login.</summary>
    protected abstract void SignIn();

    protected void loginSuccess(string accountId, string accountName, string token)
    {
        Over(ChannelAccountStatus.LoginSuccess);
        loginSuccessEvent?.Invoke(accountId, accountName, token, 0, false, true);
    }

    protected void loginFailed(int errno)
    {
        Over(ChannelAccountStatus.LoginFailed);
        loginFailedEvent?.Invoke(errno);
    }

    protected void loginCancel()
    {
        Over(ChannelAccountStatus.LoginFailed);
        loginCancelEvent?.Invoke();
    }

    private void Attempt()
    {
        if (status == ChannelAccountStatus.LoginRequest)
            return;

        status = ChannelAccountStatus.LoginRequest;
        SignIn();
    }

    private void Over(ChannelAccountStatus end)
    {
        UITimers.Remove(timeout);
        status = end;
    }

    private void timeout() => loginFailed(TimedOut);
}

/// <summary>
/// Accounts of this game. The name is the account's id and the password its proof, which the server checks with every call.
/// </summary>
public sealed class NameAccountObject : ChannelAccountObject
{
    private (string Name, string Password)? typed;

    public override bool IsAvailable => true;

    /// <summary>Sets the player's input, which is used for the next attempt only.</summary>
    public void Enter(string name, string password) => typed = (name, password);

    protected override void SignIn()
    {
        var entered = typed;
        typed = null;
        if (entered is var (name, password))
            loginSuccess(name, name, password);
        else
            loginCancel();
    }
}

/// <summary>Signing in with Apple, which is not available on this system.</summary>
public sealed class AppleAccountObject : ChannelAccountObject
{
    protected override void SignIn() => loginFailed(UnsupportPlatform);
}

/// <summary>Signing in with Facebook, which is not available on this system.</summary>
public sealed class FacebookAccountObject : ChannelAccountObject
{
    protected override void SignIn() => loginFailed(UnsupportPlatform);
}

/// <summary>Owns the sign-in services and passes on their events.</summary>
public sealed class AccountManager : Singleton<AccountManager>
{
    private readonly Dictionary<string, ChannelAccountObject> accountObjs = [];

    public event OnLoginSuccAction? loginSuccessEvent;

    public event OnLoginFailAction? loginFailedEvent;

    public event Action? alreadyBindEvent;

    public event Action? loginCancelEvent;

    public event Action? logoutSuccessEvent;

    public NameAccountObject Names { get; } = new();

    /// <summary>Null for an unknown service.</summary>
    public ChannelAccountObject? getAccountObj(string accountType) => accountObjs.GetValueOrDefault(accountType);

    protected override void OnCreated()
    {
        base.OnCreated();
        Add(AccountBindType.Name, Names);
        Add(AccountBindType.Facebook, new FacebookAccountObject());
        Add(AccountBindType.Apple, new AppleAccountObject());
    }

    protected override void OnDestroyed()
    {
        foreach (var channel in accountObjs.Values)
            channel.stop();
        accountObjs.Clear();
        base.OnDestroyed();
    }

    private void Add(string type, ChannelAccountObject channel)
    {
        accountObjs[type] = channel;
        channel.loginSuccessEvent += (id, name, token, kind, verified, adult) =>
            loginSuccessEvent?.Invoke(id, name, token, kind, verified, adult);
        channel.loginFailedEvent += errno => loginFailedEvent?.Invoke(errno);
        channel.alreadyBindEvent += () => alreadyBindEvent?.Invoke();
        channel.loginCancelEvent += () => loginCancelEvent?.Invoke();
        channel.logoutSuccessEvent += () => logoutSuccessEvent?.Invoke();
        channel.start();
    }
}
