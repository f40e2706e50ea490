/*
 * Runs one attempt at a time with an outside account service. A public method calls Begin, which
 * records the service and the action and marks the attempt as running; the service answers through
 * the AccountManager events. End accepts the first answer, and OnSignedIn then sends the server
 * request that fits the recorded action. The On methods for requests pass the server's reply to
 * the caller's callbacks. Giving up the game follows its own path, through cleanup and
 * finalCleanup.
 */
using Engine;
using Game.App;
using Game.Core;
using Messages;

namespace Game.Net;

/// <summary>
/// Login means that an attempt is running, and it blocks new ones until a result replaces it.
/// </summary>
public enum ThirdPartyStatus { None, Login, Success, Failed }

/// <summary>
/// Remembered from Begin so that OnSignedIn knows which request to send.
/// </summary>
public enum ThirdPartyAction { None, Login, Bind, Switch, Register, Query }

/// <summary>Who the player is at an outside service.</summary>
public sealed record ChannelAccountData(string accountId, string accountName, string token, int subType, bool isRealNameVerified, bool isAdult);

// Ties a game to an outside account, finds it again, changes to it, and gives it up.
partial class AccountData
{
    /// <summary>
    /// Carries the argument of bindAccount over to OnSignedIn, where the request is made.
    /// </summary>
    private bool bindForce;

    public string thirdParty { get; private set; } = "";

    public ThirdPartyStatus thirdPartyStatus { get; private set; }

    public ThirdPartyAction thirdPartyAction { get; private set; }

    /// <summary>What the last attempt brought; none while one runs.</summary>
    public ChannelAccountData? channelAccObj { get; private set; }

    /// <summary>
    /// These four callbacks are plain properties, so a new assignment replaces the former one,
    /// unlike the events below.
    /// </summary>
    public Action? bindSuccAction { get; set; }

    public Action<HttpRequest>? bindFailAction { get; set; }

    public Action<AccountQueryResp>? querySuccAction { get; set; }

    public Action? queryFailAction { get; set; }

    public event Action<ChannelAccountData>? thirdPartyLoginSuccEvent;

    public event Action? thirdPartyLoginFailEvent;

    public event Action? thirdPartyLoginCancelEvent;

    public event Action? thirdPartyAlreadyBindEvent;

    public event Action? thirdPartyLogoutSuccEvent;

    public void bindAccount(string thirdParty, bool force = false)
    {
        if (Begin(thirdParty, ThirdPartyAction.Bind) is not { } channel)
            return;

        // Set only once Begin has agreed, so that a refused call cannot alter the running attempt,
        // and before the service starts, which may answer at once.
        bindForce = force;
        channel.bindAccount();
    }

    public void switchAccount(string thirdParty) => Begin(thirdParty, ThirdPartyAction.Switch)?.switchAccount();

    public void registerAccount(string thirdParty) => Begin(thirdParty, ThirdPartyAction.Register)?.registerAccount();

    public void queryAccount(string thirdParty) => Begin(thirdParty, ThirdPartyAction.Query)?.queryAccount();

    public void thirdPartyLogin(string thirdParty) => Begin(thirdParty, ThirdPartyAction.Login)?.guestLogin();

    /// <param name="forceUserId">Whose tie it replaces.</param>
    public void bindStartByOpenId(bool force = false, string? forceUserId = null)
    {
        // Without an account from a successful attempt nothing is sent.
        if (channelAccObj is { } account)
            Http.accountBindRequest.request(thirdParty, account.accountId, account.token, force, forceUserId);
    }

    public void loginStartByOpenId()
    {
        if (channelAccObj is { } account)
            Http.accountLoginRequest.requestLoginByOpenId(thirdParty, account.accountId, account.token);
    }

    /// <summary>Gives the game up: the tie, then everything on this machine. A new player begins.</summary>
    public void cleanup()
    {
        // With a tie, only the request goes out here and the local game stays until OnBindRemoved;
        // without one, the local game is dropped immediately.
        if (binds.Find(static bind => bind.hasBind) is { } bound)
            Http.accountRemoveBindRequest.request(bound.type, bound.aId, "");
        else
            finalCleanup();
    }

    /// <summary>
    /// Drops the local game and identity, then returns to the loading scene.
    /// </summary>
    public void finalCleanup(bool logout = true)
    {
        DropLocalGame();
        userId = "";
        userName = null;
        Adopt();
        // Saving follows the clearing, so that the emptied identity is what gets stored.
        Save();
        HttpConfig.userToken = "";
        Global.Instance.LoadNewScene(SceneName.Loading);
        // Time may have been slowed or stopped by the game left behind, and the loading scene
        // needs normal speed.
        Time.Scale = 1;
    }

