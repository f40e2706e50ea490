using System.Text.Json;
using Game.Store;
using Google.Protobuf;

namespace Server;

/// <summary>Sells chests in three steps, each of which may be asked again: open the order, draw it once, close it.</summary>
internal sealed class ChestOrderCalls(ServerDatabase database, GameTables tables) : IServerFeature
{
    private const int Refused = -1;
    private const int MostChests = 1000;
    private const int RepeatSeconds = 60;
    private const int KeptSeconds = 30 * 24 * 3600;

    /// <summary>Number of closed orders that are kept: if the game missed the answer, it asks again at its next start.</summary>
    private const int KeptClosed = 3;

    private static readonly JsonSerializerOptions CamelCase = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public void AddTo(CallBook calls)
    {
        calls.Add<SvrOrderInstGetReq, SvrOrderInstGetResp>("svrOrder/instGet", async (call, request) =>
            new SvrOrderInstGetResp { Data = await Open(call.User, call.Seconds, request.Data) });
        calls.Add<SvrOrderInstGainReq, SvrOrderInstGainResp>("svrOrder/instGain", async (call, request) =>
            new SvrOrderInstGainResp { Data = await Advance(call.User, request.Data?.InstId, OrderInstStatus.Buy) });
        calls.Add<SvrOrderInstCompleteReq, SvrOrderInstCompleteResp>("svrOrder/instComplete", async (call, request) =>
            new SvrOrderInstCompleteResp { Data = await Advance(call.User, request.Data?.InstId, OrderInstStatus.Complete) });
    }

    /// <summary>Adds the table "svrOrder" to a saved game, so that the game can finish an interrupted purchase.</summary>
    public static void WriteTable(Utf8JsonWriter json, SqliteConnection connection, string user)
    {
        var orders = connection.Rows("SELECT id, model FROM chestOrders WHERE user = ?1", Read, user);
        if (orders.Count == 0)
            return;

        var kind = new { id = OrderInst.DefaultId, inst = orders.ToDictionary(static order => order.Id) };
        json.WritePropertyName("svrOrder");
        JsonSerializer.Serialize(json, new { data = new Dictionary<int, object> { [kind.id] = kind } }, CamelCase);
    }

    private static SvrOrderInstModel Read(SqliteDataReader row)
    {
        var order = SvrOrderInstModel.Parser.ParseFrom(row.GetFieldValue<byte[]>(1));
        order.Id = row.GetInt32(0);
        return order;
    }

    private Task<SvrOrderInstModel> Open(string user, int now, SvrOrderInstGetQuery? query)
    {
        if (query is not { Id: OrderInst.DefaultId, ProductType: OrderInst.Chest, CostType: "1" or "2" }
            || query.Count is < 1 or > MostChests || tables.Chests?.Has(query.ProductId) != true)
            throw new Refusal(Refused);

        var order = new SvrOrderInstModel
        {
            SvrOrderId = query.Id, Status = (int)OrderInstStatus.Order, ProductId = query.ProductId, ProductType = query.ProductType,
            CostType = query.CostType, Count = query.Count, VipLevel = query.VipLevel, StoreItemId = query.StoreItemId,
        };
        var model = order.ToByteArray();
        return database.Write(connection =>
        {
            connection.Run(
                """
                DELETE FROM chestOrders WHERE user = ?1 AND (opened < ?2 OR status = ?3
                    AND id NOT IN (SELECT id FROM chestOrders WHERE user = ?1 AND status = ?3 ORDER BY id DESC LIMIT ?4))
                """,
                user, now - KeptSeconds, (int)OrderInstStatus.Complete, KeptClosed);

            // The call has no key of its own, so an identical order a moment later that has not been drawn counts as a repeat.
            order.Id = connection.Value<int?>(
                    "SELECT id FROM chestOrders WHERE user = ?1 AND model = ?2 AND opened > ?3", user, model, now - RepeatSeconds)
                ?? connection.Value<int>(
                    "INSERT INTO chestOrders (user, opened, status, maxStage, model) VALUES (?1, ?2, ?3, ?4, ?5) RETURNING id",
                    user, now, order.Status, query.MaxStage, model);
            return order;
        });
    }

    /// <summary>Moves an order to its next status. A repeated call is answered with the order as it is.</summary>
    private Task<SvrOrderInstModel> Advance(string user, int? id, OrderInstStatus status) => database.Write(connection =>
    {
        var order =
            connection.Rows("SELECT id, model FROM chestOrders WHERE id = ?1 AND user = ?2", Read, id, user).FirstOrDefault();
        if (order == null || order.Status < (int)(status - 1))
            throw new Refusal(Refused);
        if (order.Status >= (int)status)
            return order;

        if (status == OrderInstStatus.Buy)
            order.Objs.AddRange(
                tables.Chests!.Draw(order, connection.Value<int>("SELECT maxStage FROM chestOrders WHERE id = ?1", id)));
        order.Status = (int)status;
        connection.Run("UPDATE chestOrders SET status = ?2, model = ?3 WHERE id = ?1", id, (int)status, order.ToByteArray());
        return order;
    });
}
