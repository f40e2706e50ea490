using Messages;

namespace Game.Net;

/// <summary>Sends a mail to players. Only a server that was started with the console accepts it.</summary>
public sealed class MailSetHttpRequest : HttpRequest<MailSetReq, MailSetResp>
{
    public override string path => MailHttp.Set;
}

/// <summary>Copies an account. Its fields and signature are those of a login.</summary>
public sealed class AccountCopyHttpRequest : AccountLoginHttpRequest
{
    public override string path => AccountHttp.Copy;
}
