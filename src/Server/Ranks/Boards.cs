using System.Text;
using Google.Protobuf;

namespace Server;

/// <summary>One period of one board.</summary>
/// <param name="Name">Family and key: "rank1", "scoreRank:ylxx".</param>
internal readonly record struct Board(string Name, int Period);

/// <param name="No">Counted from 1.</param>
internal sealed record Place(int No, string User, double Count);

/// <summary>
/// The common part of all boards: each player's best score of a period, the order, and the rewards after the period's end.
/// Each family of boards adds its calls, its schedule and its rewards.
/// </summary>
internal sealed class Boards(Profiles profiles)
{
    /// <summary>How long a period's scores still count after its end: the call of the last seconds may have got lost.</summary>
    public const int SecondsForLateScores = 3600;

    private const int LongestText = 32 * 1024, MostPieces = 16;

    /// <summary>Records a score if it is not lower than the player's best. An equal one only updates his card; 0 gives no place.</summary>
    public static void Submit(SqliteConnection connection, Board board, string user, RankSetQuery score, int now)
    {
        Check(score);
        var best = connection.Value<double>(
            "SELECT count FROM scores WHERE board = ?1 AND period = ?2 AND user = ?3", board.Name, board.Period, user);
        if (score.Count < best)
            return;

        connection.Run(
            score.Count > best
                ? "INSERT OR REPLACE INTO scores (board, period, user, count, card) VALUES (?1, ?2, ?3, ?4, ?5)"
                : "UPDATE scores SET card = ?5 WHERE board = ?1 AND period = ?2 AND user = ?3 AND count = ?4",
            board.Name, board.Period, user, score.Count, CardOf(score, now).ToByteArray());
    }

    /// <summary>
    /// Records a score of a settled period, which raises the player's reward until he has taken it. All others keep theirs.
    /// </summary>
    public static void SubmitLate(
        SqliteConnection connection, Board settled, string user, RankSetQuery score, int now, Func<int, Place, RankGetRewardModel> pay)
    {
        Check(score);
        var before = connection.Rows(
            "SELECT user, count FROM pastScores WHERE board = ?1 AND period = ?2",
            row => (User: row.GetString(0), Count: row.GetDouble(1)), settled.Name, settled.Period).ToDictionary(one => one.User, one => one.Count);
        var isPaid = before.ContainsKey(user) && !Waiting(connection, settled.Name, user).Exists(reward => reward.Period == settled.Period);
        if (isPaid || score.Count <= before.GetValueOrDefault(user))
            return;

        connection.Run("INSERT OR REPLACE INTO pastScores (board, user, period, count, card) VALUES (?1, ?2, ?3, ?4, ?5)",
            settled.Name, user, settled.Period, score.Count, CardOf(score, now).ToByteArray());
        before.Remove(user);
        Reward(connection, settled, new Place(1 + before.Values.Count(count => count >= score.Count), user, score.Count), pay);
    }

    /// <summary>All players, the best first; at equal scores the earlier one.</summary>
    public static List<Place> Order(SqliteConnection connection, Board board) => connection.Rows(
        "SELECT row_number() OVER (ORDER BY count DESC, id), user, count FROM scores WHERE board = ?1 AND period = ?2 ORDER BY 1",
        row => new Place(row.GetInt32(0), row.GetString(1), row.GetDouble(2)), board.Name, board.Period);

    /// <summary>The player's card from the last period in which he has a score, whether it has ended or not.</summary>
    public static (int Period, RankGetUserDataModel Card)? Latest(SqliteConnection connection, string board, string user)
    {
        var found = connection.Rows(
            """
            SELECT period, count, card FROM scores WHERE board = ?1 AND user = ?2
            UNION ALL SELECT period, count, card FROM pastScores WHERE board = ?1 AND user = ?2
            ORDER BY period DESC LIMIT 1
            """,
            row => (row.GetInt32(0), row.GetDouble(1), RankGetUserDataModel.Parser.ParseFrom(row.GetFieldValue<byte[]>(2))),
            board, user);
        if (found is not [var (period, count, card)])
            return null;

        card.Count = count;
        return (period, card);
    }

    /// <summary>Whether an earlier period still has to be settled.</summary>
    public static bool HasEnded(SqliteConnection connection, Board running) => EndedPeriods(connection, running).Count > 0;

