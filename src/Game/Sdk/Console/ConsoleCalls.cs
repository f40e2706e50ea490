using Messages;

namespace Game.Net;

/// <summary>Sends a mail to players. Only a server that was started with the console takes it.</summary>
public sealed class MailSetHttpRequest : HttpRequest<MailSetReq, MailSetResp>
{
    public override string path => MailHttp.Set;
}

/// <summary>Asked and signed like a login.</summary>
public sealed class AccountCopyHttpRequest : AccountLoginHttpRequest
{
    public override string path => AccountHttp.Copy;
}
