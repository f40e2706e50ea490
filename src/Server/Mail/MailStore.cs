using Game.Meta;
using Google.Protobuf;

namespace Server;

/// <summary>
/// The sent mails. A mail is never changed, and its id is never used again, because saved games keep the ids for ever.
/// </summary>
internal sealed class MailStore
{
    private const int UsualSeconds = 14 * 86400;

    /// <summary>The current mails for all players and for this one.</summary>
    public List<MailGetModel> For(SqliteConnection connection, string user, int now) => connection.Rows(
        """
        SELECT model FROM mails
        WHERE ?2 BETWEEN begins AND ends AND (forAll OR id IN (SELECT mail FROM mailAddressees WHERE user = ?1)) ORDER BY id
        """,
        row => MailGetModel.Parser.ParseFrom(row.GetFieldValue<byte[]>(0)), user, now);

    /// <summary>
    /// Adds a mail. By default it is handed out from now on, for two weeks or, to named players, until they come.
    /// </summary>
    /// <param name="source">A second mail of the same source is ignored.</param>
    /// <returns>The mail's id.</returns>
    /// <exception cref="Refusal">Says what is wrong with it.</exception>
    public int Add(SqliteConnection connection, MailSetQuery mail, int now, string? source = null)
    {
        if (connection.Value<int>("SELECT id FROM mails WHERE source = ?1", source) is > 0 and var known)
            return known;

        var begins = mail.BeginTime == 0 ? now : mail.BeginTime;
        var ends = mail.EndTime != 0 ? mail.EndTime : mail.UserIds.Count > 0 ? int.MaxValue : begins + UsualSeconds;
        if ((ends < begins ? "it ends before it begins" : FaultOf(mail)) is { } fault)
            throw new Refusal(-1, fault);

        // Ids follow the clock, so that a database that was restored from an older copy repeats none.
        var id = Math.Max(now, connection.Value<int>("SELECT max(id) FROM mails") + 1);
        var model = new MailGetModel
        {
            Id = id,
            Name = mail.Name,
            Desc = mail.Desc,
            BeginTime = begins,
            EndTime = ends,
            Order = mail.Order,
            Forever = mail.Forever,
            Top = mail.Top,
            Rewards = { mail.Rewards },
            Version = mail.Version,
            EffectDay = mail.EffectDay,
            TabIndex = mail.TabIndex,
            NeedPop = mail.NeedPop,
        };
        connection.Run(
            "INSERT INTO mails (id, source, forAll, begins, ends, model) VALUES (?1, ?2, ?3, ?4, ?5, ?6)",
            id, source, mail.Range == "all", begins, ends, model.ToByteArray());
        foreach (var user in mail.UserIds.Distinct())
            connection.Run("INSERT INTO mailAddressees (user, mail) VALUES (?1, ?2)", user, id);
        return id;
    }

    private static string? FaultOf(MailSetQuery mail) => mail switch
    {
        { Name: "" } => "it has no name",
        not ({ Range: "all", UserIds.Count: 0 } or { Range: "crowd", UserIds.Count: > 0 }) =>
            "its range is 'all' without userIds, or 'crowd' with some",
        _ when !mail.Version.All(letter => letter == '.' || char.IsAsciiDigit(letter)) => "its version is not like 1.2.0",
        _ => mail.Rewards.Where(reward => reward.Value <= 0 || !RewardKey.IsWellFormed(reward.Key))
            .Select(reward => $"{reward.Value} of '{reward.Key}' is no reward").FirstOrDefault(),
    };
}