    /// <summary>
    /// Each handler is removed before it is added, which does nothing the first time and keeps a
    /// repeated call from handling every answer twice. Any attempt in progress is forgotten as
    /// well.
    /// </summary>
    private void ListenToChannels()
    {
        var manager = AccountManager.Instance;
        manager.loginSuccessEvent -= OnSignedIn;
        manager.loginFailedEvent -= OnSignInFailed;
        manager.loginCancelEvent -= OnSignInCancelled;
        manager.alreadyBindEvent -= OnAlreadyBound;
        manager.logoutSuccessEvent -= OnSignedOut;
        manager.loginSuccessEvent += OnSignedIn;
        manager.loginFailedEvent += OnSignInFailed;
        manager.loginCancelEvent += OnSignInCancelled;
        manager.alreadyBindEvent += OnAlreadyBound;
        manager.logoutSuccessEvent += OnSignedOut;
        (thirdPartyStatus, thirdPartyAction, channelAccObj) = (ThirdPartyStatus.None, ThirdPartyAction.None, null);
    }

    /// <summary>None for an unknown service, and while an attempt runs.</summary>
    private ChannelAccountObject? Begin(string channel, ThirdPartyAction action)
    {
        // An unknown service is refused before any state changes, so the result of the last
        // attempt survives.
        if (thirdPartyStatus == ThirdPartyStatus.Login || AccountManager.Instance.getAccountObj(channel) is not { } service)
            return null;

        (thirdParty, thirdPartyStatus, thirdPartyAction, channelAccObj) = (channel, ThirdPartyStatus.Login, action, null);
        return service;
    }

    private void OnSignedIn(string accountId, string accountName, string token, int loginType, bool isRealNameVerified, bool isAdult)
    {
        if (!End(ThirdPartyStatus.Success))
            return;

        // Stored before the event and the switch, because listeners and both OpenId methods read
        // it from the property.
        channelAccObj = new ChannelAccountData(accountId, accountName, token, loginType, isRealNameVerified, isAdult);
        thirdPartyLoginSuccEvent?.Invoke(channelAccObj);
        // Login has no case of its own: it ends with the event, and any further step is left to
        // the listeners.
        switch (thirdPartyAction)
        {
            case ThirdPartyAction.Bind:
                bindStartByOpenId(bindForce);
                break;
            case ThirdPartyAction.Switch:
                loginStartByOpenId();
                break;
            case ThirdPartyAction.Register:
                Http.accountLoginRequest.requestRegisterByOpenId(thirdParty, accountId, token);
                break;
            case ThirdPartyAction.Query:
                Http.accountQueryRequest.request(thirdParty, accountId, token);
                break;
        }
    }

    private void OnSignInFailed(int errno)
    {
        if (End(ThirdPartyStatus.Failed))
            thirdPartyLoginFailEvent?.Invoke();
    }

    private void OnSignInCancelled()
    {
        // A cancelled attempt ends as Failed too, and only the event tells it from an error.
        if (End(ThirdPartyStatus.Failed))
            thirdPartyLoginCancelEvent?.Invoke();
    }

    private void OnAlreadyBound()
    {
        if (End(ThirdPartyStatus.Failed))
            thirdPartyAlreadyBindEvent?.Invoke();
    }

    /// <summary>
    /// Signing out is no answer to an attempt, so it is passed on whatever the status.
    /// </summary>
    private void OnSignedOut() => thirdPartyLogoutSuccEvent?.Invoke();

    /// <summary>
    /// Closes the running attempt and tells whether there was one. If a success is followed by a
    /// late cancel, the second call finds the status at Success, returns false, and its handler
    /// does nothing.
    /// </summary>
    private bool End(ThirdPartyStatus status)
    {
        if (thirdPartyStatus != ThirdPartyStatus.Login)
            return false;

        thirdPartyStatus = status;
        return true;
    }

    private void OnBind(HttpRequest request)
    {
        // The ties are read first, so that bindSuccAction already sees the new ones.
        ReadBinds(JsonParse.DeserializeObject<Dictionary<string, object?>>(Http.accountBindRequest.answer.Data.Json));
        bindSuccAction?.Invoke();
    }

    private void OnBindRefused(HttpRequest request)
    {
        // The caller's own reaction runs before the refusal is shown to the player.
        bindFailAction?.Invoke(request);
        ShowRefusal(request);
    }

    private void OnQuery(HttpRequest request) => querySuccAction?.Invoke(Http.accountQueryRequest.answer);

    private void OnQueryRefused(HttpRequest request)
    {
        queryFailAction?.Invoke();
        ShowRefusal(request);
    }

    /// <summary>
    /// Second half of cleanup, run once the tie on the server is gone.
    /// </summary>
    private void OnBindRemoved(HttpRequest request) => finalCleanup();
}
