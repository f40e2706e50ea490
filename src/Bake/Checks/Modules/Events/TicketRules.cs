namespace Bake.Checks;

/// <summary>
/// Events with tickets name their windows of time and the products that their packs are sold as. TicketContentTests has the balance.
/// </summary>
internal sealed class TicketRules : ContentRules
{
    protected override void Check()
    {
        foreach (var configs in (string[])["ylxx.configs.*", "xmwc.configs.*", "xtjtrial.configs.*"])
            CheckEvent(configs, "openId", "openByDay", "openBySevenDay");
        CheckEvent("summerHD", "open", "openByDay", "openBySevenDay");
    }

    private void CheckEvent(string path, params ReadOnlySpan<string> windows)
    {
        foreach (var window in windows)
        {
            Need($"{path}.{window}");
            Link($"{path}.{window}", "open.config");
        }

        Link($"{path}.unlockId", "unlockSystem.config");
        Link($"{path}.pack.cells.*.shopProductId", "shopProduct.config");
    }
}
