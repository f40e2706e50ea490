/*
 * Keeps the purchase orders of players in one table and answers the three store calls on them.
 * Open inserts an order and returns it as stored, Pending lists a player's recent open ones, and
 * Confirm marks one as delivered, which takes it off that list. Open and Pending check the call's
 * signature before they use the database. The orders returned are all read with the same column
 * list and the same row reader.
 */
using Game.Net;
using Game.Store;

namespace Server;

/// <summary>Stores the orders of paid purchases. There are no receipts: an order is open until the game reports its delivery.</summary>
internal sealed class PurchaseCalls(ServerDatabase database) : IServerFeature
{
    /// <summary>
    /// Limit in bytes for the whole serialized query, not for a single text in it.
    /// </summary>
    private const int LongestText = 1024;

    /// <summary>Seconds for which the game is reminded of an open order. Most of them were simply cancelled.</summary>
    private const int Remembered = 30 * 24 * 3600;

    /// <summary>
    /// Callers append further conditions with AND and number their parameters from ?2. Read takes
    /// the columns by position, so the two must change together.
    /// </summary>
    private const string Orders = "SELECT id, status, product, time, channel, extra FROM purchases WHERE user = ?1";

    public void AddTo(CallBook calls)
    {
        calls.Add<IAPInstGetReq, IAPInstGetResp>(IAPHttp.InstGet, Open);
        calls.Add<IAPPendingReq, IAPPendingResp>(IAPHttp.Pending, Pending);
        calls.Add<IAPInstCompleteReq, IAPInstCompleteResp>(IAPHttp.InstComplete, Confirm);
    }

    private Task<IAPInstGetResp> Open(Call call, IAPInstGetReq request)
    {
        var (user, query) = (call.User, request.Data ?? new());
        Signatures.Check(call.Header, IAPHttp.Signed(call.Header, query.ProductId, query.Channel));
        if (query.ProductId == "" || query.CalculateSize() > LongestText)
            throw new Refusal(IAPErrorCode.NoSuchOrder);

        // The id is the larger of the highest id plus one and the clock. With a highest id of 1000
        // at second 5000 the order gets 5000, and another one in the same second gets 5001. In an
        // empty table max(id) is null, which coalesce turns into 0.
        return database.Write(connection =>
        {
            // Numbers follow the clock, so that a database that was restored from an older copy repeats none that a game already has.
            var id = connection.Value<int>(
                """
                INSERT INTO purchases (id, user, status, product, time, channel, extra)
                SELECT max(coalesce(max(id), 0) + 1, ?4), ?1, ?2, ?3, ?4, ?5, ?6 FROM purchases RETURNING id
                """, user, (int)IAPInstStatus.Order, query.ProductId, call.Seconds, query.Channel, query.ExtraParam);
            return new IAPInstGetResp { Data = Find(connection, user, id) };
        });
    }

    private IAPPendingResp Pending(Call call, IAPPendingReq request)
    {
        var user = call.User;
        Signatures.Check(call.Header, IAPHttp.Signed(call.Header, call.Header.Os));
        // Older open orders are only left out of the answer; they stay in the table and can still
        // be confirmed.
        var open = database.Read(connection => connection.Rows(
            Orders + " AND status = ?2 AND time > ?3 ORDER BY id", Read, user, (int)IAPInstStatus.Order, call.Seconds - Remembered));
        return new IAPPendingResp { Data = new IAPPendingModel { Orders = { open } } };
    }

    private Task<IAPInstCompleteResp> Confirm(Call call, IAPInstCompleteReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            // A request without data asks for order 0, which is refused like any unknown id,
            // because ids start above 0.
            var order = Find(connection, user, request.Data?.OrderId ?? 0);
            // Must be read before the next line overwrites the status. A repeated confirmation
            // gets the code AlreadyConfirmed but still receives the order.
            var status = order.Status == (int)IAPInstStatus.Ack ? IAPErrorCode.AlreadyConfirmed : 0;
            order.Status = (int)IAPInstStatus.Ack;
            connection.Run("UPDATE purchases SET status = ?2 WHERE id = ?1", order.OrderId, order.Status);
            return new IAPInstCompleteResp { Baseinfo = new BaseResp { Status = status }, Data = order };
        });
    }

    /// <summary>
    /// The user is part of the condition, so the order of another player is refused just like one
    /// that does not exist.
    /// </summary>
    private static IAPInstModel Find(SqliteConnection connection, string user, int id) =>
        connection.Rows(Orders + " AND id = ?2", Read, user, id) is [var order] ? order : throw new Refusal(IAPErrorCode.NoSuchOrder);

    private static IAPInstModel Read(SqliteDataReader row) => new()
    {
        OrderId = row.GetInt32(0), Status = row.GetInt32(1), ProductId = row.GetString(2), Time = row.GetInt64(3),
        Channel = row.GetString(4), ExtraParam = row.GetString(5),
    };
}
