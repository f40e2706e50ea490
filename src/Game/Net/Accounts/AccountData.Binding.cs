/*
 * Runs one sign-in attempt at a time and turns its result into a call to the server. The public
 * methods go through Begin, which records service and action before the service starts; the
 * outcome comes back through the events of AccountManager, and End accepts only the first one.
 * OnSignedIn then sends the call that fits the recorded action. ListenToChannels must have run
 * before, or no outcome would arrive. Deleting a game takes another path: cleanup has the server
 * remove the binding, and finalCleanup then clears this machine.
 */
using EducationUI;
using LoadingUI;
using Messages;

namespace Game.Net;

public enum ThirdPartyStatus { None, Login, Success, Failed }

public enum ThirdPartyAction { None, Login, Bind, Switch, Register, Query }

/// <summary>The player's account at a sign-in service.</summary>
public sealed record ChannelAccountData(
    string accountId, string accountName, string token, int subType, bool isRealNameVerified, bool isAdult)
{
    /// <summary>Omits the token, which may be a password.</summary>
    public override string ToString() => accountId;
}

// Binds accounts to a saved game, loads games by their accounts, and deletes them.
partial class AccountData
{
    private readonly Scope channels = new();
    private bool bindForce;

    public string thirdParty { get; private set; } = "";

    /// <summary>
    /// Login blocks new attempts. The status covers the sign-in only: Success is set before the
    /// call to the server is even sent.
    /// </summary>
    public ThirdPartyStatus thirdPartyStatus { get; private set; }

    public ThirdPartyAction thirdPartyAction { get; private set; }

    /// <summary>The result of the last attempt; null while one is running.</summary>
    public ChannelAccountData? channelAccObj { get; private set; }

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
        // A refused call returns here, so it can't change bindForce for the attempt that is still
        // running.
        if (Begin(thirdParty, ThirdPartyAction.Bind) is not { } channel)
            return;

