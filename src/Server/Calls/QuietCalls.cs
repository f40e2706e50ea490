namespace Server;

/// <summary>
/// The calls of features that nobody plays yet. They answer truthfully: there is nothing. A feature's own call takes the place of the one
/// here, whose line can then go.
/// </summary>
// TODO: races
internal static class QuietCalls
{
    private const int NothingHere = -1;

    public static CallBook Book()
    {
        var calls = new CallBook();
        foreach (var path in (string[])["raceHDRank/create", "raceHDRank/get", "raceHDRank/set"])
            Refuse(calls, path, "");
        return calls;
    }

    private static void Refuse(CallBook calls, string path, string message)
    {
        calls.Add<BasicReq, BasicResp>(path, Answer);

        BasicResp Answer(Call call, BasicReq request)
        {
            call.CheckPlayer();
            throw new Refusal(NothingHere, message);
        }
    }
}