    /// <summary>Turns the scores of all earlier periods into rewards, which wait until they are acknowledged.</summary>
    /// <param name="pay">Computes the rewards for a place in a period.</param>
    public static void Settle(SqliteConnection connection, Board running, Func<int, Place, RankGetRewardModel> pay)
    {
        foreach (var period in EndedPeriods(connection, running))
        {
            var ended = running with { Period = period };
            foreach (var place in Order(connection, ended))
                Reward(connection, ended, place, pay);
            connection.Run("""
                INSERT OR REPLACE INTO pastScores (board, user, period, count, card)
                SELECT board, user, period, count, card FROM scores WHERE board = ?1 AND period = ?2
                """, running.Name, period);
            connection.Run("DELETE FROM scores WHERE board = ?1 AND period = ?2", running.Name, period);
        }
    }

    /// <summary>The player's unpaid rewards, the oldest first.</summary>
    public static List<RankGetRewardModel> Waiting(SqliteConnection connection, string board, string user) => connection.Rows(
        "SELECT result FROM settlements WHERE board = ?1 AND user = ?2 ORDER BY period",
        row => RankGetRewardModel.Parser.ParseFrom(row.GetFieldValue<byte[]>(0)), board, user);

    /// <summary>Deletes the reward of this period when the player has taken it. A later one stays, so a late or repeated call does no harm.</summary>
    public static void Acknowledge(SqliteConnection connection, Board paid, string user) =>
        connection.Run("DELETE FROM settlements WHERE board = ?1 AND user = ?2 AND period <= ?3", paid.Name, user, paid.Period);

    /// <summary>A row of the list: the player's current profile, and the data that he sent with his score.</summary>
    public RankGetUserModel Listed(SqliteConnection connection, Board board, Place place)
    {
        var data = RankGetUserDataModel.Parser.ParseFrom(connection.Value<byte[]>(
            "SELECT card FROM scores WHERE board = ?1 AND period = ?2 AND user = ?3",
                board.Name, board.Period, place.User) ?? []);
        (data.No, data.Count) = (place.No, place.Count);
        var listed = Named(connection, place.User);
        listed.Data = data;
        return listed;
    }

    /// <summary>Name, portrait, title and clan from the player's last upload.</summary>
    public RankGetUserModel Named(SqliteConnection connection, string user)
    {
        var listed = new RankGetUserModel { UserId = user, Data = new RankGetUserDataModel() };
        if (profiles.Of(connection, user) is not { } player)
            return listed;

        (listed.UserName, listed.UserAvatarId) = (player.Name, player.Avatar);
        (listed.TitleId, listed.TitleTargetTime) = (player.Title, player.TitleEnds);
        listed.Infos["maxStage"] = player.Infos["maxStage"];
        if (Clans.MemberOf(connection, user) is { } member && Clans.Find(connection, member.Clan) is { } clan)
            (listed.Infos["cNm"], listed.Infos["cId"]) = (clan.Name, $"{clan.Id}");
        return listed;
    }

    private static void Check(RankSetQuery score)
    {
        if (!double.IsFinite(score.Count) || score.Count < 0)
            throw new Refusal(Game.Net.RankHttp.ScoreRefused);
    }

    private static void Reward(SqliteConnection connection, Board ended, Place place, Func<int, Place, RankGetRewardModel> pay)
    {
        var result = pay(ended.Period, place);
        (result.Period, result.No, result.Count) = (ended.Period, place.No, place.Count);
        connection.Run("INSERT OR REPLACE INTO settlements (board, user, period, result) VALUES (?1, ?2, ?3, ?4)",
            ended.Name, place.User, ended.Period, result.ToByteArray());
    }

    private static List<int> EndedPeriods(SqliteConnection connection, Board running) => connection.Rows(
        "SELECT DISTINCT period FROM scores WHERE board = ?1 AND period < ?2 ORDER BY period",
        row => row.GetInt32(0), running.Name, running.Period);

    /// <summary>The player's card, with limited text and equipment, because every visitor of the board downloads it.</summary>
    private static RankGetUserDataModel CardOf(RankSetQuery score, int now) => new()
    {
        Time = now,
        Text = Encoding.UTF8.GetByteCount(score.Text) <= LongestText ? score.Text : "",
        Equipments =
        {
            score.Equipments.Take(MostPieces).Select(piece =>
                new RankEquipmentModel { Id = piece.Id, Type = piece.Type, Level = piece.Level, Quality = piece.Quality }),
        },
    };
}
