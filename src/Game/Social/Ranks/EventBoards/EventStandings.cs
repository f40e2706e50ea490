using Messages;

namespace Game.Social;

/// <summary>The standings of an event's board of either family.</summary>
/// <param name="Deadline">When the run is settled, in server seconds; 0 if unknown.</param>
/// <param name="Period">The number of the run; 0 if unknown.</param>
/// <param name="Own">The player's row; its place is 0 without a score.</param>
/// <param name="List">The players, the best first, each with the data for his card.</param>
public sealed record EventStandings(int Deadline, int Period, RankGetUserDataModel Own, IReadOnlyList<RankGetUserModel> List)
{
    /// <summary>Null if the answer lacks the player's row.</summary>
    public static EventStandings? Of(ScoreRankGetModel model) => model.Rank is { } own
        ? new(own.Deadline, model.Period, own.Data ?? new(), WithTexts(model.List, model.Text))
        : null;

    public static EventStandings? Of(TrialHDRankGetModel model) => model.Rank is { } own
        ? new(own.Deadline, 0, own.Data ?? new(), WithTexts(model.List, model.Text))
        : null;

    /// <summary>Adds the cards' data, which are sent separately and packed together.</summary>
    private static IReadOnlyList<RankGetUserModel> WithTexts(IReadOnlyList<RankGetUserModel> list, string packed)
    {
        if (packed == "")
            return list;

        try
        {
            var texts = JsonParse.DeserializeObject(StringConvert.GZipDecompressString(packed));
            foreach (var user in list)
                user.Data.Text = texts.stringValue(user.UserId, "");
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            Log.Warning($"the players' cards can't be read: {error.Message}");
        }

        return list;
    }
}

/// <summary>The player's result in an ended run.</summary>
/// <param name="No">0 without a place.</param>
/// <param name="Period">0 if unknown.</param>
public sealed record EventSettlement(int No, double Count, IDictionary<string, int> Rewards, int Period)
{
    public static EventSettlement Of(ScoreRankGetRewardModel model) => new(model.No, model.Count, model.Rewards, model.Period);

    public static EventSettlement Of(TrialHDRankGetRewardModel model) => new(model.No, model.Count, model.Rewards, model.Period);
}
