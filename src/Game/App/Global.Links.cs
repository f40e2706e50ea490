namespace Game.App;

/// <summary>A friend request by way of an invitation link.</summary>
/// <param name="userId">The inviting player, if the link names him.</param>
/// <param name="deeplink">All parameters of the link, as JSON.</param>
public sealed record DeeplinkFriendAddObject(string? userId, string type, string deeplink);

/// <summary>Invitation links between players.</summary>
public sealed partial class Global
{
    /// <summary>Seconds for which the player's own link is used again: 50 days.</summary>
    private const int LinkLife = 4_320_000;

    private const string PurposeKey = "deep_link_value";
    private const string InviterKey = "deep_link_sub1";

    private Action<string>? getDeeplinkSuccAction;

    /// <summary>Requests that have not been sent to the server yet, the oldest first.</summary>
    public List<DeeplinkFriendAddObject> friendAddObjs { get; } = [];

    /// <summary>
    /// Requests a link that invites to this player. The callback waits until the link is there, and is dropped by the next request.
    /// </summary>
    public void getDeepLink(string userId, Action<string>? callback)
    {
        Log.Info($"getDeepLink:{userId}");
        getDeeplinkSuccAction = callback;
        ChannelManager.Instance.GenerateUserInviteLink(
            new() { ["channel"] = "mobile_share", ["campaign"] = "invite", [PurposeKey] = "inviteFriend", [InviterKey] = userId }, controller);
    }

    private void ListenForOwnLinks()
    {
        controller.onInviteLinkGeneratedAction += link => KeepLink("onInviteLinkGenerated", link);
        controller.onOpenStoreLinkGeneratedAction += link => KeepLink("onOpenStoreLinkGenerated", link);
        controller.onInviteLinkGeneratedFailureAction += static error => Log.Warning($"onInviteLinkGeneratedFailure:{error}");
    }

    private void ListenForInvitations(ChannelManager channel)
    {
        channel.appsflyerOnDeepLinkReceived += (_, link) => OnDeepLink(link);
        channel.appsflyerOnConversionDataSuccess += json => AddFriend(JsonParse.DeserializeObject<Dictionary<string, object?>>(json), json);
        channel.appsflyerOnConversionDataFail += static error => Log.Info($"onConversionDataFail:{error}");
        channel.appsflyerOnAppOpenAttribution += static data => Log.Info($"onAppOpenAttribution:{data}");
        channel.appsflyerOnAppOpenAttributionFailure += static error => Log.Info($"onAppOpenAttributionFailure:{error}");
    }

    private void KeepLink(string news, string link)
    {
        Log.Info($"{news}:{link}");
        var waiting = getDeeplinkSuccAction;
        getDeeplinkSuccAction = null;
        waiting?.Invoke(link);
        AccountDataHandler.Instance.dataRoot?.setDeeplink(link, NTPManager.Instance.time + LinkLife);
    }

    private void OnDeepLink(DeepLinkNews link)
    {
        Log.Info($"deep link: {link.Status}, {(link.IsDeferred ? "deferred" : "direct")}");
        if (link.Status == DeepLinkStatus.Found)
            AddFriend(link.Data, JsonParse.SerializeObject(link.Data));
    }

    private void AddFriend(Dictionary<string, object?>? link, string json)
    {
        if (link == null || link.GetValueOrDefault("af_status") is "Organic") // nobody has invited him
            return;

        var inviter = ObjectConvert.toString(link.GetValueOrDefault(InviterKey), null);
        Log.Info($"{PurposeKey}:{link.GetValueOrDefault(PurposeKey)} {InviterKey}:{inviter}");
        friendAddObjs.Add(new DeeplinkFriendAddObject(inviter, "deeplink", json));
    }
}
