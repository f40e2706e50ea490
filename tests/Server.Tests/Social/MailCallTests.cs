/*
 * Sends an operator's mail over a bad line and checks that it arrives once, in the game's mailbox
 * and in the server's table.
 */
using Messages;

namespace Server.Tests;

/// <summary>The operator's mail on a bad line.</summary>
public sealed class MailCallTests : GameTest
{
    [Theory, Call("mail/set")]
    public void A_mail_from_the_operator(string call)
    {
        StartServer(GameTables.Load(), mode: new ServerMode(HasConsole: true));
        Launch("operator");
        var (sent, mails) = (new MailSetHttpRequest(), 0);
        HappensOnce(
            call, () => sent.request(new MailSetQuery { Name = $"gift {mails}", Range = "all", Rewards = { ["gem"] = 1 } }),
            () => (Hub.mailData.instanceDatas.Count(static mail => mail.name!.StartsWith("gift", StringComparison.Ordinal)), AtServer("SELECT count(*) FROM mails")),
            prepare: () => mails++, look: static () => Http.mailGetRequest.request(), byHand: true, request: sent);
    }
}