        // Must be set before the service starts: NameAccountObject answers inside bindAccount, so
        // OnSignedIn reads this before the next line returns.
        bindForce = force;
        channel.bindAccount();
    }

    public void switchAccount(string thirdParty) => Begin(thirdParty, ThirdPartyAction.Switch)?.switchAccount();

    public void registerAccount(string thirdParty) => Begin(thirdParty, ThirdPartyAction.Register)?.registerAccount();

    public void queryAccount(string thirdParty) => Begin(thirdParty, ThirdPartyAction.Query)?.queryAccount();

    /// <param name="forceUserId">The player whose binding is replaced.</param>
    public void bindStartByOpenId(bool force = false, string? forceUserId = null)
    {
        // Sends nothing without a successful sign-in: Begin sets channelAccObj to null, and a
        // failed or cancelled attempt leaves it so.
        if (channelAccObj is { } account)
            bindStartByOpenId(thirdParty, account.accountId, account.token, force, forceUserId);
    }

    public void bindStartByOpenId(string thirdParty, string openId, string token, bool force, string? forceUserId) =>
        Http.accountBindRequest.request(thirdParty, openId, token, force, forceUserId);

    public void queryStartByOpenId(string thirdParty, string openId, string token) =>
        Http.accountQueryRequest.request(thirdParty, openId, token);

    public void loginStartByOpenId()
    {
        if (channelAccObj is { } account)
            loginStartByOpenId(thirdParty, account.accountId, account.token);
    }

    /// <summary>Deletes the game: the binding, then everything on this machine. A new player begins.</summary>
    public void cleanup()
    {
        // Without a bound account the server has no binding to remove, so this machine is cleared
        // at once. Otherwise finalCleanup waits for OnBindRemoved, and a refusal leaves the local
        // game as it is.
        if (binds.Find(static bind => bind.hasBind) is not { } bound)
            finalCleanup();
        else if (Http.accountRemoveBindRequest is { status: not HttpStatus.Send } call)
            call.request(bound.type, bound.aId, ""); // a second answer would delete the new player's game
    }

    public void finalCleanup(bool logout = true)
    {
        // Has to come first, because it needs the loaded game and the userId that are given up
        // below.
        LeaveOthers();
        DropLocalGame();
        // With an empty id, loginStart registers a new guest instead of logging in.
        userId = "";
        userName = null;
        binds.Clear();
        // Follows the change of userId, which it passes on to HttpConfig. Save then stores the
        // emptied account before StartOver reloads the loading scene.
        Adopt();
        Save();
        HttpConfig.userToken = "";
        StartOver();
        LoadingNode.LoadingLoginType = LoadingLoginType.None;
    }

    /// <summary>
    /// For a player who never comes back: his clan might keep a leader, and his friends might give him stickers that nobody gets.
    /// </summary>
    private void LeaveOthers()
    {
        if (EducationNode.Instance?.mainData is not { } game)
            return;

        if (game.clanData is { hasClan: true } clan)
            Unheard<ClanQuitHttpRequest>().request(clan.clanId, userId ?? "");
        var parting = Unheard<FriendRemoveHttpRequest>();
        foreach (var friend in game.friendData?.Friends ?? [])
            parting.request(friend.UserId);

        // The next game would take a late answer for its own clan and friends.
        static T Unheard<T>() where T : HttpRequest, new()
        {
            var call = new T();
            call.initialize();
            call.discard();
            return call;
        }
    }

    /// <summary>Restarts the game for the current player.</summary>
    public static void StartOver()
    {
        SettingManager.Instance.CleanCacheData();
        PopupManager.Instance.ReloadLoadingScene();
    }

    /// <summary>
    /// Also resets the attempt: a status left at Login would make Begin refuse each later one.
    /// </summary>
    private void ListenToChannels()
    {
        channels.Clear(); // called again when the game starts over
        channels.Listen(AccountManager.Instance, it =>
        {
            it.loginSuccessEvent += OnSignedIn;
            it.loginFailedEvent += OnSignInFailed;
            it.loginCancelEvent += OnSignInCancelled;
            it.alreadyBindEvent += OnAlreadyBound;
            it.logoutSuccessEvent += OnSignedOut;
        });
        (thirdPartyStatus, thirdPartyAction, channelAccObj) = (ThirdPartyStatus.None, ThirdPartyAction.None, null);
    }

    /// <summary>Null for an unknown service, and while an attempt is running.</summary>
    private ChannelAccountObject? Begin(string channel, ThirdPartyAction action)
    {
        // Refuses before it changes anything, so a running attempt keeps its service and action.
        // The state below is set before the caller starts the service, because End drops an
        // outcome that finds another status than Login.
        if (thirdPartyStatus == ThirdPartyStatus.Login || AccountManager.Instance.getAccountObj(channel) is not { } service)
            return null;

        (thirdParty, thirdPartyStatus, thirdPartyAction, channelAccObj) = (channel, ThirdPartyStatus.Login, action, null);
        return service;
    }

    private void OnSignedIn(string accountId, string accountName, string token, int loginType, bool isRealNameVerified, bool isAdult)
    {
        if (!End(ThirdPartyStatus.Success))
            return;

        // Set before the event and the switch: bindStartByOpenId and loginStartByOpenId read the
        // account from here and would do nothing with null.
        channelAccObj = new ChannelAccountData(accountId, accountName, token, loginType, isRealNameVerified, isAdult);
        thirdPartyLoginSuccEvent?.Invoke(channelAccObj);
        // Example: bindAccount("name", true) has left the action Bind and bindForce true, so the
        // typed name and password go to the bind call with Force set.
        switch (thirdPartyAction)
        {
            case ThirdPartyAction.Bind:
                bindStartByOpenId(bindForce);
                break;
            case ThirdPartyAction.Switch:
                loginStartByOpenId();
                break;
            case ThirdPartyAction.Register:
                regsterStartByOpenId(thirdParty, accountId, token);
                break;
            case ThirdPartyAction.Query:
                queryStartByOpenId(thirdParty, accountId, token);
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
        if (End(ThirdPartyStatus.Failed))
            thirdPartyLoginCancelEvent?.Invoke();
    }

    private void OnAlreadyBound()
    {
        if (End(ThirdPartyStatus.Failed))
            thirdPartyAlreadyBindEvent?.Invoke();
    }

    /// <summary>
    /// A sign-out belongs to no attempt, so it is passed on without End and leaves the status
    /// alone.
    /// </summary>
    private void OnSignedOut() => thirdPartyLogoutSuccEvent?.Invoke();

    /// <summary>
    /// Lets an attempt end once. The first outcome finds Login, stores its status and returns true;
    /// a second finds Success or Failed, gets false, and its handler drops it.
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
        // ReadBinds clears the list before it fills it, so the answer replaces the bindings and
        // isn't added to them. They are saved before bindSuccAction runs, which therefore sees the
        // new state.
        ReadBinds(JsonParse.DeserializeObject<Dictionary<string, object?>>(Http.accountBindRequest.answer.Data.Json));
        Save();
        bindSuccAction?.Invoke();
    }

    private void OnBindRefused(HttpRequest request)
    {
        // Called for each failure, while ShowRefusal shows nothing for an unknown answer or for
        // OtherSaveChanged. In these two cases only this action can tell the player.
        bindFailAction?.Invoke(request);
        ShowRefusal(request);
    }

    private void OnQuery(HttpRequest request) => querySuccAction?.Invoke(Http.accountQueryRequest.answer);

    private void OnQueryRefused(HttpRequest request)
    {
        // Unlike a failed bind, a query without an answer gets a message of its own from
        // ShowFailure.
        queryFailAction?.Invoke();
        ShowFailure(request);
    }

    private void OnBindRemoved(HttpRequest request) => finalCleanup();
}
