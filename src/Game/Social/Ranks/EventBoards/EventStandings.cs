using Messages;

namespace Game.Social;

/// <summary>What the server says of an event's board, whichever family it belongs to.</summary>
/// <param name="Deadline">When the run is settled, in server seconds; 0 if not told.</param>
/// <param name="Period">The number of the run; 0 if not told.</param>
/// <param name="Own">The player's row; its place is 0 without one.</param>
/// <param name="List">The best first.</param>
/// <param name="Texts">By user id, for the cards: see <see cref="RankPlayerStats"/>.</param>
public sealed record EventStandings(
    int Deadline, int Period, RankGetUserDataModel Own, IReadOnlyList<RankGetUserModel> List, IReadOnlyDictionary<string, string> Texts)
{
    /// <summary>None where an answer lacks the player's row.</summary>
    public static EventStandings? Of(ScoreRankGetModel model) => model.Rank is { } own
        ? new(own.Deadline, model.Period, own.Data ?? new(), model.List, Unpack(model.Text))
        : null;

    public static EventStandings? Of(TrialHDRankGetModel model) => model.Rank is { } own
        ? new(own.Deadline, 0, own.Data ?? new(), model.List, Unpack(model.Text))
        : null;

    public string TextOf(RankGetUserModel user) => Texts.GetValueOrDefault(user.UserId, "");

    private static Dictionary<string, string> Unpack(string packed)
    {
        try
        {
            var texts = packed == "" ? null : JsonParse.DeserializeObject(StringConvert.GZipDecompressString(packed));
            return texts?.ToDictionary(static one => one.Key, static one => ObjectConvert.toString(one.Value, "")!) ?? [];
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            Log.Warning($"the players' cards can't be read: {error.Message}");
            return [];
        }
    }
}

/// <summary>What a player gets for a run that has ended.</summary>
/// <param name="No">0 without a place.</param>
/// <param name="Period">0 if not told.</param>
public sealed record EventSettlement(int No, double Count, IDictionary<string, int> Rewards, int Period)
{
    public static EventSettlement Of(ScoreRankGetRewardModel model) => new(model.No, model.Count, model.Rewards, model.Period);

    public static EventSettlement Of(TrialHDRankGetRewardModel model) => new(model.No, model.Count, model.Rewards, 0);
}
