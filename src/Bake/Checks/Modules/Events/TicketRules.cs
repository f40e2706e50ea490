namespace Bake.Checks;

/// <summary>
/// Events with tickets name their windows of time and the products that their packs are sold as. TicketContentTests has the balance.
/// </summary>
internal sealed class TicketRules : ContentRules
{
    protected override void Check()
    {
        foreach (var path in Tables.Modules.SelectMany(module => new[] { $"{module}", $"{module}.configs.*" }))
        {
            if (Tables.At($"{path}.openBySevenDay").Count > 0)
                CheckEvent(path);
        }
    }

    private void CheckEvent(string path)
    {
        var run = path.Contains('.') ? "openId" : "open"; // a message has another name for it than plain JSON
        foreach (var window in (string[])[run, "openByDay", "openBySevenDay"])
        {
            Need($"{path}.{window}");
            Link($"{path}.{window}", "open.config");
        }

        Link($"{path}.unlockId", "unlockSystem.config");
        foreach (var type in Tables.At($"{path}.pack.cells.*.type"))
            OneOf(["free", "ads", "iap"], type);
        Link($"{path}.pack.cells.*.shopProductId", "shopProduct.config");
    }
}
