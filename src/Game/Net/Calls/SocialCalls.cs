/*
 * Fills and starts the calls for the combined fetch, the values that players change for each
 * other, the mails and the invite codes. The typed request methods write their arguments into body
 * before the inherited request() starts the sending; the mail call has no such method and is
 * started directly. Changes of values can be sent one by one or as a list, and both ways end in
 * the same method.
 */
using Messages;

namespace Game.Net;

public static class AllHttp
{
    public const string Get = "all/get";
    public const string InteractGet = "all/interactGet";
    public const string InteractSet = "all/interactSet";
    public const string Set = "all/set";
}

public static class InviteCodeHttp
{
    public const string Claim = "inviteCode/claim";
    public const string Get = "inviteCode/get";
    public const string Update = "inviteCode/update";
}

public static class MailHttp
{
    public const string Get = "mail/get";
    public const string Set = "mail/set";
}

/// <summary>
/// The numbers are sent through a cast, so they must not change. They start at 1, so a query whose
/// CalType was left at 0 matches no member.
/// </summary>
public enum AllInteractCalType
{
    Set = 1,
    Add = 2,
    Sub = 3,
}

/// <summary>The one big fetch after the start.</summary>
public sealed class AllGetHttpRequest : HttpRequest<AllGetReq, AllGetResp>
{
    public override string path => AllHttp.Get;

    public void request(AllGetQuery query)
    {
        body.Data = query;
        request();
    }
}

public sealed class AllInteractGetHttpRequest : HttpRequest<AllInteractGetReq, AllInteractGetResp>
{
    public override string path => AllHttp.InteractGet;

    public void request(string userId)
    {
        body.UserId = userId;
        request();
    }
}

public sealed class AllInteractSetHttpRequest : HttpRequest<AllInteractSetReq, AllInteractSetResp>
{
    public override string path => AllHttp.InteractSet;

    public void request(params IEnumerable<AllInteractSetQuery> list)
    {
        // Without this the changes of an earlier call would be sent once more, and an Add or Sub
        // would be asked for twice.
        body.Data.Clear();
        body.Data.Add(list);
        base.request(); // without "base" this would call itself with no values
    }

    /// <summary>
    /// Builds a list of one change. With the value 5 and the type Add, for example, the query
    /// carries Value 5 and CalType 2.
    /// </summary>
    public void request(string key, double value, AllInteractCalType calType, string userId) =>
        request(new AllInteractSetQuery { Key = key, Value = value, CalType = (int)calType, UserId = userId });
}

public sealed class MailGetHttpRequest : HttpRequest<MailGetReq, MailGetResp>
{
    public override string path => MailHttp.Get;
}

public sealed partial class InviteCodeGetHttpRequest : HttpRequest<InviteCodeGetReq, InviteCodeGetResp>
{
    public override string path => InviteCodeHttp.Get;

    public void request(string key)
    {
        body.Key = key;
        request();
    }
}

public sealed partial class InviteCodeClaimHttpRequest : HttpRequest<InviteCodeClaimReq, InviteCodeClaimResp>
{
    public override string path => InviteCodeHttp.Claim;

    /// <summary>
    /// The code comes before the key here, while the update call takes the key first. Both are
    /// strings, so a swap would compile.
    /// </summary>
    public void request(string inviteCode, string key)
    {
        (body.InviteCode, body.Key) = (inviteCode, key);
        request();
    }
}

public sealed partial class InviteCodeUpdateHttpRequest : HttpRequest<InviteCodeUpdateReq, InviteCodeUpdateResp>
{
    public override string path => InviteCodeHttp.Update;

    public void request(string key, string name)
    {
        (body.Key, body.Name) = (key, name);
        request();
    }
}
