namespace Server;

/// <summary>"all/get", the one big fetch after the start. The game sends keys, and the feature behind each key fills in its section.</summary>
internal sealed class AllGet
{
    /// <summary>The key of the section that is part of every answer.</summary>
    public const string Unasked = "";

    private readonly Dictionary<string, Func<Call, AllGetQuery, AllGetResp, Task>> sections = [];

    /// <param name="key">The key that the game sends: "GetOpen".</param>
    public void Add(string key, Func<Call, AllGetQuery, AllGetResp, Task> fill) => sections.Add(key, fill);

    public void Add(string key, Action<Call, AllGetQuery, AllGetResp> fill) => Add(key, (call, query, all) =>
    {
        fill(call, query, all);
        return Task.CompletedTask;
    });

    /// <summary>Unknown keys are ignored.</summary>
    public async Task<AllGetResp> Answer(Call call, AllGetReq request)
    {
        call.CheckPlayer();
        var query = request.Data ?? new AllGetQuery();
        var all = new AllGetResp();
        foreach (var key in query.Keys.Prepend(Unasked).Distinct())
        {
            if (sections.TryGetValue(key, out var fill))
                await fill(call, query, all);
        }

        return all;
    }
}
