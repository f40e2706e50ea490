using Messages;

namespace Game.Net;

public static class UserHttp
{
    public const string Get = "user/get";
    public const string Set = "user/set";
}

public static class PackHttp
{
    public const string Update = "pack/update";
}

public static class TrialHttp
{
    public const string Set = "trial/set";
}

public sealed class UserGetHttpRequest : HttpRequest<UserGetReq, UserGetResp>
{
    public override string path => UserHttp.Get;
}

/// <summary>Sends a new server the tables that are stored on this machine only.</summary>
public sealed class UserSetHttpRequest : HttpRequest<UserSetReq, UserSetResp>
{
    public override string path => UserHttp.Set;

    protected override void packData()
    {
        base.packData();
        var datas = new Dictionary<string, object?>();
        foreach (var (module, handler) in ModuleManager.Instance.moduleDatas)
        {
            // The account's own table is left out: it holds a password, and others could log in with it.
            if (module != "account" && handler.handleDataType == HandleDataType.Clr && handler.GetUserDataTable() is { } table)
                datas[module] = table;
        }

        body.Data = new UserSetQuery { Json = JsonParse.SerializeObject(datas) };
    }
}

/// <summary>Saves the game on the server.</summary>
public sealed class PackUpdateHttpRequest : HttpRequest<PackUpdateReq, PackUpdateResp>
{
    private readonly PackQuery packQuery = new();
    private long lastNumber;

    /// <summary>Whether the call whose end is being told is the last one, and not one from before the game was loaded anew.</summary>
    public bool isLatest => body.Data.Number == lastNumber;

    public override string path => PackHttp.Update;

    /// <summary>Packs the tables in the background and sends them a frame or more later.</summary>
    public void request(IReadOnlyDictionary<string, string> datas, double timestamp)
    {
        var (tables, database, player) = (new Dictionary<string, string>(datas), DatabaseManager.Instance, HttpConfig.userId);
        var number = lastNumber = CallNumber.Next(); // the server ignores an upload that a line delivers after a later one
        // An upload that the profile doesn't know of would be taken for another machine's.
        WebRequest.SaveBeforeCalls();
        MainThread.InBackground(() => PackUpload.Pack(tables, database)).WhenDone(packed =>
        {
            if (packed == null || player != HttpConfig.userId)
                return; // somebody else plays by now, and these are not his

            using var work = SavingWork.Begin();
            PackUpload.Fill(packQuery, packed, timestamp);
            packQuery.Number = number;
            request();
        });
    }

    protected override void packData()
    {
        base.packData();
        body.Data = packQuery;
    }
}

public sealed class TrialSetHttpRequest : HttpRequest<TrialSetReq, TrialSetResp>
{
    public override string path => TrialHttp.Set;

    public void request(IDictionary<string, TrialSetQuery> datas)
    {
        body.Datas.Clear();
        body.Datas.Add(datas);
        request();
    }
}
