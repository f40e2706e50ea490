using Messages;

namespace Game.Net;

/// <summary>Sends a mail to players. Only a server that was started with the console accepts it.</summary>
public sealed class MailSetHttpRequest : HttpRequest<MailSetReq, MailSetResp>
{
    private MailSetQuery? tried;
    private long number;

    public override string path => MailHttp.Set;

    /// <summary>A mail that got no answer may have been sent. If the operator sends it again, the players get it once.</summary>
    public void request(MailSetQuery mail)
    {
        if (!mail.Equals(tried))
            (tried, number) = (mail, CallNumber.Next());
        (body.Data, body.Sent) = (mail, number);
        request();
    }
}

/// <summary>Copies an account. Its fields and signature are those of a login.</summary>
public sealed class AccountCopyHttpRequest : AccountLoginHttpRequest
{
    public override string path => AccountHttp.Copy;
}
