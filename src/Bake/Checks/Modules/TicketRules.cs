namespace Bake.Checks;

/// <summary>Events with tickets name their windows of time and the products that their packs are sold as. TicketContentTests has the balance.</summary>
internal sealed class TicketRules : ContentRules
{
    protected override void Check()
    {
        foreach (var configs in (string[])["ylxx.configs.*", "xmwc.configs.*", "xtjtrial.configs.*"])
        {
            Need($"{configs}.openId", $"{configs}.openByDay", $"{configs}.openBySevenDay");
            foreach (var window in (string[])["openId", "openByDay", "openBySevenDay"])
                Link($"{configs}.{window}", "open.config");
            Link($"{configs}.unlockId", "unlockSystem.config");
            Link($"{configs}.pack.cells.*.shopProductId", "shopProduct.config");
        }
    }
}
