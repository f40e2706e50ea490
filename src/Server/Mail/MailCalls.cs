namespace Server;

/// <summary>Sends players their mails. What a player has read, claimed or deleted is stored in his own save.</summary>
internal sealed class MailCalls(ServerDatabase database, MailStore mails, Outbox outbox, GameTables tables, ServerMode mode)
    : IServerFeature
{
    public void AddTo(CallBook calls)
    {
        calls.AllGet.Add("GetMail", async (call, _, all) => all.MailDatas.Add(await For(call)));
        calls.Add<MailGetReq, MailGetResp>("mail/get", async (call, _) => new MailGetResp { Data = { await For(call) } });
        // On any other server, players could send themselves rewards.
        if (mode.HasConsole)
            calls.Add<MailSetReq, MailSetResp>("mail/set", Send);
    }

    private async Task<List<MailGetModel>> For(Call call)
    {
        var user = call.User;
        await outbox.SendAll(call.Seconds);
        var his = database.Read(connection => mails.For(connection, user, call.Seconds));
        return tables.WelcomeMail is { } welcome ? [welcome, .. his] : his;
    }

    private Task<MailSetResp> Send(Call call, MailSetReq request)
    {
        var source = request.Sent == 0 ? null : $"{call.User} {request.Sent}";
        return database.Write(connection => new MailSetResp
        {
            Data = new MailSetModel { Id = mails.Add(connection, request.Data ?? new MailSetQuery(), call.Seconds, source) },
        });
    }
}
