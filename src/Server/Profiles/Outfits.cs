using System.Runtime.InteropServices;
using Game.Battle;

namespace Server;

/// <summary>
/// A player's equipment for the view of his clan. It is read from his save on demand, because it is a large table.
/// </summary>
internal sealed class Outfits(SaveStore saves)
{
    /// <summary>The level of equipment whose saved data has none.</summary>
    private const int FirstLevel = 1;

    /// <param name="Worn">The worn pieces of the current set, by slot.</param>
    /// <param name="Suits">All his sets for the info "suit", packed: {set: {"es": {slot: {"id", "data"}}}}.</param>
    public sealed record Outfit(List<RankEquipmentModel> Worn, string Suits);

    public Outfit Of(SqliteConnection connection, string user)
    {
        var sets = SavedValue.Parse(saves.Table(connection, user, "hero"))["data"][1]["suit"].ById.ToList();
        var owned = SavedValue.Parse(saves.Table(connection, user, "equipment"))["data"];
        var worn = Pieces(sets.Find(set => set.Value["status"].Number == (int)HeroSuitStatus.Select).Value, owned);
        return new Outfit(
            [
                .. worn.Select(piece => new RankEquipmentModel
                {
                    Id = piece.Id,
                    Type = piece.Slot,
                    Level = Math.Max(FirstLevel, piece.Data["upgrade"]["effect"]["lv"].Number),
                    Quality = piece.Data["upgrade"]["quality"]["lv"].Number,
                }),
            ],
            Pack(sets, owned));
    }

    private static IEnumerable<(int Slot, int Id, SavedValue Data)> Pieces(SavedValue set, SavedValue owned) =>
        from slot in set["equipment"].ById
        let id = slot.Value["id"].Number
        let data = owned[id]["inst"][slot.Value["instId"].Number]
        where data.IsObject
        orderby slot.Id
        select (slot.Id, id, data);

    private static string Pack(List<(int Id, SavedValue Value)> sets, SavedValue owned) => SaveStore.Packed(json =>
    {
        foreach (var (setId, set) in sets)
        {
            json.WriteStartObject($"{setId}");
            json.WriteStartObject("es");
            foreach (var (slot, id, data) in Pieces(set, owned))
            {
                json.WriteStartObject($"{slot}");
                json.WriteNumber("id", id);
                json.WritePropertyName("data");
                json.WriteRawValue(JsonMarshal.GetRawUtf8Value(data.Json), skipInputValidation: true);
                json.WriteEndObject();
            }

            json.WriteEndObject();
            json.WriteEndObject();
        }
    });
}
