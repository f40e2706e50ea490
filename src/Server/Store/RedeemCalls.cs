using System.Text.Json;

namespace Server;

/// <summary>
/// Gift codes. A repeated request gets the same answer, so a lost one loses no gift; the game gives each gift only once.
/// </summary>
internal sealed class RedeemCalls(ServerDatabase database) : IServerFeature
{
    private const int Refused = -1;
    private const int WrongTriesPerMinute = 5;

    /// <summary>
    /// Times of each player's wrong codes. Only used inside <see cref="ServerDatabase.Write"/>, one call at a time.
    /// </summary>
    private readonly Dictionary<string, List<int>> wrongTries = [];

    public void AddTo(CallBook calls) => calls.Add<RedeemUseReq, RedeemUseResp>("redeem/use", Use);

    private static RedeemGetModel? Find(SqliteConnection connection, string code, string user, int now) => connection.Rows(
        """
        SELECT type, rewards FROM giftCodes WHERE code = ?1 AND (
            EXISTS (SELECT 1 FROM giftCodeUses WHERE code = ?1 AND user = ?2)
            OR begins <= ?3 AND (ends = 0 OR ?3 < ends)
                AND (maxUses = 0 OR maxUses > (SELECT count(*) FROM giftCodeUses WHERE code = ?1)))
        """,
        row => new RedeemGetModel
        {
            Code = code, Type = row.GetInt32(0),
            Rewards = { JsonSerializer.Deserialize<Dictionary<string, double>>(row.GetString(1)) },
        },
        code, user, now).FirstOrDefault();

    private Task<RedeemUseResp> Use(Call call, RedeemUseReq request)
    {
        var (user, code) = (call.User, (request.Data?.Code ?? "").Trim().ToUpperInvariant());
        return database.Write(connection =>
        {
            var tries = wrongTries[user] = wrongTries.GetValueOrDefault(user)?.FindAll(time => time > call.Seconds - 60) ?? [];
            if (tries.Count >= WrongTriesPerMinute)
                throw new Refusal(Refused, "试得太快了，歇一分钟再来");
            if (Find(connection, code, user, call.Seconds) is not { } gift)
            {
                tries.Add(call.Seconds);
                throw new Refusal(Refused, "兑换码已失效");
            }

            connection.Run("INSERT OR IGNORE INTO giftCodeUses (code, user) VALUES (?1, ?2)", code, user);
            return new RedeemUseResp { Data = gift };
        });
    }
}
